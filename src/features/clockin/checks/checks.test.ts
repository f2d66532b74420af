/*
 * Pins down three checks that run when a worker punches: whether the schedule changes enough to
 * need consent, whether the rest since the last closing is too short, and whether a missed meal
 * may be waived. The checks read the current time themselves, so a test first sets the faked
 * clock, then builds punches around it and calls the check with plain config objects. No hooks,
 * store or server take part; the clopening check gets its rules through a stub.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setBusinessCalendar } from '../../../core/dates/moment';
import type { ClockRecord, ClockType, Shift } from '../../timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { findClopening } from './findClopening';
import { findScheduleChange } from './findScheduleChange';
import { isMealWaiverDue } from './isMealWaiverDue';

// The zone has to agree with the offset of -05:00 that `at` writes, which New York keeps until
// daylight saving time begins later that month.
setBusinessCalendar('America/New_York', 0);
// Only `Date` is faked. Timers stay real, so nothing that waits on them stalls in the async tests.
beforeEach(() => vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => vi.useRealTimers());

/** A time of March 2026 in New York: "03T09:00". */
const at = (time: string) => `2026-03-${time}-05:00`;
/**
 * Holds just the fields that the checks read, hence the cast. `more` is spread last, so it can
 * replace the location too.
 */
const punch = (clockType: ClockType, time: string, more: Partial<ClockRecord> = {}) =>
  ({ clockType, originalClockTime: at(time), clockInLocation: 'bar', ...more }) as ClockRecord;

/**
 * The clock-in follows the clock-out by one millisecond, so the two keep their order when compared
 * by time.
 */
const transfer = (time: string) => [punch('ShiftEnd', time), punch('ShiftBegin', `${time}:00.001`)];

const shift = { shiftId: 'day', startDate: at('03T09:00'), endDate: at('03T17:00') } as Shift;

// With a threshold of 15 a change counts from 16 full minutes: 08:44:00 is exactly 16 minutes
// early, 08:44:01 is one second less. Coming at 09:12 and leaving at 16:55 is 5 minutes short at
// the end, but 12 + 5 = 17 minutes short with NetDiff. A threshold of 0 makes any clock-in a
// change, yet switches the check off for a clock-out.
test.each<{ now: string; begin?: string; rules?: LocationTAConfig; change?: [string, boolean?] }>([
  { now: '03T08:44:01' },
  { now: '03T08:44:00', change: ['ClockAdd'] },
  { now: '03T09:20', change: ['ClockReduce'] },
  { now: '03T09:00', rules: { minThresholdAddShiftMins: 0 }, change: ['ClockAdd'] },
  { now: '03T12:00', rules: { scheduleChangeConsentOption: 'No' } },
  { now: '03T12:00', rules: { skipScheduleValidations: true } },
  { begin: '03T09:12', now: '03T16:55' },
  {
    begin: '03T09:12',
    now: '03T16:55',
    rules: { premiumDiffCalculation: 'NetDiff' },
    change: ['ClockReduce'],
  },
  {
    begin: '03T09:12',
    now: '03T16:40',
    rules: { scheduleChangeConsentOption: 'AddMove' },
    change: ['ClockReduce', false],
  },
  { begin: '03T09:00', now: '03T17:16', change: ['ClockAdd'] },
  { begin: '03T09:00', now: '03T19:00', rules: { minThresholdAddShiftMins: 0 } },
])('a shift from 9 to 5 that begins $begin and is punched $now with $rules changes: $change', (row) => {
  vi.setSystemTime(at(row.now));
  // A row with `begin` is a clock-out from work begun then; one without it is a clock-in with no
  // records.
  const records = row.begin ? [punch('ShiftBegin', row.begin, { workerShiftId: 'day' })] : [];
  const config = { minThresholdAddShiftMins: 15, ...row.rules };
  const clockType = row.begin ? 'ShiftEnd' : 'ShiftBegin';
  const change = findScheduleChange({ clockType, config, shift, records });
  const [type, showConfirmation = true] = row.change ?? [];
  // Spreading `change` fills in the fields that a row doesn't name, so only the type and the
  // confirmation are compared. A row without `change` expects undefined.
  expect(change).toEqual(type && { ...change, type, showConfirmation });
});

