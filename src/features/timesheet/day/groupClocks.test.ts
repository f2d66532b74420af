/*
 * Checks where a day is cut into stretches of work and which type the last punch of a stretch
 * gets. One test varies the pause at a transfer, the other leaves out a clock-out.
 */
import { expect, test } from 'vitest';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { groupClocks } from './groupClocks';

/**
 * All times are UTC on one date, so the pause depends on the time alone.
 */
const punch = (clockType: ClockType, time: string) => ({ clockType, clockTime: `2026-03-02T${time}Z` });

test.each([
  { when: 'seconds later', next: '12:00:20', end: 'TransitionOut' },
  { when: 'minutes later', next: '12:20:00', end: 'ShiftEnd' },
])('who goes on at the next place $when has a $end', ({ next, end }) => {
  // From 12:00:00 to 12:00:20 is 0 whole minutes, so the transfer stays; 20 minutes turn it into a
  // `ShiftEnd`.
  const groups = groupClocks([
    { in: punch('ShiftBegin', '09:00:00'), out: punch('TransitionOut', '12:00:00') },
    { in: punch('TransitionIn', next), out: punch('TransitionOut', '17:00:00') },
  ]);
  const types = groups.map(({ list }) => list.map(({ clockType }) => clockType));
  // After the last way out comes nothing: the worker has gone home.
  expect(types).toEqual([
    ['ShiftBegin', end],
    ['TransitionIn', 'ShiftEnd'],
  ]);
});

test('who forgot to clock out has a second shift all the same, with its own place and role', () => {
  const atCounter = { workerRole: 'Counter', clockInLocation: 'loc-rhein' };
  // The empty `out` has no type and is dropped, which leaves one punch for the baker.
  const groups = groupClocks([
    { in: { ...punch('ShiftBegin', '09:00:00'), workerRole: 'Baker' }, out: {} },
    { in: { ...punch('ShiftBegin', '17:00:00'), ...atCounter }, out: punch('ShiftEnd', '21:00:00') },
  ]);
  expect(groups.map(({ workerRole, list }) => [workerRole, list.length])).toEqual([
    ['Baker', 1],
    ['Counter', 2],
  ]);
});
