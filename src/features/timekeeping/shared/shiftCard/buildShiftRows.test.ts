/*
 * Checks the rows that are built for a shift and the day that it belongs to, by the clocks of New
 * York. `describe` turns each row into a line of text, so that a case lists times, length, colour,
 * role and place in that order.
 */
import { expect, test } from 'vitest';
import { workRoles } from '../../../../../dev/records/company';
import { setBusinessCalendar } from '../../../../core/dates/moment';
import type { Shift } from '../clockRecords';
import { buildShiftRows, findShiftDay, type ShiftRow } from './buildShiftRows';

setBusinessCalendar('America/New_York', 0);

/**
 * Knows one location only, so the part at "elsewhere" ends with its role and names no place.
 */
const names = { roles: workRoles, findLocation: (id?: string) => ({ pier: 'Pier Street' })[id ?? ''] };

const buildShift = (more: Partial<Shift>): Shift => ({
  shiftId: 'shift',
  businessId: 'pier',
  role: 'Baker',
  roleColor: 'orange',
  startDate: '2026-01-05T14:00Z',
  dayOfTheYear: 5,
  startMin: 540,
  endMin: 1020,
  ...more,
});

/**
 * With a start at 540, the second part begins at 540 + 240 = 780, which is 13:00, and has 240
 * minutes left until 1020.
 */
const segments = [
  { businessId: 'pier', workerRoleInstanceId: 'role-baker', offset: 0 },
  { businessId: 'elsewhere', workerRoleInstanceId: 'role-counter', offset: 240 },
];

/**
 * The filter also drops NaN, so a row whose length isn't known leaves just its colour.
 */
const describe = ({ start, end, minutes, color, role, location }: ShiftRow) =>
  [start?.format('HH:mm'), end?.format('-HH:mm'), minutes, color, role, location].filter(Boolean).join(' ');

// In both nights the wall clock goes from 22:00 to 06:00, which looks like 480 minutes. In March
// 03:00Z to 10:00Z is 420. In November 02:00Z to 11:00Z is 540, and less the first part's 240 that
// leaves 300 for the second.
test.each([
  {
    shift: 'at one place',
    more: {},
    rows: ['09:00 -17:00 orange Baker Pier Street', '480 orange', '17:00 orange'],
  },
  {
    shift: 'without its start, which is no midnight,',
    more: { startMin: undefined },
    rows: ['-17:00 orange Baker Pier Street', 'orange', '17:00 orange'],
  },
  {
    shift: 'over two places',
    more: { shiftSegments: { segments } },
    rows: [
      ...['09:00 -13:00 orange Baker Pier Street', '240 orange', '13:00 -17:00 #3A9BF2 Counter'],
      ...['240 #3A9BF2', '17:00 #3A9BF2'],
    ],
  },
  {
    shift: 'during which the clocks skip an hour',
    more: {
      startMin: 1320,
      endMin: 1800,
      shiftStartDate: '2026-03-08T03:00Z',
      shiftEndDate: '2026-03-08T10:00Z',
    },
    rows: ['22:00 -06:00 orange Baker Pier Street', '420 orange', '06:00 orange'],
  },
  {
    shift: 'over two places during which an hour comes twice',
    more: {
      ...{ startMin: 1320, endMin: 1800, shiftSegments: { segments } },
      ...{ shiftStartDate: '2026-11-01T02:00Z', shiftEndDate: '2026-11-01T11:00Z' },
    },
    rows: [
      ...['22:00 -02:00 orange Baker Pier Street', '240 orange', '02:00 -06:00 #3A9BF2 Counter'],
      ...['300 #3A9BF2', '06:00 #3A9BF2'],
    ],
  },
])('a shift $shift says when its parts start and how long they take', ({ more, rows }) => {
  expect(buildShiftRows(buildShift(more), names).map(describe)).toEqual(rows);
});

// Day 1 with a start on 31 December 2025 could be in 2024, 2025 or 2026, and 2026 is nearest. Day
// 365 with a start on 1 January 2026 falls back to 2025 in the same way.
test.each([
  { startDate: '2025-12-31T14:00Z', dayOfTheYear: 365, day: 'Wed 2025-12-31' },
  // Shortly after midnight in Berlin, and before it in Honolulu.
  { startDate: '2025-12-31T23:30Z', dayOfTheYear: 1, day: 'Thu 2026-01-01' },
  { startDate: '2026-01-01T09:30Z', dayOfTheYear: 365, day: 'Wed 2025-12-31' },
])('a shift of $startDate is on $day where it is', ({ day, ...more }) => {
  expect(findShiftDay(buildShift(more)).format('ddd YYYY-MM-DD')).toBe(day);
});
