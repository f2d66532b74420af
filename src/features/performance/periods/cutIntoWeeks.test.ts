/*
 * Checks the cutting of long periods into weeks, with each period and week written as "start/end"
 * to keep the table readable.
 */
import { expect, test } from 'vitest';
import { cutIntoWeeks } from './cutIntoWeeks';

// In the first row 28 days lie between start and end, and 28 / 6 rounds down to 4 weeks. Counted
// back from January 29 they reach January 2, which leaves January 1 out.
test.each([
  {
    what: 'four weeks, and a day that belongs to none',
    periods: ['2025-01-01/2025-01-29'],
    weeks: [
      '2025-01-02/2025-01-08',
      '2025-01-09/2025-01-15',
      '2025-01-16/2025-01-22',
      '2025-01-23/2025-01-29',
    ],
  },
  {
    what: 'two weeks, the first of which begins before the period',
    periods: ['2025-03-03/2025-03-15'],
    weeks: ['2025-03-02/2025-03-08', '2025-03-09/2025-03-15'],
  },
  {
    what: 'a short period stays whole',
    periods: ['2025-01-01/2025-01-07'],
    weeks: ['2025-01-01/2025-01-07'],
  },
  {
    what: 'of two that overlap, each week comes once, and none that is older than what is there',
    periods: ['2025-01-01/2025-01-14', '2025-01-08/2025-01-21', '2025-01-06/2025-01-19'],
    weeks: ['2025-01-01/2025-01-07', '2025-01-08/2025-01-14', '2025-01-15/2025-01-21'],
  },
  { what: 'nothing', periods: [], weeks: [] },
])('$what', ({ periods, weeks }) => {
  const cut = cutIntoWeeks(
    periods.map((days) => {
      const [startDate = '', endDate = ''] = days.split('/');
      return { startDate, endDate };
    }),
  );
  // Only the dates are compared, not the original ones that a week also carries.
  expect(cut.map(({ startDate, endDate }) => `${startDate}/${endDate}`)).toEqual(weeks);
});
