/*
 * Checks the rules for a day's clocks as plain functions from rows to rows, without rendering
 * anything. `day` turns a short text into rows; an edit or a merge with the server's day is
 * applied, and the result is read through `findProblems`, `findChangedClocks` or a text made by
 * `types` or `lines`. Most times are bare hours, since only their order and equality matter there.
 * The tests about the clock change and the schedule use real moments and depend on the calendar
 * that is set once at the top.
 */
import { expect, test } from 'vitest';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { moment, setBusinessCalendar } from '../../../core/dates/moment';
import type { ClockType, Shift } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';
import { findClockTime } from './clockMinutes';
import { findWorkerId, newClockId, spreadSegments } from './clockRows';
import { findProblems } from './clockRules';
import { addClocks, changeClockTime, changeClockType, deleteClock, explainDeletion } from './editClocks';
import { expectedDayClocks } from './expectedDayClocks';
import { findChangedClocks, recognizeClocks } from './findChangedClocks';
import { meetOthersChanges } from './meetOthersChanges';
import { pairedExpectedClock } from './pairedExpectedClock';
import { hasLine } from './transfers';

// Rows without a time zone of their own are read in this one, which the test of the hour that
// comes twice relies on.
setBusinessCalendar('America/New_York', 0);

/** A day as text: "ShiftBegin 9, ShiftEnd 17". Times are hours. */
const day = (text: string): ClockRow[] =>
  text.split(', ').map((clock, index) => {
    // "ShiftEnd" without a number leaves `hour` undefined, and the row gets no time: that is how a
    // clock still to be filled in is written.
    const [clockType, hour] = clock.split(' ');
    // The ids come from the position, so two days written alike hold the same stored clocks. The
    // role keeps `workerRole` problems out of tests that are about something else.
    return {
      clockInRecordId: `stored-${index}`,
      clockType: clockType as ClockType,
      clockTime: hour ? Number(hour) : undefined,
      workerRole: 'Baker',
    };
  });

/**
 * Counts every row, also hidden and deleted ones, unlike `lines`.
 */
const types = (rows: ClockRow[]) => rows.map(({ clockType }) => clockType).join(' ');

// Equal times are in order, as the second day shows. A wrong type is reported on the clock that
// can't follow, so a meal without an end is the fault of the ShiftEnd. A missing time is a
// `clockTime` problem like one that is too early.
test.each([
  { rows: 'ShiftBegin 9, ShiftEnd 17', problems: [] },
  { rows: 'ShiftBegin 9, MealBreakBegin 9, MealBreakEnd 10, ShiftEnd 17', problems: [] },
  { rows: 'ShiftBegin 9, OnCall 12, ShiftEnd 17', problems: [] },
  { rows: 'ShiftEnd 17', problems: ['clockType'] },
  { rows: 'ShiftBegin 9, MealBreakBegin 12, ShiftEnd 17', problems: ['clockType'] },
  { rows: 'ShiftBegin 9, TransitionOut 12, ShiftEnd 17', problems: ['clockType'] },
  { rows: 'ShiftBegin 9, ShiftEnd 8', problems: ['clockTime'] },
  { rows: 'ShiftBegin 9, ShiftEnd', problems: ['clockTime'] },
])('the day $rows has the problems $problems', ({ rows, problems }) => {
  // Without rules the strict ones apply, where everything that isn't known counts as required.
  expect(findProblems(day(rows)).flat()).toEqual(problems);
});

test('a deleted clock needs a reason, and the others follow each other without it', () => {
  // The second ShiftBegin is wrong after the first, but the ShiftEnd is then measured against it
  // and fits. One mistake is told once.
  const doubled = day('ShiftBegin 9, ShiftBegin 9, ShiftEnd 17');
  expect(findProblems(doubled)).toEqual([[], ['clockType'], []]);
  // The row keeps its place in the list, so the indexes of the others stay valid after a deletion.
  const deleted = deleteClock(doubled, 1);
  expect(findProblems(deleted)).toEqual([[], ['note'], []]);
  expect(findProblems(explainDeletion(deleted, 1, 'Wrong location')).flat()).toEqual([]);
  // Deleting the start of a break leaves its end alone, which now comes right after ShiftBegin and
  // is out of order.
  const pair = deleteClock(day('ShiftBegin 9, MealBreakBegin 12, MealBreakEnd 13, ShiftEnd 17'), 1);
  expect(findProblems(pair)).toEqual([[], ['note'], ['clockType'], []]);
});

/**
 * Overrides the role that `day` gives, to make a clock that was stored without one.
 */
