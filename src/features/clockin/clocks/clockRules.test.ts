/*
 * Checks single rules of the clock with punches and shifts written in short: when a last punch
 * stops counting, which shifts are offered, which shift a punch belongs to, and how long a run has
 * worked. The fake clock returns to 08:55 on 3 March before each test; a test that needs another
 * time sets it before calling the rule.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setBusinessCalendar } from '../../../core/dates/moment';
import type { ClockRecord, ClockType, Shift } from '../../timekeeping/shared/clockRecords';
import { getActiveLastRecord } from './getActiveLastRecord';
import { getOfferedShifts } from './getOfferedShifts';
import { pairRecordsWithShifts } from './pairRecordsWithShifts';
import { buildShiftRuns, measureWorkedMinutes } from './shiftRuns';

setBusinessCalendar('America/New_York', 0);
/**
 * New York is five hours behind UTC until 8 March 2026. Days from then on would need another
 * offset, here and in the helpers below.
 */
const setNow = (time: string) => vi.setSystemTime(`2026-03-${time}-05:00`);
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  setNow('03T08:55');
});
afterEach(() => vi.useRealTimers());

/** Punches of March 2026 in New York: "ShiftBegin 03T09:00". */
const punch = (text: string) => {
  const [clockType, time] = text.split(' ') as [ClockType, string];
  const originalClockTime = `2026-03-${time}-05:00`;
  return { clockType, originalClockTime, clockTime: originalClockTime, workerRole: 'Baker' } as ClockRecord;
};

const shift = (shiftId: string, day: string, startHour: number, endHour: number, role = 'Baker') => {
  const at = (hour: number) => `2026-03-${day}T${String(hour).padStart(2, '0')}:00-05:00`;
  const times = {
    startDate: at(startHour),
    endDate: at(endHour),
    startMin: startHour * 60,
    endMin: endHour * 60,
  };
  return { shiftId, role, allowClockIn: true, ...times } as Shift;
};

/**
 * Day 3 is a Tuesday: the rule adds 1 to the weekday of `moment`, which counts from Sunday as 0.
 */
const hours = [{ dayOfTheWeek: 3, endMinutes: 22 * 60 }];

// With 960 minutes, a punch on Monday at 17:00 counts until 09:00, but one at 16:54 has run out at
// 08:54. On Tuesday, closing at 22:00 and the threshold of 120 minutes make midnight, which must
// be passed, not just reached. Without a longest time the limit is the punch itself.
test.each([
  { punched: '03T07:00', longest: 600, counts: true },
  { punched: '03T07:00', longest: undefined, counts: false },
  // A Monday, for which there are no hours.
  { punched: '02T17:00', longest: 960, counts: true },
  { punched: '02T16:54', longest: 960, counts: false },
  // A Tuesday that closes at 10 PM.
  { punched: '03T21:00', now: '04T00:00', longest: 960, counts: true },
  { punched: '03T21:00', now: '04T00:01', longest: 960, counts: false },
  { punched: '03T21:00', now: '04T00:01', longest: 960, condition: 'MaxWorkDurationOnly', counts: true },
])(
  'a punch of $punched counts on $now: $counts',
  ({ punched, now = '03T08:55', longest, condition, counts }) => {
    setNow(now);
    const record = punch(`ShiftBegin ${punched}`);
    const business = { timeZone: 'America/New_York', hours };
    expect(getActiveLastRecord(record, longest, 120, business, condition)).toBe(counts ? record : null);
  },
);

const morning = shift('morning', '03', 9, 13, 'Barista');
const evening = shift('evening', '03', 17, 21);

test.each([
  { records: [], offered: ['morning', 'evening'] },
  { records: ['ShiftBegin 03T08:50', 'ShiftEnd 03T12:00'], offered: ['evening'] },
  // Somebody on the clock is on the first shift of their role that isn't over.
  { records: ['ShiftBegin 03T08:50'], offered: ['evening', 'morning'] },
  // Who forgot to clock out yesterday comes to today's first shift, whatever their role was.
  { records: ['ShiftBegin 02T09:00'], hasMissedClockOut: true, offered: ['morning', 'evening'] },
])('after $records a worker is offered $offered', ({ records, hasMissedClockOut, offered }) => {
  const shifts = [evening, morning];
  const paired = pairRecordsWithShifts(records.map(punch), shifts, hasMissedClockOut);
  // Undefined lets the default parameter take the last paired punch, while null says that no punch
  // counts.
  const last = hasMissedClockOut ? null : undefined;
  expect(getOfferedShifts(shifts, paired, undefined, last).map(({ shiftId }) => shiftId)).toEqual(offered);
});

test('punches belong to the shift that they overlap with, up to an hour before it begins', () => {
  // The run from 15:00 is still open, and 16:01 lies just within the hour before the evening shift
  // at 17:00. The run that ends at 08:00 only touches the hour before 09:00 and gets no shift.
  setNow('03T16:01');
  const records = [
    ...['ShiftEnd 02T23:00', 'ShiftBegin 03T06:00', 'ShiftEnd 03T08:00'],
    ...['ShiftBegin 03T08:30', 'MealBreakBegin 03T11:00', 'ShiftEnd 03T12:00', 'ShiftBegin 03T15:00'],
  ];
  const ids = pairRecordsWithShifts(records.map(punch), [morning, evening]).map((one) => one.workerShiftId);
  expect(ids).toEqual([null, null, null, 'morning', 'morning', 'morning', 'evening']);
});

// From 09:00 to 12:00 are 180 minutes, from 12:30 to 17:00 another 270. Without a clock-out even
// the finished morning counts for nothing.
test.each([
  { end: ['ShiftEnd 03T17:00'], minutes: 450 },
  { end: [], minutes: 0 },
])('a run that ends with $end has $minutes minutes of work', ({ end, minutes }) => {
  const records = ['ShiftBegin 03T09:00', 'MealBreakBegin 03T12:00', 'MealBreakEnd 03T12:30', ...end];
  const [run] = buildShiftRuns(records.map(punch));
  expect(run && measureWorkedMinutes(run)).toBe(minutes);
});
