/*
 * Checks how answers about pay periods and timesheets are read: which ones are refused, which
 * count as empty, and that days sent as text still work in the sum of hours.
 */
import { expect, test } from 'vitest';
import { findPeriodHours } from '../payPeriod/findPeriodHours';
import type { Timesheet } from '../state/timesheetsSlice';
import { readPayPeriod, readTimesheets } from './payPeriodCalls';

const period = { startYear: 2026, startDayOfTheYear: 61, endYear: 2026, endDayOfTheYear: 74 };

test.each([
  {},
  { _metadata: { total: 1 }, records: [] },
  { _metadata: { total: 1 }, records: [{ ...period, endDayOfTheYear: undefined }] },
])('%j is no pay period, and no timesheets either unless it says that there are none', (answer) => {
  expect(() => readPayPeriod(answer)).toThrow();
  // The last case has a record, so only its reading as a pay period is checked.
  if (!answer.records?.length) expect(() => readTimesheets(answer as object)).toThrow();
});

test('an empty pay period has a total of 0', () => {
  const answer = { _metadata: { page: 0, pageCount: 0, total: 0 } };
  expect(readPayPeriod(answer).meta.total).toBe(0);
  expect(readTimesheets(answer).list).toEqual([]);
});

test('the day before a pay period counts with what ran into it, also where its date comes as text', () => {
  // Day 60 comes just before the period, which starts on day 61: its own 4 hours stay out, and the
  // 3 after midnight count.
  const timesheet = { year: '2026', dayOfTheYear: '60', totalHours: '4', totalHoursNextDay: '3' };
  const { list } = readTimesheets({ records: [{ timesheets: [timesheet as unknown as Timesheet] }] });
  expect(list.map((day) => findPeriodHours(day, period).hours)).toEqual([3]);
});