const pier = { clockInLocation: 'pier', workerRole: null };

// A missing role is forgiven only where the stored clock had none and is still at the same place,
// or where the place has no roles. Being new or having moved to the cafe takes that excuse away.
test.each([
  { head: 'a stored clock without a role', row: pier, isAsked: false },
  { head: 'one that has moved', row: { ...pier, clockInLocation: 'cafe' }, isAsked: true },
  {
    head: 'one that has moved to a place without roles',
    row: { ...pier, clockInLocation: 'van' },
    isAsked: false,
  },
  { head: 'a new one', row: { ...pier, clockInRecordId: newClockId() }, isAsked: true },
])('whether $head needs a work role: $isAsked', ({ row, isAsked }) => {
  const initialRows = [{ ...(day('ShiftBegin 9')[0] as ClockRow), ...pier }];
  // The time differs from the stored one in each case, so the first shows that correcting a time
  // doesn't call for a role.
  const rows = initialRows.map((initial) => ({ ...initial, clockTime: 8, ...row }));
  const problems = findProblems(rows, { hasReasons: false, placesWithoutRoles: ['van'], initialRows });
  expect(problems).toEqual([isAsked ? ['workerRole'] : []]);
});

test('a whole shift is deleted as the server has it, though without its clock-in the rest belonged to the first', () => {
  // Puts a row at a place; it is curried to fit into `map`.
  const place =
    (clockInLocation: string) =>
    (row: ClockRow): ClockRow => ({ ...row, clockInLocation });
  const shifts = day('ShiftBegin 9, ShiftEnd 12, ShiftBegin 13, ShiftEnd 17');
  const initialRows = [...shifts.slice(0, 2).map(place('pier')), ...shifts.slice(2).map(place('cafe'))];
  // Spreads the segments after each deletion, as between two edits. Once the ShiftBegin at 13 is
  // deleted, the ShiftEnd at 17 falls to the segment of the first shift and takes over "pier".
  // When it is deleted too, it must still go out with "cafe", the place that the server knows.
  const rows = [2, 3].reduce((left, index) => spreadSegments(deleteClock(left, index)), initialRows);
  expect(findProblems(rows, { hasReasons: false, placesWithoutRoles: [], initialRows }).flat()).toEqual([]);
  expect(findChangedClocks({ initialRows, rows })).toMatchObject([
    { clockInLocation: 'cafe', deleted: true },
    { clockInLocation: 'cafe', deleted: true },
  ]);
});

/** What people see of a list, with the deleted clocks in brackets. */
const lines = (rows: ClockRow[]) =>
  rows
    .filter((_row, index) => hasLine(rows, index))
    .map(({ clockType, clockTime, deleted }) =>
      `${clockType} ${clockTime}`.replace(/.*/, deleted ? '($&)' : '$&'),
    )
    .join(', ');

test('a new transfer gets its way out, and both move and go together', () => {
  // The way out is put in before the changed clock, which moves from index 1 to 2. The calls below
  // therefore address the transfer by 2.
  const transfer = changeClockType(day('ShiftBegin 9, MealBreakBegin 12'), 1, 'TransitionIn');
  expect(types(transfer)).toBe('ShiftBegin TransitionOut TransitionIn');
  expect(lines(transfer)).toBe('ShiftBegin 9, TransitionIn 12');
  expect(changeClockTime(transfer, 2, 11).map(({ clockTime }) => clockTime)).toEqual([9, 11, 11]);
  // The way out was made along with the transfer, so it vanishes with it and leaves no deleted
  // row.
  expect(types(changeClockType(transfer, 2, 'ShiftEnd'))).toBe('ShiftBegin ShiftEnd');
  // The stored clock that has become a transfer stays in sight; its way out was never stored.
  expect(deleteClock(transfer, 2)).toMatchObject([{}, { clockType: 'TransitionIn', deleted: true }]);
});

/**
 * Here both sides are stored. Neither may simply drop out of the list, or the server would never
 * learn that it is gone.
 */
const stored = day('ShiftBegin 9, TransitionOut 12, TransitionIn 12, ShiftEnd 17');

