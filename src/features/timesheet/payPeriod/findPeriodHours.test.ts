/*
 * Checks how findPeriodHours splits a shift over midnight, for days before, inside and at the end
 * of a period.
 */
import { expect, test } from 'vitest';
import type { Timesheet } from '../state/timesheetsSlice';
import { findPeriodHours } from './findPeriodHours';

/**
 * 2024 is a leap year, so day 366 is its last, and this period runs over New Year.
 */
const inTwoYears = { startYear: 2024, startDayOfTheYear: 358, endYear: 2025, endDayOfTheYear: 5 };
const fromNewYear = { startYear: 2025, startDayOfTheYear: 1, endYear: 2025, endDayOfTheYear: 14 };

// Day 366 of 2024 comes before day 1 of 2025, which fails if only the day numbers are compared.
test.each([
  { day: [2024, 357], period: inTwoYears, counts: { hours: 1.5, cutAt: 'start' } },
  { day: [2024, 366], period: inTwoYears, counts: { hours: 7.5 } },
  { day: [2025, 5], period: inTwoYears, counts: { hours: 6, cutAt: 'end' } },
  { day: [2024, 366], period: fromNewYear, counts: { hours: 1.5, cutAt: 'start' } },
  { day: [2025, 5], period: fromNewYear, counts: { hours: 7.5 } },
])('of day $day a pay period counts $counts', ({ day: [year, dayOfTheYear], period, counts }) => {
  const worked = { totalHours: 6, totalMinutes: 360, totalHoursNextDay: 1.5, totalMinutesNextDay: 90 };
  const found = findPeriodHours({ year, dayOfTheYear, ...worked } as Timesheet, period);
  expect(found).toEqual({ ...counts, minutes: counts.hours * 60 });
});
