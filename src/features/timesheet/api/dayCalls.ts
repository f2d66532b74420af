import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readRecord, readRecords } from '../../../core/rest/readRecords';
import { readShifts } from '../../timekeeping/shared/readShifts';
import type { AttestationStatus, TimesheetDayMeta, TimesheetDayRecord } from './dayRecords';

export interface Day {
  year: number;
  dayOfTheYear: number;
}

const NO_TIME = { hoursWorked: 0, minsWorked: 0, hoursScheduled: 0, minsScheduled: 0, estimatedPay: 0 };

const NO_SPLIT = { totalHours: 0, totalMinutes: 0, totalHoursNextDay: 0, totalMinutesNextDay: 0 };

/** Fails on an answer that says nothing of the day: zeros would look like a day off. */
export async function fetchTimesheetDay(api: ApiClient, workerId: string, { year, dayOfTheYear }: Day) {
  const path = callPath`ta/timesheets/timeClock/${workerId}`;
  const { record } = await api.get<{ record?: TimesheetDayRecord }>(path, { year, dayOfTheYear });
  if (!record) throw new Error('The answer holds no day');
  const { shifts, clockIns, timeOffs, timesheetHistory, ...meta } = record;
  const { payPeriodBreakDown: split } = meta;
  return {
    meta: {
      ...readRecord<TimesheetDayMeta>(meta, { ...NO_TIME, timesheetIds: [] }),
      payPeriodBreakDown: split ? readRecord(split, NO_SPLIT) : undefined,
    },
    shifts: readShifts(shifts),
    clockIns: readRecords(clockIns),
    timeOffs: readRecords(timeOffs),
    history: readRecords(timesheetHistory),
  };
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