test('the server hears of both sides of a stored transfer', () => {
  // One reason is enough for both sides, though the way out has no line where it could be asked
  // for.
  expect(explainDeletion(deleteClock(stored, 2), 2, 'Mistake')).toMatchObject([
    {},
    { deleted: true, note: 'Mistake' },
    { deleted: true, note: 'Mistake' },
    {},
  ]);
  // The way out has lost its partner: it is deleted, gets a line of its own and needs a reason.
  // The ShiftEnd is wrong because the new meal has no end.
  const meal = changeClockType(stored, 2, 'MealBreakBegin');
  expect(lines(meal)).toBe('ShiftBegin 9, (TransitionOut 12), MealBreakBegin 12, ShiftEnd 17');
  expect(findProblems(meal)).toEqual([[], ['note'], [], ['clockType']]);
  // A shift may begin after a way out, so that one stays as it is and now shows as a line.
  const back = changeClockType(stored, 2, 'ShiftBegin');
  expect(lines(back)).toBe('ShiftBegin 9, TransitionOut 12, ShiftBegin 12, ShiftEnd 17');
  expect(findProblems(back).flat()).toEqual([]);
  // Back to a transfer, but an hour later: no deleted line is left, and the two sides share the
  // one at 13 again.
  const later = changeClockType(changeClockTime(meal, 2, 13), 2, 'TransitionIn');
  expect(lines(later)).toBe('ShiftBegin 9, TransitionIn 13, ShiftEnd 17');
});

// Sides 20 s apart count as one moment: they share a line, and a new time goes to both. With 60 s
// between them each has its line, and the way out stays at 0 when the way in moves.
test.each([
  { secondsBetween: 20, shown: 1, moved: [600, 600] },
  { secondsBetween: 60, shown: 2, moved: [0, 600] },
])('with $secondsBetween s between its sides a transfer has $shown lines', ({ secondsBetween, ...then }) => {
  const sides = [
    { clockInRecordId: 'out', clockType: 'TransitionOut' as const, clockTime: 0 },
    { clockInRecordId: 'in', clockType: 'TransitionIn' as const, clockTime: secondsBetween * 1000 },
  ];
  // Index 1 is the way in, the side that is edited.
  const moved = changeClockTime(sides, 1, 600).map(({ clockTime }) => clockTime);
  expect({ shown: sides.filter((_row, index) => hasLine(sides, index)).length, moved }).toEqual(then);
});

// The schedule proposes, but what may follow decides: after the ShiftEnd only a new ShiftBegin can
// come, even with a transfer planned. A planned transfer brings both its sides. A deleted ShiftEnd
// no longer counts, so another one is offered.
test.each([
  { at: 2, expected: 'ShiftBegin 9, TransitionOut 12, TransitionIn 12, ShiftEnd 17', adds: 'ShiftBegin' },
  {
    at: 1,
    expected: 'ShiftBegin 9, TransitionOut 12, TransitionIn 12, ShiftEnd 17',
    adds: 'TransitionOut TransitionIn',
  },
  { at: 1, expected: 'ShiftBegin 9, ShiftEnd 17', adds: 'ShiftEnd' },
  { at: 1, expected: 'ShiftEnd 17', adds: 'MealBreakBegin' },
  { at: 0, expected: 'ShiftBegin 8, ShiftEnd 17', adds: 'ShiftBegin' },
  { at: 2, isDeleted: true, expected: 'ShiftBegin 9, ShiftEnd 17', adds: 'ShiftEnd' },
])('with $expected planned, what comes at place $at is $adds', ({ at, expected, adds, isDeleted }) => {
  const rows = day('ShiftBegin 9, ShiftEnd 17');
  const more = addClocks(isDeleted ? deleteClock(rows, 1) : rows, at, day(expected), {});
  // Cuts out just what was added. With two rows that become four at place 1, the slice runs from 1
  // to 3 and holds both sides of the transfer.
  expect(types(more.slice(at, more.length - rows.length + at))).toBe(adds);
});

test('a clock-in that is entered anew has the schedule of the deleted one, and not that of the next shift', () => {
  // Serves twice, as the stored clocks and as the schedule they are compared with.
  const planned = day('ShiftBegin 8, ShiftEnd 12, ShiftBegin 17, ShiftEnd 21');
  const [deleted, ...others] = deleteClock(planned, 0);
  const rows = [deleted as ClockRow, ...newDay('ShiftBegin 9'), ...others];
  // The deleted clock and its replacement both get 8. If the deleted one used up its planned
  // clock, the new one would move on to the ShiftBegin at 17.
  const schedule = rows.map((row) => pairedExpectedClock(row, rows, planned)?.clockTime);
  expect(schedule).toEqual([8, 8, 12, 17, 21]);
});

/**
 * Clocks that the server doesn't know yet. Their ids are random, so two calls with the same text
 * give rows that can be matched only by what they say.
 */
const newDay = (text: string) => day(text).map((row) => ({ ...row, clockInRecordId: newClockId() }));

