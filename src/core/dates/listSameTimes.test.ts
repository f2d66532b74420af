/*
 * Compares the wall clock times that `listSameTimes` finds around both New York clock changes of
 * 2026 and on a plain summer day.
 */
import { expect, test } from 'vitest';
import { listSameTimes } from './listSameTimes';
import { moment } from './moment';

// Either 1:30 gives the same pair, EDT first, since the offset three hours earlier is tried first.
test.each([
  { time: '2026-11-01T01:30-04:00', same: ['1:30 EDT', '1:30 EST'] },
  { time: '2026-11-01T01:30-05:00', same: ['1:30 EDT', '1:30 EST'] },
  { time: '2026-11-01T00:59-04:00', same: ['0:59 EDT'] },
  { time: '2026-11-01T02:00-05:00', same: ['2:00 EST'] },
  { time: '2026-03-08T03:30-04:00', same: ['3:30 EDT'] },
  { time: '2026-07-01T12:00-04:00', same: ['12:00 EDT'] },
])('the clocks show the time of $time at $same', ({ time, same }) => {
  const times = listSameTimes(moment(time).tz('America/New_York'));
  expect(times.map((one) => one.format('H:mm z'))).toEqual(same);
});
