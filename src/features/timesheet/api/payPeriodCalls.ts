import type { ApiClient, QueryRecord } from '../../../core/rest/ApiClient';
import { readRecords } from '../../../core/rest/readRecords';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { PayPeriod } from '../state/payPeriodsReducer';
import type { Timesheet, TimesheetSummary, TimesheetsMeta } from '../state/timesheetsReducer';

interface AskedDay {
  year: number;
  dayOfTheYear: number;
  /** Whose pay group counts; without one it is the location's. */
  workerId?: string;
}

/**
 * The pay period around a day. Where the server knows none, the total is 0 and the record empty. Fails on an answer that
 * doesn't say.
 */
export async function fetchPayPeriod(api: ApiClient, { year, dayOfTheYear, workerId }: AskedDay) {
  const { _metadata, records } = await api.get<{ _metadata?: PayPeriod; records?: PayPeriod[] }>(
    'ta/payPeriods',
    { year, dayOfTheYear, workerId: workerId || undefined },
  );
  const record = records?.[0] ?? {};
  if (_metadata?.total !== 0 && !record.startDayOfTheYear) throw new Error('The answer holds no pay period');
  return { meta: _metadata ?? {}, record };
}

/** The first and the last day of a pay period. */
type Bounds = Pick<PayPeriod, 'startYear' | 'startDayOfTheYear' | 'endYear' | 'endDayOfTheYear'>;

const SORT = 'status,DESC';

/** Somebody's timesheets. */
export function fetchWorkerTimesheets(
  api: ApiClient,
  { workerId, ...bounds }: Bounds & { workerId: string },
) {
  return fetchTimesheets(api, 'ta/timesheets', { ...bounds, sort: SORT, workerId });
}

/** The timesheets of whoever has signed in. */
export function fetchMyTimesheets(api: ApiClient, query: Bounds & { payPeriodType?: string }) {
  return fetchTimesheets(api, 'ta/timesheets/me', { ...query, sort: SORT });
}

interface TimesheetsAnswer {
  _metadata?: TimesheetsMeta;
  /** One record: the sums of the period with its days. */
  records?: (TimesheetSummary & { timesheets?: Timesheet[] })[];
}

async function fetchTimesheets(api: ApiClient, path: string, query: QueryRecord) {
  const { _metadata, records } = await api.get<TimesheetsAnswer>(path, query);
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
  return api.post(`ta/timesheets/autoAttest?workerId=${encodeURIComponent(workerId)}`, { records });
}
