/*
 * Drives the mobile time clock in a browser page and checks which punches reach the API's records,
 * and for which shift, place and role. openClock sets one worker's shifts and rules, reloads the
 * page and installs a fake clock. The tests then move that clock, open the confirmation through
 * the page's global function and tap through it. The array of records that openClock returns is
 * the one it puts into the API, so tests both read new punches from it and push their own. Moving
 * the system time fires no timers, so a jump alone doesn't wake the page.
 */
import { expect, test } from 'vitest';
import type { Condition } from '../dev/api/conditions';
import type { ClockRecord, Shift } from '../src/features/timekeeping/shared/clockRecords';
import { openPage } from './openPage';

/** A time of March 2026 in New York: "10T09:00". */
const at = (time: string) => new Date(`2026-03-${time}:00-04:00`);

/** "10T09:00 10T17:00 loc-pier/Baker" */
function readShift(text: string): Shift {
  // The whole text becomes the shiftId, so a test can recognise a shift by its text. The example
  // above starts at 13:00 UTC, at loc-pier, as Baker. A text without a valid start or end throws,
  // because toISOString refuses an invalid date.
  const [start = '', end = '', place = ''] = text.split(' ');
  const [businessId = '', role] = place.split('/');
  const dates = { startDate: at(start).toISOString(), endDate: at(end).toISOString() };
  return { shiftId: text, businessId, role, allowClockIn: true, startMin: 0, endMin: 0, ...dates };
}

/**
 * ShiftBegin and transfers have no entry here: they fall back to "Your shift has started".
 */
const DONE: Record<string, string> = {
  ShiftEnd: 'Your shift has ended',
  MealBreakBegin: 'Enjoy your meal break!',
  MealBreakEnd: 'Welcome back!',
};

interface Day {
  day: string;
  conditions: Condition[];
  /**
   * Written the way readShift takes them.
   */
  shifts: string[];
  /** Punches with what the server gets: "10T09:02 ShiftBegin → loc-pier/Baker". A transfer names what the worker chooses. */
  steps: string[];
}

// In the last row, the clock-out at 01:35 comes more than three hours after the shift's end at
// 22:00, and must still name loc-sunset/Counter, not the place of the morning shift.
test.each<Day>([
  {
    day: 'a transfer there and back, with every answer lost',
    conditions: ['lost@v3/clockin/records'],
    shifts: ['10T09:00 10T17:00 loc-pier/Baker'],
    steps: [
      '10T09:02 ShiftBegin → loc-pier/Baker',
      '10T11:00 Sunset Avenue/Counter → loc-pier/Baker, loc-sunset/Counter',
      '10T12:00 MealBreakBegin → loc-sunset/Counter',
      '10T12:30 MealBreakEnd → loc-sunset/Counter',
      '10T14:00 Pier Street (Home)/Baker → loc-sunset/Counter, loc-pier/Baker',
      '10T17:03 ShiftEnd → loc-pier/Baker',
    ],
  },
  {
    day: 'two shifts, and a night shift that goes on after closing time',
    conditions: [],
    shifts: [
      '11T08:00 11T16:00 loc-pier/Baker',
      '10T21:00 11T06:00 loc-pier/Baker',
      '10T13:00 10T17:00 loc-sunset/Counter',
      '10T09:00 10T12:00 loc-pier/ShiftLead',
    ],
    steps: [
      '10T08:55 ShiftBegin → loc-pier/ShiftLead',
      '10T12:05 ShiftEnd → loc-pier/ShiftLead',
      '10T12:58 ShiftBegin → loc-sunset/Counter',
      '10T17:05 ShiftEnd → loc-sunset/Counter',
      '10T20:55 ShiftBegin → loc-pier/Baker',
      '11T06:02 ShiftEnd → loc-pier/Baker',
    ],
  },
  {
    day: 'a clock-out long after closing time, with another shift elsewhere in the morning',
    conditions: [],
    shifts: ['10T14:00 10T22:00 loc-sunset/Counter', '11T08:00 11T16:00 loc-pier/Baker'],
    steps: ['10T13:58 ShiftBegin → loc-sunset/Counter', '11T01:35 ShiftEnd → loc-sunset/Counter'],
  },
])('punches name where and as what somebody works: $day', async ({ conditions, shifts, steps }) => {
  const { page, records, tap } = await openClock(shifts, conditions);
  for (const step of steps) {
    // Punches of earlier steps stay in the array, so what lies past this count belongs to this
    // step. A transfer adds two, the old place before the new one; a punch stored twice would
    // lengthen the list and fail the comparison.
    const known = records.length;
    const [action = '', places] = step.slice('10T09:00 '.length).split(' → ');
    // Only a transfer has a slash before the arrow: "Sunset Avenue/Counter" gives a location and a
    // role, while "MealBreakBegin" leaves the role undefined. The role therefore decides below how
    // the confirmation is opened and whether a place is chosen.
    const [location = '', role] = action.split('/');
    await page.clock.setSystemTime(at(step.slice(0, '10T09:00'.length)));
    const args = role ? 'null, "/transfer"' : `"${action}", null`;
    await page.evaluate(`mobileClockInConfirmationRender(${args})`);
    if (role) {
      await page.getByRole('button', { name: /Avenue|Street/ }).tap();
      await tap(location);
      await tap('Select work role');
      await tap(role);
    }
    await tap('Confirm');
    // Waiting for the message comes first, since the records are read just once after it.
    await page.getByText(DONE[action] ?? 'Your shift has started').waitFor();
    const punched = records.slice(known).map((punch) => `${punch.clockInLocation}/${punch.workerRole}`);
    expect(punched.join(', ')).toBe(places);
  }
});

