/*
 * Checks the texts that screens show for times, dates and ranges, and the reckoning of weeks, with
 * the clock held at one moment and the business in New York.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  formatAsOfDate,
  formatDate,
  formatDateRange,
  formatTime,
  parseUtcText,
  relativeTimeFromNow,
} from './formatDates';
import {
  dropZeroMinutes,
  formatMinutesOfDay,
  formatMinutesOfDayShort,
  formatMinutesRange,
} from './formatMinutes';
import { moment, setBusinessCalendar } from './moment';
import { useDateTimeFormat } from './useDateTimeFormat';
import { todayIndexInWeek, weekStartOf } from './weeks';

/**
 * Months count from 0, so this is 9 March, 16:00 UTC: noon in New York, which went over to UTC-4
 * that morning.
 */
const NOON = Date.UTC(2025, 2, 9, 16);

beforeEach(() => {
  // In New York this Sunday has no hour between 2 and 3 AM.
  vi.useFakeTimers({ now: NOON, toFake: ['Date'] });
  // Day 1 is Monday, counted from 0 for Sunday.
  setBusinessCalendar('America/New_York', 1);
});
afterEach(() => {
  vi.useRealTimers();
});

// formatTime reads a small number as minutes of the day and a large one as a timestamp. 540 must
// give 9:00 AM even today, when 540 minutes after midnight the clock shows 10:00. Minutes outside
// the day wrap around: 1500 is 60 past midnight, and -30 is 11:30 PM.
test.each([
  [() => formatTime(0), '12:00 AM'],
  [() => formatTime(540), '9:00 AM'],
  [() => formatTime(NOON), '12:00 PM'],
  [() => formatTime(NOON, 'Europe/Berlin'), '5:00 PM'],
  [() => formatTime(null), ''],
  [() => formatDate('soon'), '--'],
  [() => formatMinutesOfDay(540), '9:00 AM'],
  [() => formatMinutesOfDay(1500), '1:00 AM'],
  [() => formatMinutesOfDay(-30), '11:30 PM'],
  [() => formatMinutesRange(570, 1020), '9:30 AM - 5:00 PM'],
  [() => formatMinutesOfDayShort(1020), '5:00p'],
  [() => dropZeroMinutes('9:00 AM - 5:30 PM'), '9AM - 5:30 PM'],
  [() => dropZeroMinutes('09:00 - 17:00'), '09:00 - 17:00'],
  [() => useDateTimeFormat().formatDateTime('2025-01-05T15:45'), '3:45 PM 01/05/2025'],
  [() => formatAsOfDate('2025-01-05T15:45'), 'Jan 5, 3:45 PM'],
  [() => formatAsOfDate(null), ''],
  [() => formatDateRange('2025-01-05', '2025-01-11'), 'Jan 5 - Jan 11'],
  [() => formatDateRange('2025-01-05'), 'Jan 5'],
  [() => formatDate('2025-01-05'), '01/05/2025'],
  [() => formatDate(undefined), ''],
  [() => relativeTimeFromNow(NOON - 59_000), ''],
  [() => relativeTimeFromNow(NOON - 60_000), 'a minute ago'],
  [() => relativeTimeFromNow(NOON + 86_400_000), ''],
  [() => parseUtcText('2025-03-01T10:00:00').toISOString(), '2025-03-01T10:00:00.000Z'],
  [() => parseUtcText('2025-03-01T10:00:00Z').format('LT'), '5:00 AM'],
])('%s gives "%s"', (format, shown) => {
  // The rows hold functions, so that they run only now, after beforeEach has set clock and
  // calendar.
  expect(format()).toBe(shown);
});

// 2 January 2021 is a Saturday, and its week began on 27 December 2020: day 362 of a leap year
// with 366.
test.each([
  ['2021-01-02', { year: 2020, weekStartDayOfTheYear: 362 }],
  ['2024-12-29', { year: 2024, weekStartDayOfTheYear: 364 }],
])('the week of %s starts on a Sunday, although the business starts on Mondays', (date, start) => {
  expect(weekStartOf(date)).toEqual(start);
  expect(weekStartOf(moment(date))).toEqual(start);
});

test('a Sunday is the last day of a week that starts on Monday', () => {
  // The argument 1 stands for Monday, and the index counts from 0, so the Sunday of the held clock
  // is 6.
  expect(todayIndexInWeek(1)).toBe(6);
});
