import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readRecords } from '../../../core/rest/readRecords';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { PayPeriod } from '../state/payPeriodsReducer';
import type { Timesheet, TimesheetSummary, TimesheetsMeta } from '../state/timesheetsReducer';
import { type AskedDay, describePayPeriod } from './payPeriodPaths';

interface PayPeriodAnswer {
  _metadata?: PayPeriod;
  records?: PayPeriod[];
}

/**
 * The pay period around a day. Where the server knows none, the total is 0 and the record empty. Fails on an answer that
 * doesn't say.
 */
export const fetchPayPeriod = async (api: ApiClient, asked: AskedDay) =>
  readPayPeriod(await api.get(describePayPeriod(asked)));

export function readPayPeriod({ _metadata, records }: PayPeriodAnswer) {
  const record = records?.[0] ?? {};
  const isKnown = typeof _metadata?.total === 'number' && (_metadata.total === 0 || record.startDayOfTheYear);
  if (!isKnown) throw new Error('The answer holds no pay period');
  return { meta: _metadata, record };
}

interface TimesheetsAnswer {
  _metadata?: TimesheetsMeta;
  /** One record: the sums of the period with its days. */
  records?: (TimesheetSummary & { timesheets?: Timesheet[] })[];
}

/** `path`: see `describeTimesheets`. */
export const fetchTimesheets = async (api: ApiClient, path: string) => readTimesheets(await api.get(path));

export function readTimesheets({ _metadata, records }: TimesheetsAnswer) {
  const { timesheets, ...summary } = records?.[0] ?? {};
  const list = readRecords(timesheets);
  const meta = _metadata ?? { page: null, pageCount: null, total: list.length };
  return { meta, summary, list };
}

/** A day that the worker has not attested yet. */
export interface PendingAttestation {
  timesheetId: string;
  dayOfTheYear: number;
  clockInRecordApis?: Partial<ClockRecord>[];
}

interface AutoAttestations {
  record?: { pendingAttestationCount?: number; timesheetAssessApi?: PendingAttestation[] };
}

export function fetchAutoAttestations(api: ApiClient, workerId: string) {
  return api.get<AutoAttestations>('ta/timesheets/autoAttestations', { workerId });
}

export function postAutoAttest(
  api: ApiClient,
  workerId: string,
  records: { timesheetId: string; action: 'AutoAttested' }[],
) {
  return api.post(callPath`ta/timesheets/autoAttest?workerId=${workerId}`, { records });
}
