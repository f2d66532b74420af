/*
 * Pins today's date and the business calendar, then checks which midnight `findWeekStart` gives,
 * including weeks that began in the year before.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { setBusinessCalendar } from '../../../core/dates/moment';
import { findWeekStart } from './findWeekStart';

afterEach(() => void vi.useRealTimers());

test.each([
  { firstDayOfWeek: 2, today: '2027-01-03', start: '2026-12-28' },
  { firstDayOfWeek: 2, today: '2027-01-04', start: '2027-01-04' },
  { firstDayOfWeek: 7, today: '2027-01-01', start: '2026-12-26' },
  { firstDayOfWeek: undefined, today: '2027-01-01', start: '2026-12-26' },
  { firstDayOfWeek: null, today: '2027-01-01', start: '2026-12-26' },
])(
  'a week from day $firstDayOfWeek starts on $start when today is $today',
  ({ firstDayOfWeek, today, start }) => {
    // Nine in the morning in New York, whose winter offset is five hours.
    vi.useFakeTimers({ now: new Date(`${today}T09:00:00-05:00`) });
    // The calendar counts days from 0, the business from 1: 2 becomes 1, Monday.
    setBusinessCalendar('America/New_York', (firstDayOfWeek ?? 1) - 1);
    expect(findWeekStart(firstDayOfWeek).format('YYYY-MM-DD HH:mm')).toBe(`${start} 00:00`);
  },
);
