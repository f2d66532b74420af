/*
 * Checks that hours land on the right calendar day in weeks where one day is an hour shorter or
 * longer.
 */
import { expect, test } from 'vitest';
import { moment, setBusinessCalendar } from '../../../core/dates/moment';
import { addUpHoursByDay } from './hoursByDay';

test.each([
  { change: 'forward', monday: '2027-03-08', sunday: '2027-03-14' },
  { change: 'back', monday: '2027-11-01', sunday: '2027-11-07' },
])('each day of a week in which clocks go $change has its own hours', ({ monday, sunday }) => {
  // This has to come first: startOf('week') below must lead from Sunday back to Monday.
  setBusinessCalendar('America/New_York', 1);
  // Sunday's 0.1 and 4 make 4.1. The 16 belongs to the next week and must not appear.
  const reportData = [
    ['Pier', '', monday, '', 8],
    ['Pier', '', sunday, '', 0.1],
    ['Rhein', '', sunday, '', 4],
    ['Rhein', '', moment(sunday).add(1, 'day').format('YYYY-MM-DD'), '', 16],
  ];
  const days = addUpHoursByDay({ reportData }, [4], moment(sunday).startOf('week'));
  expect(days.map(({ label, values }) => `${label} ${values}`)).toEqual([
    'Mon 8',
    'Tue 0',
    'Wed 0',
    'Thu 0',
    'Fri 0',
    'Sat 0',
    'Sun 4.1',
  ]);
});