/** Luis's time clock, before the first of some shifts. */
async function openClock(shifts: string[], conditions: Condition[] = []) {
  const { page, api } = await openPage('mobile_clocking_widget.html?session=luis');
  for (const config of Object.values(api.records.taConfigs)) {
    // With these questions off, Confirm leads straight to the answer. A test that needs one of
    // them has to turn it on again and reload.
    Object.assign(config, {
      clopeningConsentEnabled: false,
      promptEmployeeTips: false,
      enableMissMealWaiver: false,
      enforceClockInsideGeofenceRadius: false,
      timeClockMissedClockOutCondition: 'ClosingTime',
      missedClockoutThresholdMins: 30,
    });
  }
  api.records.questionnaires.length = 0;
  const records: ClockRecord[] = [];
  // Shares the array instead of copying it, which lets callers see punches as they are stored.
  api.records.workDays['worker-2'] = { records, shifts: shifts.map(readShift) };
  api.conditions = conditions;
  // The page may have read the records before they were changed here.
  await page.reload();
  const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap();
  await page.clock.install({ time: at('10T08:00') });
  return { page, api, records, tap };
}

const TWO_DAYS = ['10T09:00 10T17:00 loc-pier/Baker', '11T09:10 11T17:00 loc-pier/Baker'];
/**
 * The base of a punch that a test puts into the records itself, adding its time and id.
 */
const CAME = {
  clockType: 'ShiftBegin',
  clockInLocation: 'loc-pier',
  workerRole: 'Baker',
  workerId: '',
} as const;

