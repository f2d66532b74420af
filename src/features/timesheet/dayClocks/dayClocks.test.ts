import { expect, test } from 'vitest';
import { setBusinessCalendar } from '../../../core/dates/moment';
import type { ClockType, Shift } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';
import { newClockId } from './clockRows';
import { findProblems } from './clockRules';
import { changeClockTime, changeClockType, clocksToAdd, deleteClock, explainDeletion } from './editClocks';
import { expectedDayClocks } from './expectedDayClocks';

setBusinessCalendar('America/New_York', 0);

/** A day as text: "ShiftBegin 9, ShiftEnd 17". Times are hours. */
const day = (text: string): ClockRow[] =>
  text.split(', ').map((clock, index) => {
    const [clockType, hour] = clock.split(' ');
    return {
      clockInRecordId: `stored-${index}`,
      clockType: clockType as ClockType,
      clockTime: hour ? Number(hour) : undefined,
      workerRole: 'Baker',
    };
  });

const types = (rows: ClockRow[]) => rows.map(({ clockType }) => clockType).join(' ');

test.each([
  { rows: 'ShiftBegin 9, ShiftEnd 17', problems: [] },
  { rows: 'ShiftBegin 9, MealBreakBegin 9, MealBreakEnd 10, ShiftEnd 17', problems: [] },
  { rows: 'ShiftEnd 17', problems: ['clockType'] },
  { rows: 'ShiftBegin 9, MealBreakBegin 12, ShiftEnd 17', problems: ['clockType'] },
  { rows: 'ShiftBegin 9, TransitionOut 12, ShiftEnd 17', problems: ['clockType'] },
  { rows: 'ShiftBegin 9, ShiftEnd 8', problems: ['clockTime'] },
  { rows: 'ShiftBegin 9, ShiftEnd', problems: ['clockTime'] },
])('the day $rows has the problems $problems', ({ rows, problems }) => {
  expect(findProblems(day(rows)).flat()).toEqual(problems);
});

test('a deleted clock needs a reason and still counts as the one before', () => {
  const deleted = deleteClock(day('ShiftBegin 9, MealBreakBegin 12, ShiftEnd 17'), 1);
  expect(findProblems(deleted)).toEqual([[], ['note'], ['clockType']]);
  expect(findProblems(explainDeletion(deleted, 1, 'Wrong location')).flat()).toEqual(['clockType']);
});

test('a transfer gets its way out, and both move and go together', () => {
  const transfer = changeClockType(day('ShiftBegin 9, MealBreakBegin 12'), 1, 'TransitionIn');
  expect(types(transfer)).toBe('ShiftBegin TransitionOut TransitionIn');
  const times = (rows: ClockRow[]) => rows.map(({ clockTime }) => clockTime);
  expect([times(transfer), times(changeClockTime(transfer, 2, 11))]).toEqual([
    [9, 12, 12],
    [9, 11, 11],
  ]);
  expect(types(changeClockType(transfer, 2, 'ShiftEnd'))).toBe('ShiftBegin ShiftEnd');
  const stored = day('ShiftBegin 9, TransitionOut 12, TransitionIn 12, ShiftEnd 17');
  expect(explainDeletion(deleteClock(stored, 2), 2, 'Mistake')).toMatchObject([
    {},
    { deleted: true, note: 'Mistake' },
    { deleted: true, note: 'Mistake' },
    {},
  ]);
  const isNew = stored.map((row) => ({ ...row, clockInRecordId: newClockId() }));
  expect(types(deleteClock(isNew, 2))).toBe('ShiftBegin ShiftEnd');
});

test.each([
  { after: 1, expected: 'ShiftBegin 9, TransitionOut 12, TransitionIn 12, ShiftEnd 17', adds: 'ShiftBegin' },
  {
    after: 0,
    expected: 'ShiftBegin 9, TransitionOut 12, TransitionIn 12, ShiftEnd 17',
    adds: 'TransitionOut TransitionIn',
  },
  { after: 0, expected: 'ShiftBegin 9, ShiftEnd 17', adds: 'ShiftEnd' },
  { after: 0, expected: 'ShiftEnd 17', adds: 'MealBreakBegin' },
])('with $expected planned, what comes after clock $after is $adds', ({ after, expected, adds }) => {
  const rows = day('ShiftBegin 9, ShiftEnd 17');
  expect(types(clocksToAdd(rows[after] as ClockRow, rows, day(expected)))).toBe(adds);
});

const shift = (more: Partial<Shift>) =>
  ({
    businessId: 'pier',
    role: 'Baker',
    startDate: '2026-03-02T09:00-05:00',
    endDate: '2026-03-02T17:00-05:00',
    ...more,
  }) as Shift;

const segment = (businessId: string, offset: number) => ({
  businessId,
  offset,
  workerRoleInstanceId: `${businessId}-role`,
});

const segments = [segment('pier', 0), segment('cafe', 60), segment('bar', 240)];
const breaks = [{ type: 'Meal' as const, startMin: 720, endMin: 750 }];

test.each([
  { shifts: [shift({ status: 'Deleted' }), shift({ startDate: undefined })], clocks: [] },
  {
    shifts: [shift({ breaks })],
    clocks: [
      '9 ShiftBegin pier Baker',
      '12 MealBreakBegin pier Baker',
      '12 MealBreakEnd pier Baker',
      '17 ShiftEnd pier Baker',
    ],
  },
  {
    shifts: [shift({ shiftSegments: { segments }, breaks })],
    clocks: [
      '9 ShiftBegin pier pier-role',
      '10 TransitionOut pier pier-role',
      '10 TransitionIn cafe cafe-role',
      '12 MealBreakBegin cafe cafe-role',
      '12 MealBreakEnd cafe cafe-role',
      '13 TransitionOut cafe cafe-role',
      '13 TransitionIn bar bar-role',
      '17 ShiftEnd bar bar-role',
    ],
  },
])('the schedule calls for $clocks', async ({ shifts, clocks }) => {
  const expected = await expectedDayClocks(shifts, {
    findLocation: async () => undefined,
    findRole: async (_place, id = '') => ({ workerRoleInstanceId: id, workerRole: id }),
  });
  const hour = ({ clockTime = 0 }: ClockRow) => new Date(clockTime).getUTCHours() - 5;
  expect(
    expected.map((row) => [hour(row), row.clockType, row.clockInLocation, row.workerRole].join(' ')),
  ).toEqual(clocks);
});
