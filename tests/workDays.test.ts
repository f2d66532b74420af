import { expect, test } from 'vitest';
import { buildPunch } from '../dev/features/clockin/workDays';
import type { Shift } from '../src/features/timekeeping/shared/clockRecords';
import { openPage } from './openPage';

/** A time of 2026 in New York: "03-10T09:00". */
const toDate = (time: string) => new Date(`2026-${time}:00-04:00`);

interface Day {
  day: string;
  /** "03-10T09:00 03-10T17:00 loc-pier/Baker" */
  shifts: string[];
  /** What the worker does, and what the server holds of it at the end. */
  steps: Record<string, string[]>;
}

const readShift = (text: string): Shift => {
  const [start = '', end = '', place = ''] = text.split(' ');
  const [businessId = '', role] = place.split('/');
  const dates = { startDate: toDate(start).toISOString(), endDate: toDate(end).toISOString() };
  return { shiftId: text, businessId, role, allowClockIn: true, startMin: 0, endMin: 0, ...dates };
};

const DONE = {
  ShiftBegin: 'Your shift has started',
  ShiftEnd: 'Your shift has ended',
  MealBreakBegin: 'Enjoy your meal break!',
  MealBreakEnd: 'Welcome back!',
};

const days: Day[] = [
  {
    day: 'a transfer there and back',
    shifts: ['03-10T09:00 03-10T17:00 loc-pier/Baker'],
    steps: {
      '03-10T09:02 ShiftBegin': ['ShiftBegin loc-pier/Baker'],
      '03-10T11:00 transfer Sunset Avenue/Counter': [
        'ShiftEnd loc-pier/Baker',
        'ShiftBegin loc-sunset/Counter',
      ],
      '03-10T12:00 MealBreakBegin': ['MealBreakBegin loc-sunset/Counter'],
      '03-10T12:30 MealBreakEnd': ['MealBreakEnd loc-sunset/Counter'],
      '03-10T14:00 transfer Pier Street (Home)/Baker': [
        'ShiftEnd loc-sunset/Counter',
        'ShiftBegin loc-pier/Baker',
      ],
      '03-10T17:03 ShiftEnd': ['ShiftEnd loc-pier/Baker'],
    },
  },
  {
    day: 'two shifts, and a night shift',
    shifts: [
      '03-11T08:00 03-11T16:00 loc-pier/Baker',
      '03-10T22:00 03-11T06:00 loc-pier/Baker',
      '03-10T13:00 03-10T17:00 loc-sunset/Counter',
      '03-10T09:00 03-10T12:00 loc-pier/ShiftLead',
    ],
    steps: {
      '03-10T08:55 ShiftBegin': ['ShiftBegin loc-pier/ShiftLead'],
      '03-10T12:05 ShiftEnd': ['ShiftEnd loc-pier/ShiftLead'],
      '03-10T12:58 ShiftBegin': ['ShiftBegin loc-sunset/Counter'],
      '03-10T17:05 ShiftEnd': ['ShiftEnd loc-sunset/Counter'],
      '03-10T21:55 ShiftBegin': ['ShiftBegin loc-pier/Baker'],
      '03-11T06:02 ShiftEnd': ['ShiftEnd loc-pier/Baker'],
    },
  },
];

test.each(
  days.flatMap((day) => [
    { ...day, api: '' },
    { ...day, api: 'lost@v3/clockin/records' },
  ]),
)(
  'punches name where and as what somebody works: $day, "$api"',
  async ({ shifts, steps, api: conditions }) => {
    const { page, api, errors } = await openPage('mobile_clocking_widget.html?session=luis');
    const rules = { enforceClockInsideGeofenceRadius: false, timeClockMissedClockOutCondition: 'Any' };
    for (const config of Object.values(api.records.taConfigs)) {
      Object.assign(config, rules, {
        missedClockoutThresholdMins: 30,
        clopeningConsentEnabled: false,
        promptEmployeeTips: false,
        enableMissMealWaiver: false,
      });
    }
    api.records.questionnaires.length = 0;
    const day = {
      records: [buildPunch('ShiftEnd', toDate('03-09T17:00').getTime())],
      shifts: shifts.map(readShift),
    };
    api.records.workDays['worker-2'] = day;
    api.conditions = conditions ? [conditions as never] : [];
    const tap = (name: string) => page.getByRole('button', { name, exact: true }).tap();
    await page.clock.install({ time: toDate('03-10T08:00') });
    for (const [index, step] of Object.keys(steps).entries()) {
      const [time = '', action = '', ...rest] = step.split(' ');
      await page.clock.setSystemTime(toDate(time));
      const isTransfer = action === 'transfer';
      await page.evaluate(
        `mobileClockInConfirmationRender(${isTransfer ? 'null, "/transfer"' : `"${action}", null`})`,
      );
      if (isTransfer) {
        const [place = '', role = ''] = rest.join(' ').split('/');
        await page.getByRole('button', { name: /Avenue|Street/ }).tap();
        await tap(place);
        await tap('Select work role');
        await tap(role);
      }
      await tap('Confirm');
      await page.getByText(DONE[action as keyof typeof DONE] ?? DONE.ShiftBegin).waitFor();
      const expected = Object.values(steps)
        .slice(0, index + 1)
        .flat();
      expect(
        day.records.slice(1).map((one) => `${one.clockType} ${one.clockInLocation}/${one.workerRole}`),
      ).toEqual(expected);
    }
    if (!conditions) expect(errors).toEqual([]);
  },
);