test.each([true, false])(
  'a clock-in that was left open overnight is for the shift of today (seen anew: %s)',
  async (isSeen) => {
    const { page, records, tap } = await openClock(TWO_DAYS);
    await page.clock.setSystemTime(at('10T08:58'));
    await page.evaluate('mobileClockInConfirmationRender("ShiftBegin", null)');
    await page.getByRole('button', { name: 'Confirm' }).waitFor();
    // The property has to be configurable, or defining it a second time with the other value would
    // throw.
    const show = (isHidden: boolean) =>
      page.evaluate((hidden) => {
        Object.defineProperty(document, 'hidden', { configurable: true, value: hidden });
        document.dispatchEvent(new Event('visibilitychange'));
      }, isHidden);
    if (isSeen) await show(true);
    await page.clock.setSystemTime(at('11T08:58'));
    // A page that is shown again must already offer the 9:10 shift. One that stayed open finds out
    // at the first Confirm, which must only announce the change; the second Confirm punches.
    if (isSeen) await show(false);
    else await tap('Confirm');
    await page.getByText(isSeen ? '9:10 AM' : 'The shift details have changed').waitFor();
    await tap('Confirm');
    await page.getByText('Your shift has started').waitFor();
    // An array here must match in length too, so this also proves that nothing was stored for the
    // first day.
    expect(records).toMatchObject([{ workerShiftId: TWO_DAYS[1] }]);
  },
);

test.each([
  {
    clockType: 'ShiftEnd',
    came: '10T09:00',
    at: '10T17:00',
    confirmed: '11T08:55',
    answer: 'Clocked in at 9:00 AM',
  },
  {
    clockType: 'ShiftBegin',
    came: '10T08:59',
    at: '10T08:58',
    confirmed: '10T09:00',
    answer: 'Your shift has started',
  },
])('what was true when a $clockType was opened at $at is asked for anew at $confirmed', async (row) => {
  const { page, records, tap } = await openClock(TWO_DAYS);
  const come = () =>
    records.push({ ...CAME, clockTime: at(row.came).toISOString(), clockInRecordId: 'terminal' });
  // A clock-out needs the punch before the dialog opens. For the clock-in it arrives afterwards,
  // dated 08:59, between the opening at 08:58 and the Confirm at 09:00, so the dialog was opened
  // without it.
  if (row.clockType === 'ShiftEnd') come();
  await page.clock.setSystemTime(at(row.at));
  await page.evaluate(`mobileClockInConfirmationRender("${row.clockType}", null)`);
  await page.getByRole('button', { name: 'Confirm' }).waitFor();
  if (row.clockType === 'ShiftBegin') come();
  await page.clock.setSystemTime(at(row.confirmed));
  await tap('Confirm');
  await page.getByText(row.answer).waitFor();
  // The one record is the pushed one: Confirm must add neither a late clock-out nor a second
  // clock-in.
  expect(records).toHaveLength(1);
});

test('whoever pockets their phone before they have entered their tips consents to the time that this has taken', async () => {
  const { page, api, records, tap } = await openClock(TWO_DAYS);
  for (const role of api.records.workRoles) role.allowTips = true;
  const rules = {
    scheduleChangeConsentOption: 'Any',
    minThresholdAddShiftMins: 15,
    promptEmployeeTips: true,
  };
  // Overrides the tips setting that openClock has just turned off, hence the second reload below.
  Object.assign(api.records.taConfigs['loc-pier'] ?? {}, rules);
  records.push({ ...CAME, clockTime: at('10T09:00').toISOString(), clockInRecordId: 'came' });
  await page.reload();
  await page.clock.setSystemTime(at('10T17:00'));
  await page.evaluate('mobileClockInConfirmationRender("ShiftEnd", null)');
  await tap('Confirm');
  await page.getByRole('textbox').fill('10');
  // The clock-out was confirmed at 17:00, just as the shift ends, but is submitted 40 minutes
  // later. That exceeds the threshold of 15, so a reason is asked for.
  await page.clock.setSystemTime(at('10T17:40'));
  await tap('Submit');
  await page.getByText('Personal reason').tap();
  await tap('Submit');
  await page.getByText('Your shift has ended').waitFor();
  expect(records.at(-1)).toMatchObject({ clockType: 'ShiftEnd', cashTipAmount: 10 });
  await expect
    .poll(() => api.requests.findLast(({ path }) => path === 'ta/timesheets/assessViolations')?.body)
    .toMatchObject({ records: [{ type: 'ClockAdd' }] });
});
