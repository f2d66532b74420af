import type { Session } from '../../../core/session/createSession';

export const QELL_WORKER_INFO_PATH = 'tavrinpay/getQellWorkerInfo';

/** Asks early how the worker stands with instant pay, which the home screen and the timesheet show. */
export const askForInstantPay = ({ askEarly }: Session) => askEarly(QELL_WORKER_INFO_PATH);
