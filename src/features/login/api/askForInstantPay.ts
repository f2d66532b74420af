export const QELL_WORKER_INFO_PATH = 'tavrinpay/getQellWorkerInfo';

/** Asks early how the worker stands, for what the home screen and the timesheet show of it. */
export const askForInstantPay = (ask: (path: string) => Promise<unknown>) => ask(QELL_WORKER_INFO_PATH);