// The clocks were sent and stored, but no answer came, so the page still holds them under
// generated ids. Sending them again would double the day; only what was edited since may go out,
// under the stored ids.
test.each([
  { since: 'nothing', change: (rows: ClockRow[]) => rows, sends: [] },
  {
    since: 'the clock-out',
    change: (rows: ClockRow[]) => changeClockTime(rows, 1, 18),
    sends: ['stored-1 ShiftEnd 18'],
  },
  {
    since: 'the number of clocks',
    change: (rows: ClockRow[]) => [...rows, ...newDay('ShiftBegin 19')],
    sends: ['new ShiftBegin 19'],
  },
  {
    since: 'the clock-out, by another one,',
    // The server did store the first ShiftEnd, so its deletion has to be sent along with the new
    // one.
    change: (rows: ClockRow[]) => [...deleteClock(rows, 1), ...newDay('ShiftEnd 18')],
    sends: ['new ShiftEnd 18', 'stored-1 ShiftEnd 17 deleted'],
  },
  {
    since: 'nothing but that it was entered anew',
    // Other ids than those sent, but the same types and times: still nothing to send.
    change: () => newDay('ShiftBegin 9, ShiftEnd 17'),
    sends: [],
  },
])('of clocks that arrived without an answer, of which $since has changed, $sends go out', (given) => {
  const sent = newDay('ShiftBegin 9, ShiftEnd 17');
  // The day was empty before the sending, hence no initial rows.
  const edited = { initialRows: [], rows: given.change(sent) };
  const changed = findChangedClocks(recognizeClocks(edited, sent, day('ShiftBegin 9, ShiftEnd 17')));
  // Random ids can't be written into an expectation, so they all become "new".
  const describe = ({ clockInRecordId: id, clockType, clockTime, deleted }: ClockRow) =>
    [id.startsWith('stored') ? id : 'new', clockType, clockTime, deleted && 'deleted']
      .filter(Boolean)
      .join(' ');
  expect(changed.map(describe)).toEqual(given.sends);
});

test('a clock that the server has deleted, though nobody heard of it, is not deleted again', () => {
  const initialRows = day('ShiftBegin 9, ShiftBegin 9, ShiftEnd 17');
  const rows = deleteClock(initialRows, 1);
  // What the server has after the deletion: `stored-0` and `stored-2`. The deleted row has to
  // leave both lists, or it would count as a change again.
  const left = initialRows.filter((_row, index) => index !== 1);
  expect(recognizeClocks({ initialRows, rows }, [rows[1] as ClockRow], left)).toEqual({
    initialRows: left,
    rows: left,
  });
});

// The others have moved the first clock to 8, removed the second and added a ShiftEnd at 17.
// Untouched rows follow them, while an own new clock or an own time stays and remains to be sent.
test.each([
  { edit: (rows: ClockRow[]) => rows, shown: 'ShiftBegin 8, ShiftEnd 17', sends: 0 },
  {
    edit: (rows: ClockRow[]) => [...rows, ...newDay('ShiftEnd 16')],
    shown: 'ShiftBegin 8, ShiftEnd 16, ShiftEnd 17',
    sends: 1,
  },
  { edit: (rows: ClockRow[]) => changeClockTime(rows, 0, 7), shown: 'ShiftBegin 7, ShiftEnd 17', sends: 1 },
])('a day that others have changed meanwhile shows as $shown', ({ edit, shown, sends }) => {
  // The second id is renamed because `day` would call it `stored-1`, like the ShiftEnd of the
  // others, and the two would pass for one clock.
  const initialRows = day('ShiftBegin 9, MealBreakBegin 12').map((row, index) => ({
    ...row,
    clockInRecordId: ['stored-0', 'gone'][index] as string,
  }));
  const met = meetOthersChanges({ initialRows, rows: edit(initialRows) }, day('ShiftBegin 8, ShiftEnd 17'));
  expect(lines(met.rows)).toBe(shown);
  expect(findChangedClocks(met)).toHaveLength(sends);
  // `toBe` asks for the very same object: meeting the same day a second time must change nothing.
  expect(meetOthersChanges(met, day('ShiftBegin 8, ShiftEnd 17'))).toBe(met);
});

