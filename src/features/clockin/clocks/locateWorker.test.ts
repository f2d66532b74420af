/*
 * Describes days in short text and checks where `locateWorker` finds the worker at one moment of
 * each. `readDay` turns the shifts, punches and rules of a row into the input, and the moment goes
 * in as an argument, so the clock isn't faked here. One body checks all rows: the place and role,
 * the shift that is still open, the punches that are possible and, where a row gives them, the
 * start and end.
 */
import { expect, test } from 'vitest';
import { at, type DayInShort, readDay, readShift } from '../../../../dev/features/clockin/readDay';
import { setBusinessCalendar } from '../../../core/dates/moment';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { locateWorker } from './locateWorker';

setBusinessCalendar('America/New_York', 0);

/**
 * Gives a shift its dates as milliseconds in text, such as "1000" for one second after the epoch,
 * where `readShift` has dates that `Date.parse` can read. The row that uses it names no start, so
 * it checks which shift comes next, but not its time.
 */
function sendAsText(text: string): Shift {
  const { startDate = '', endDate = '', ...shift } = readShift(text);
  return { ...shift, startDate: `${Date.parse(`${startDate}`)}`, endDate: `${Date.parse(`${endDate}`)}` };
}

/**
 * A shift is a chain of times with a place and role between each two. A time without a day is on
 * the 10th, as the rows show: 09T is the day before and 11T the day after.
 */
const DAY = '09:00 pier/Baker 17:00';
const MORNING = '09:00 pier/Baker 12:00';
/**
 * It has the role of the morning but another place, so `is` alone tells which of the two was
 * found.
 */
const AFTERNOON = '13:00 sunset/Baker 17:00';
const NIGHT = '21:00 pier/Baker 11T06:00';
/**
 * `DAY`, `NIGHT` and this one share place and role. Rows that combine them need `start` to tell
 * them apart: "next pier/Baker" could be tonight at 21:00 or tomorrow at 08:00.
 */
const TOMORROW = '11T08:00 pier/Baker 11T16:00';
/**
 * Both parts are at one place, so somebody in either role is on one shift from 09:00 to 17:00.
 * Only after a clock-out at 13:00 is the rest offered by itself, from 13:00 to 17:00.
 */
const TWO_ROLES = '09:00 pier/Baker 13:00 pier/Counter 17:00';
/**
 * Here the places differ, and each part has a start of its own. A transfer to the sunset at 11:00
 * already belongs to the part from 13:00, while one to an unplanned role at the pier at 11:30
 * stays with the part from 09:00.
 */
const SPLIT = '09:00 pier/Baker 13:00 sunset/Counter 17:00';

/**
 * Makes `shifts` optional, since many rows are about the same single shift, `DAY`.
 */
interface Day extends Omit<DayInShort, 'shifts'> {
  day: string;
  shifts?: DayInShort['shifts'];
  now: string;
  /** On the clock at a place, or about to clock in there. */
  is: `${'at' | 'next'} ${string}`;
  /**
   * Leaving it out means two things: for "at" that the shift must be unplanned and have no start,
   * for "next" that the start isn't checked.
   */
  start?: string;
  /**
   * Checked only where it is given, mostly to show whether the parts of a shift were joined.
   */
  end?: string;
  /** Where somebody can still clock out, although they are offered to clock in. */
  open?: string;
}

