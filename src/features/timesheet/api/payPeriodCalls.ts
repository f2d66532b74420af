/*
 * Fetches pay periods, timesheets and attestations, and posts automatic attestations. For the
 * first two, the fetch function only makes the call and passes the answer to an exported reader,
 * which needs no network. These readers turn figures into numbers, accept a total of 0 as an empty
 * result and throw where the answer says too little. No state is shared between the calls.
 */
import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readAmounts, readNumber, readNumbers, readRecords } from '../../../core/rest/readRecords';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { PayPeriod } from '../state/payPeriodsSlice';
import type { Timesheet, TimesheetSummary, TimesheetsMeta } from '../state/timesheetsSlice';
import { type AskedDay, describePayPeriod } from './payPeriodPaths';

/**
 * Used twice by `readPayPeriod`: to convert the bounds and to check that none is missing.
 */
const BOUNDS = ['startYear', 'startDayOfTheYear', 'endYear', 'endDayOfTheYear'] as const;

interface PayPeriodAnswer {
  _metadata?: PayPeriod;
  records?: PayPeriod[];
}

/**
 * The pay period around a day. Where the server knows none, the total is 0 and the record empty. Fails on an answer
 * that doesn't say.
 */
export const fetchPayPeriod = async (api: ApiClient, asked: AskedDay) =>
  readPayPeriod(await api.get(describePayPeriod(asked)));

export function readPayPeriod({ _metadata, records }: PayPeriodAnswer) {
  const [record = {}] = readRecords(records);
  const total = readNumber(_metadata?.total);
  const period = readNumbers(record, ...BOUNDS);
  // A total that is neither 0 nor another number fails. With a total of 1 the four bounds must be
  // there as well: without `endYear`, or with a 0 in it, the answer is refused.
  const isKnown = total === 0 || (total && BOUNDS.every((name) => period[name]));
  if (!isKnown) throw new Error('The answer holds no pay period');
  return { meta: { ..._metadata, total }, record: total ? period : {} };
}

const AMOUNTS = ['totalHours', 'totalMinutes', 'estimatedPay'] as const;

interface TimesheetsAnswer {
  _metadata?: TimesheetsMeta;
  /** One record: the sums of the period with its days. */
  records?: (TimesheetSummary & { timesheets?: Timesheet[] })[];
}

/** `path`: see `describeTimesheets`. */
export const fetchTimesheets = async (api: ApiClient, path: string) => readTimesheets(await api.get(path));

export function readTimesheets({ _metadata, records }: TimesheetsAnswer) {
  const [record] = readRecords(records);
  const total = readNumber(_metadata?.total);
  // Read as zeros, the answer would say that nobody has worked.
  if (!record && total !== 0) throw new Error('The answer holds no timesheets');
  // The days are split off here, so that `summary` keeps the sums without them. With a total of 0
  // there may be no record, hence the empty object.
  const { timesheets, ...summary } = readAmounts(record ?? {}, ...AMOUNTS);
  const list = readRecords(timesheets)
    .map((timesheet) => readAmounts(timesheet, ...AMOUNTS, 'totalHoursNextDay', 'totalMinutesNextDay'))
    .map((timesheet) => ({ ...timesheet, ...readNumbers(timesheet, 'year', 'dayOfTheYear') }));
  // The paging fields are null unless the metadata brings its own. A missing total becomes the
  // number of days, such as 5 for five timesheets, while a total of 0 is kept.
  const meta = { page: null, pageCount: null, ..._metadata, total: total ?? list.length };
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

export async function fetchAutoAttestations(api: ApiClient, workerId: string): Promise<AutoAttestations> {
  const { record } = await api.get<AutoAttestations>('ta/timesheets/autoAttestations', { workerId });
  // Without a record the result holds `undefined` instead of failing, so a caller has to allow for
  // a missing count.
  return { record: record && readNumbers(record, 'pendingAttestationCount') };
}

export function postAutoAttest(
  api: ApiClient,
  workerId: string,
  records: { timesheetId: string; action: 'AutoAttested' }[],
) {
  return api.post(callPath`ta/timesheets/autoAttest?workerId=${workerId}`, { records });
}