// The meal was deleted and the end moved to 15, which the server did; then the rows were set back
// to what was seen. The deleted clocks can't be revived under their old ids, so they go out as new
// ones, and the end goes back to 17 under its own id.
test('whoever takes back a change that the server has made all the same gets the day that they see', () => {
  const seen = day('ShiftBegin 9, MealBreakBegin 12, MealBreakEnd 13, ShiftEnd 17');
  const [begin, out, back, end] = seen as [ClockRow, ClockRow, ClockRow, ClockRow];
  const sent = [
    { ...out, deleted: true },
    { ...back, deleted: true },
    { ...end, clockTime: 15 },
  ];
  // The day as the server has it now, without the meal.
  const stored = [begin, { ...end, clockTime: 15 }];
  const changed = findChangedClocks(recognizeClocks({ initialRows: seen, rows: seen }, sent, stored));
  expect(changed).toMatchObject([
    { clockType: 'MealBreakBegin', clockInRecordId: expect.stringMatching('generated') },
    { clockType: 'MealBreakEnd', clockInRecordId: expect.stringMatching('generated') },
    end,
  ]);
});

// On this day the hour from 1 to 2 comes first at -04:00 and again at -05:00. Minute 90 is 01:30
// in both. A clock without a time gets the first; one that has a time keeps its offset, even if
// that time, like 02:00, lies outside the doubled hour.
test.each([
  { entered: 90, at: undefined, becomes: '01:30-04:00' },
  { entered: 90, at: '2026-11-01T01:30-05:00', becomes: '01:30-05:00' },
  { entered: 110, at: '2026-11-01T01:10-05:00', becomes: '01:50-05:00' },
  { entered: 110, at: '2026-11-01T01:10-04:00', becomes: '01:50-04:00' },
  { entered: 90, at: '2026-11-01T02:00-05:00', becomes: '01:30-05:00' },
])('in the hour that comes twice, minute $entered entered at $at is $becomes', ({ entered, at, becomes }) => {
  // Once with a zone on the row and once with that of the calendar; both must give the same.
  const zones = ['America/New_York', undefined];
  for (const clockInTimezone of zones) {
    const row = { clockInRecordId: '', clockInTimezone, clockTime: at ? Date.parse(at) : undefined };
    // Day 305 of 2026 is 1 November, the day on which the clocks go back.
    const time = findClockTime(entered, row, dateOfDay(2026, 305));
    expect(moment(time).format('HH:mmZ')).toBe(becomes);
  }
});

const shift = (more: Partial<Shift>) =>
  ({
    businessId: 'pier',
    role: 'Baker',
    startDate: '2026-03-02T09:00-05:00',
    endDate: '2026-03-02T17:00-05:00',
    ...more,
  }) as Shift;

/**
 * `offset` counts minutes from the start of the shift: with a start at 9, an offset of 60 means
 * 10:00 and 240 means 13:00.
 */
const segment = (businessId: string, offset: number) => ({
  businessId,
  offset,
  workerRoleInstanceId: `${businessId}-role`,
});

const segments = [segment('pier', 0), segment('cafe', 60), segment('bar', 240)];
/**
 * Minutes of the day: 12:00 to 12:30.
 */
const breaks = [{ type: 'Meal' as const, startMin: 720, endMin: 750 }];

// A shift without a start calls for no clocks. Where `startMin` is 900 but the shift starts at
// 9:00, which is 540, the breaks are 360 minutes off as well, and 1080 becomes 720, or 12:00. In
// the last case the meal falls between 10 and 13 and so belongs to the cafe.
test.each([
  { shifts: [shift({ startDate: undefined })], clocks: [] },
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
    // Counted on clocks that are six hours ahead.
    shifts: [shift({ startMin: 900, breaks: [{ type: 'Meal', startMin: 1080, endMin: 1110 }] })],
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
  // The lookups answer at once: no location is found, and a role is named after its id, which lets
  // the expected lines show whose role was taken.
  const expected = await expectedDayClocks(shifts, {
    findLocation: async () => undefined,
    findRole: async (_place, id = '') => ({ workerRoleInstanceId: id, workerRole: id }),
  });
  // New York is five hours behind UTC on this day. Minutes are dropped, so a break that ends at
  // 12:30 shows as 12.
  const hour = ({ clockTime = 0 }: ClockRow) => new Date(clockTime).getUTCHours() - 5;
  expect(
    expected.map((row) => [hour(row), row.clockType, row.clockInLocation, row.workerRole].join(' ')),
  ).toEqual(clocks);
});

test('corrected clocks stay those of their worker, also where the day names none', () => {
  const clockIns = [{ in: {}, out: { workerId: 'worker-2' } }];
  // The clock-in names nobody, so the worker of the clock-out is taken.
  expect(findWorkerId({ clockIns })).toBe('worker-2');
  // What the day itself says goes before its clocks.
  expect(findWorkerId({ clockIns, workerEngagementApi: { workerId: 'worker-5' } })).toBe('worker-5');
});