// Without a longest time, a run may last a day from its last punch: after a punch at 09:00
// somebody is on the clock at 08:59 the next day, but not at 09:01. With 480 minutes, a punch at
// 00:30 is over at 08:30, so at 08:55 the next shift is offered. Closing time counts from the
// latest of closing, last punch and planned end, so a break that ended at 22:35 keeps somebody on
// the clock at 23:00. A threshold of 0 turns closing time off.
test.each<Day>([
  { day: 'before the shift', punches: [], now: '08:55', is: 'next pier/Baker', start: '09:00' },
  {
    day: 'a transfer',
    punches: ['in 09:00', 'transfer 13:00 sunset/Counter', 'MealBreakBegin 13:30', 'MealBreakEnd 14:00'],
    now: '14:00',
    is: 'at sunset/Counter',
    start: '09:00',
  },
  {
    day: 'a transfer there and back',
    punches: ['in 09:00', 'transfer 11:00 sunset/Counter', 'transfer 13:00 pier/Baker'],
    now: '14:00',
    is: 'at pier/Baker',
    start: '09:00',
  },
  {
    day: 'a transfer at a terminal, which names no role for a break',
    punches: [
      'in 09:00',
      'TransitionOut 13:00',
      'TransitionIn 13:00 sunset/Counter',
      'RestBreakBegin 14:00 sunset/',
      'RestBreakEnd 14:10',
    ],
    now: '14:30',
    is: 'at sunset/Counter',
    start: '09:00',
  },
  {
    day: 'a transfer at a terminal in a split shift',
    shifts: [SPLIT],
    punches: ['in 09:00', 'TransitionOut 13:00', 'TransitionIn 13:00 sunset/Counter'],
    now: '14:00',
    is: 'at sunset/Counter',
    start: '13:00',
  },
  {
    day: 'a split shift, with the way to its second part two hours early',
    shifts: [SPLIT],
    punches: ['in 09:00', 'transfer 11:00 sunset/Counter'],
    now: '14:00',
    is: 'at sunset/Counter',
    start: '13:00',
  },
  {
    day: 'a split shift, with the way back to its first place',
    shifts: [SPLIT],
    punches: ['in 09:00', 'transfer 13:00 sunset/Counter', 'transfer 15:00 pier/Baker'],
    now: '16:00',
    is: 'at pier/Baker',
    start: '13:00',
  },
  {
    day: 'a split shift, in a role that nobody planned',
    shifts: [SPLIT],
    punches: ['in 09:00', 'transfer 11:30 pier/Lead'],
    now: '12:00',
    is: 'at pier/Lead',
    start: '09:00',
  },
  {
    day: 'the end of the first part of a split shift',
    shifts: [SPLIT],
    punches: ['in 09:00'],
    now: '13:05',
    is: 'at pier/Baker',
    start: '09:00',
  },
  {
    day: 'the second part of a split shift',
    shifts: [SPLIT],
    punches: ['in 09:00', 'out 12:40'],
    now: '12:58',
    is: 'next sunset/Counter',
    start: '13:00',
  },
  {
    day: 'a split shift, on the way that a terminal knows of',
    shifts: [SPLIT],
    punches: ['in 09:00', 'TransitionOut 12:45'],
    now: '12:58',
    is: 'next sunset/Counter',
    start: '13:00',
  },
  {
    day: 'a split shift whose first part was missed',
    shifts: [SPLIT],
    punches: [],
    now: '13:10',
    is: 'next sunset/Counter',
    start: '13:00',
  },
  {
    day: 'a shift with two roles at one place',
    shifts: [TWO_ROLES],
    punches: ['in 09:00'],
    now: '09:01',
    is: 'at pier/Baker',
    start: '09:00',
    end: '17:00',
  },
  {
    day: 'a shift with two roles at one place, after the way to the second',
    shifts: [TWO_ROLES],
    punches: ['in 09:00', 'transfer 13:00 pier/Counter'],
    now: '14:00',
    is: 'at pier/Counter',
    start: '09:00',
    end: '17:00',
  },
  {
    day: 'the second role at one place, after clocking out of the first',
    shifts: [TWO_ROLES],
    punches: ['in 09:00', 'out 13:00'],
    now: '13:01',
    is: 'next pier/Counter',
    start: '13:00',
    end: '17:00',
  },
  {
    day: 'two roles at one place until after closing time',
    shifts: ['15:00 pier/Baker 19:00 pier/Counter 23:00', TOMORROW],
    punches: ['in 15:00'],
    now: '22:45',
    is: 'at pier/Baker',
    start: '15:00',
    end: '23:00',
  },
  {
    day: 'another role in the last hour of the first of two shifts',
    shifts: [MORNING, '12:30 pier/Baker 17:00'],
    punches: ['in 09:00', 'transfer 11:40 pier/Lead'],
    now: '11:50',
    is: 'at pier/Lead',
    start: '09:00',
    end: '12:00',
  },
  {
    day: 'another role in the last hour of the first of two shifts, at a terminal',
    shifts: [MORNING, '12:30 pier/Baker 17:00'],
    punches: ['in 09:00', 'TransitionOut 11:40', 'TransitionIn 11:40 pier/Lead'],
    now: '11:50',
    is: 'at pier/Lead',
    start: '09:00',
    end: '12:00',
  },
  {
    day: 'another role after the first of two shifts, when the second has begun',
    shifts: [MORNING, '12:00 pier/Baker 17:00'],
    punches: ['in 09:00', 'transfer 12:05 pier/Lead'],
    now: '12:10',
    is: 'at pier/Lead',
    start: '12:00',
  },
  {
    day: 'the way to the second of two shifts in the last hour of the first',
    shifts: [MORNING, '12:30 sunset/Counter 17:00'],
    punches: ['in 09:00', 'transfer 11:40 sunset/Counter'],
    now: '11:50',
    is: 'at sunset/Counter',
    start: '12:30',
  },
  {
    day: 'two hours early for a shift, at a terminal',
    shifts: ['18:00 pier/Baker 11T02:00', TOMORROW],
    punches: ['in 16:00'],
    now: '23:00',
    is: 'at pier/Baker',
    start: '18:00',
  },
  {
    day: 'a missed shift, just before the next one',
    shifts: [MORNING, '12:00 sunset/Counter 17:00'],
    punches: [],
    now: '11:53',
    is: 'next sunset/Counter',
    start: '12:00',
  },
  {
    day: 'another role in the last minutes before a shift, for which somebody has left the one before',
    shifts: [MORNING, '12:00 sunset/Counter 17:00'],
    punches: ['in 09:00', 'out 11:52', 'in 11:53 sunset/Counter 12:00', 'transfer 11:58 sunset/Lead'],
    now: '12:10',
    is: 'at sunset/Lead',
    start: '12:00',
  },
  {
    day: 'the first part of a shift whose last one is at the same place, after an errand',
    shifts: ['09:00 pier/Baker 15:00 sunset/Counter 16:00 pier/Baker 18:00'],
    punches: ['in 09:00', 'out 13:00', 'in 13:10'],
    now: '13:10',
    is: 'at pier/Baker',
    start: '09:00',
  },
  {
    day: 'the first of two shifts, left late',
    shifts: [AFTERNOON, MORNING],
    punches: ['in 09:00'],
    now: '13:05',
    is: 'at pier/Baker',
    start: '09:00',
  },
  {
    day: 'before the first of two shifts, where the server sends milliseconds as text',
    shifts: [sendAsText(MORNING), sendAsText(AFTERNOON)],
    punches: [],
    now: '08:55',
    is: 'next pier/Baker',
  },
  {
    day: 'the second of two shifts',
    shifts: [AFTERNOON, MORNING],
    punches: ['in 09:00', 'out 12:05'],
    now: '12:58',
    is: 'next sunset/Baker',
    start: '13:00',
  },
  {
    day: 'two shifts at one place without a pause',
    shifts: [MORNING, '12:00 pier/Baker 17:00'],
    punches: ['in 09:00', 'out 11:50', 'in 11:58'],
    now: '12:05',
    is: 'at pier/Baker',
    start: '12:00',
  },
  {
    day: 'an errand during the first of two shifts',
    shifts: [DAY, '19:00 sunset/Counter 22:00'],
    punches: ['in 09:00', 'out 12:00'],
    now: '13:00',
    is: 'next pier/Baker',
    start: '09:00',
  },
  {
    day: 'an unplanned morning, left late',
    shifts: [AFTERNOON],
    punches: ['in 09:00'],
    now: '13:05',
    is: 'at pier/Baker',
  },
  {
    day: 'a shift after an unplanned morning',
    shifts: [AFTERNOON],
    punches: ['in 09:00', 'out 12:05'],
    now: '12:58',
    is: 'next sunset/Baker',
    start: '13:00',
  },
  {
    day: 'two hours early for a shift, which the punch names',
    shifts: [AFTERNOON],
    punches: ['in 11:00 sunset/Baker 13:00'],
    now: '11:30',
    is: 'at sunset/Baker',
    start: '13:00',
  },
  {
    day: 'tonight, with another shift tomorrow morning',
    shifts: [TOMORROW, NIGHT],
    punches: [],
    now: '20:55',
    is: 'next pier/Baker',
    start: '21:00',
  },
  {
    day: 'a night shift that goes on after closing time',
    shifts: [NIGHT],
    punches: ['in 20:55'],
    now: '11T06:10',
    is: 'at pier/Baker',
    start: '21:00',
  },
  {
    day: 'an unplanned clock-in after closing time',
    shifts: [TOMORROW],
    punches: ['in 22:10'],
    now: '11T05:55',
    is: 'at pier/Baker',
  },
  {
    day: 'a clock-out that was forgotten until closing time',
    shifts: [DAY, TOMORROW],
    punches: ['in 09:00'],
    now: '22:31',
    is: 'next pier/Baker',
    start: '11T08:00',
    open: 'pier/Baker',
  },
  {
    day: 'closing time in the middle of a break at another place',
    shifts: [DAY, TOMORROW],
    punches: ['in 09:00', 'transfer 13:00 sunset/Counter', 'MealBreakBegin 21:00'],
    now: '22:31',
    is: 'next pier/Baker',
    open: 'sunset/Counter',
  },
  {
    day: 'closing time where nobody has said how long after it people may stay',
    punches: ['in 09:00'],
    now: '22:02',
    is: 'at pier/Baker',
    start: '09:00',
    rules: { missedClockoutThresholdMins: 0 },
  },
  {
    day: 'closing time where it doesn’t count',
    punches: ['in 09:00'],
    now: '22:31',
    is: 'at pier/Baker',
    start: '09:00',
    rules: { timeClockMissedClockOutCondition: 'MaxWorkDurationOnly' },
  },
  {
    day: 'a late break',
    punches: ['in 14:00', 'RestBreakBegin 22:25', 'RestBreakEnd 22:35'],
    now: '23:00',
    is: 'at pier/Baker',
    start: '09:00',
  },
  {
    day: 'the morning after a late break and a forgotten clock-out',
    punches: ['in 09T14:00', 'RestBreakBegin 09T22:15', 'RestBreakEnd 09T22:25'],
    now: '08:55',
    is: 'next pier/Baker',
    start: '09:00',
    open: 'pier/Baker',
  },
  {
    day: 'longer than anybody may work',
    punches: ['in 00:30'],
    now: '08:55',
    is: 'next pier/Baker',
    start: '09:00',
    rules: { maxWorkDurationMinutes: 480 },
  },
  {
    day: 'almost a day where nobody has set a longest time',
    punches: ['in 09:00'],
    now: '11T08:59',
    is: 'at pier/Baker',
    start: '09:00',
    rules: { maxWorkDurationMinutes: 0, missedClockoutThresholdMins: undefined },
  },
  {
    day: 'more than a day where nobody has set a longest time',
    punches: ['in 09:00'],
    now: '11T09:01',
    is: 'next pier/Baker',
    rules: { maxWorkDurationMinutes: undefined, missedClockoutThresholdMins: undefined },
  },
  {
    day: 'closing time where nobody has set a longest time',
    punches: ['in 09:00'],
    now: '22:31',
    is: 'next pier/Baker',
    open: 'pier/Baker',
    rules: { maxWorkDurationMinutes: undefined },
  },
])('$day', ({ shifts = [DAY], now, is, start, end, open, ...day }) => {
  // What is left in `day` are the title, the punches and the rules.
  const found = locateWorker(readDay({ shifts, ...day }), Date.parse(at(now)));
  const { startDate, endDate } = found.shift;
  const describe = (shift: Partial<Shift> | null) => shift && `${shift.businessId}/${shift.role}`;
  expect(`${found.isOnClock ? 'at' : 'next'} ${describe(found.shift)}`).toBe(is);
  // Closing time and the longest time differ here. After closing, `shift` moves on to the next one
  // while the old one stays open, which a row says with `open`. After the longest time nothing is
  // open, so a row without `open` expects null unless the worker is on the clock.
  expect(describe(found.openShift)).toBe(open ?? (found.isOnClock ? describe(found.shift) : null));
  // What can follow depends on the last punch, and one row stops in the middle of a meal break,
  // hence the second question. No row stops in a rest break, whose end isn't asked about here.
  expect(found.canPunch('ShiftEnd') || found.canPunch('MealBreakEnd')).toBe(found.openShift !== null);
  // After closing time this holds together with the check above: the same worker can clock in to
  // the next shift and still clock out of the old one.
  expect(found.canPunch('ShiftBegin')).toBe(!found.isOnClock);
  // Compares points in time, not their notation. A missing date becomes 1970 and fails against the
  // expected one.
  if (end) expect(new Date(endDate ?? 0)).toEqual(new Date(at(end)));
  // An unplanned run must not borrow a planned shift: who came to the pier at 09:00 without one
  // has no start at 13:05, although the shift at the sunset began at 13:00.
  if (start) expect(new Date(startDate ?? 0)).toEqual(new Date(at(start)));
  else if (found.isOnClock) expect(startDate).toBeUndefined();
});
