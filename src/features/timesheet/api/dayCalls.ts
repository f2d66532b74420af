import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readAmounts, readRecord, readRecords } from '../../../core/rest/readRecords';
import { readShifts } from '../../timekeeping/shared/readShifts';
import type { AttestationStatus, TimesheetDayMeta, TimesheetDayRecord } from './dayRecords';
import { readEvent } from './readEvent';

export interface Day {
  year: number;
  dayOfTheYear: number;
}

const TIMES = ['hoursWorked', 'minsWorked', 'hoursScheduled', 'minsScheduled', 'estimatedPay'] as const;

const SPLIT_TIMES = ['totalHours', 'totalMinutes', 'totalHoursNextDay', 'totalMinutesNextDay'] as const;

/** Fails on an answer that says nothing of the day: zeros would look like a day off. */
export async function fetchTimesheetDay(api: ApiClient, workerId: string, { year, dayOfTheYear }: Day) {
  const path = callPath`ta/timesheets/timeClock/${workerId}`;
  const { record } = await api.get<{ record?: TimesheetDayRecord }>(path, { year, dayOfTheYear });
  if (!record) throw new Error('The answer holds no day');
  const { shifts, clockIns, timeOffs, timesheetHistory, ...meta } = record;
  const { payPeriodBreakDown: split } = meta;
  return {
    meta: {
      ...readAmounts(readRecord<TimesheetDayMeta>(meta, { timesheetIds: [] }), ...TIMES),
      payPeriodBreakDown: split ? readAmounts(split, ...SPLIT_TIMES) : undefined,
    },
    shifts: readShifts(shifts),
    clockIns: readRecords(clockIns),
    timeOffs: readRecords(timeOffs).map((entry) => readAmounts(entry, 'minutes')),
    history: readRecords(timesheetHistory).map(readEvent),
  };
}

/** The clocks of a timesheet, as the editor has them from the store. Fails on an answer without a timesheet. */
export async function fetchTimesheetClocks(api: ApiClient, timesheetId: string) {
  const { record } = await api.get<{ record?: TimesheetDayRecord }>(callPath`ta/timesheets/${timesheetId}`);
  if (!record) throw new Error('The answer holds no timesheet');
  return readRecords(record.clockIns);
}

export interface Assessment extends Day {
  timesheetId?: string;
  action: Extract<AttestationStatus, 'Confirm' | 'Decline'>;
}

/** Attests the hours of a day, or rejects them. An empty answer means that nothing has changed. */
export function postAssessChange(api: ApiClient, assessment: Assessment) {
  const record = { lastChange: { eventType: 'Create' }, ...assessment };
  return api.post('ta/timesheets/assessChange', { record });
}

export function postTimesheetComment(api: ApiClient, timesheetId: string, text: string) {
  return api.post(callPath`ta/timesheets/${timesheetId}/comment`, { record: text });
}