const clopening = (clopeningMinutes: number, more = {}): LocationTAConfig => ({
  clopeningConsentEnabled: true,
  clopeningRuleOptions: { clopeningMinutes, ...more },
});

// `minutes` is the rest that the rule asks for, not the rest taken. From 23:30 to 07:00 are 450
// minutes, which is within 600 and also within the 500 of the bar. From 20:59 they are 601, one
// too many. With BothLocation the rules of 500 and 600 differ, so none apply.
test.each<{ closing: [string, string]; rules?: Record<string, LocationTAConfig>; minutes?: number }>([
  { closing: ['02T15:00', '02T23:30'], minutes: 600 },
  { closing: ['02T12:00', '02T20:59'] },
  { closing: ['03T00:30', '03T04:00'] },
  {
    closing: ['02T15:00', '02T23:30'],
    rules: { home: clopening(600, { crossBorderClopeningOption: 'ClosingLocation' }), bar: clopening(500) },
    minutes: 500,
  },
  {
    closing: ['02T15:00', '02T23:30'],
    rules: { home: clopening(600, { crossBorderClopeningOption: 'BothLocation' }), bar: clopening(500) },
  },
])('after a shift of $closing, a clock-in at 7 cuts a rest of $minutes minutes short', async (row) => {
  vi.setSystemTime(at('03T07:00'));
  const rules: Record<string, LocationTAConfig> = { home: clopening(600), ...row.rules };
  const [begin, end] = row.closing;
  const found = await findClopening({
    records: [punch('ShiftBegin', begin), punch('ShiftEnd', end)],
    homeLocation: 'home',
    // A location that the table doesn't name gets an empty config, in which consent is not
    // enabled.
    loadConfig: async (id) => rules[id] ?? {},
  });
  expect(found?.clopeningMinutes).toBe(row.minutes);
});

// The transfer's clock-in at 00:30 is on the same day as the new one at 07:00. Only when the work
// is traced back to 18:00 does it count as another day.
test('a closing shift in which somebody moved on after midnight began on the day before', async () => {
  vi.setSystemTime(at('03T07:00'));
  const found = await findClopening({
    records: [punch('ShiftBegin', '02T18:00'), ...transfer('03T00:30'), punch('ShiftEnd', '03T01:00')],
    homeLocation: 'home',
    loadConfig: async () => clopening(600),
  });
  expect(found).toBeDefined();
});

// At 15:00 a shift from 09:00 has lasted 360 minutes, between the limits of 300 and 400. The short
// one lasts 120. In the last row both clock-ins are at 09:00, so the length still fits and the
// waived punch decides.
test.each<{ shift: string; records: ClockRecord[]; isDue: boolean }>([
  { shift: 'without a meal', records: [], isDue: true },
  { shift: 'with a meal', records: [punch('MealBreakEnd', '03T12:30')], isDue: false },
  { shift: 'with a transfer', records: transfer('03T13:00'), isDue: true },
  {
    shift: 'whose transfer asked for it',
    records: transfer('03T14:30').map((record) => ({ ...record, waiverType: 'NotWaived' as const })),
    isDue: false,
  },
  {
    shift: 'with a meal before a transfer',
    records: [punch('MealBreakEnd', '03T12:30'), ...transfer('03T13:00')],
    isDue: false,
  },
  { shift: 'that is short', records: [punch('ShiftBegin', '03T13:00')], isDue: false },
  {
    shift: 'after a waived meal',
    records: [punch('ShiftEnd', '03T11:00', { waiverType: 'Waived' }), punch('ShiftBegin', '03T09:00')],
    isDue: false,
  },
])('a worker may waive the meal of a shift $shift: $isDue', ({ records, isDue }) => {
  vi.setSystemTime(at('03T15:00'));
  const rules = { enableMissMealWaiver: true, includeMealBreakEnabled: true };
  const config = { ...rules, missMealThresholdMins: 300, missMealMaxWaiverMins: 400 };
  expect(isMealWaiverDue(config, {}, [punch('ShiftBegin', '03T09:00'), ...records])).toBe(isDue);
});
