import type { ClockRecord, ClockType, Shift } from '../../../src/features/timekeeping/shared/clockRecords';

/** A day as the server names it. */
export interface Day {
  year: number;
  dayOfTheYear: number;
}

const DAY_MS = 24 * 3_600_000;
const TIME_ZONE = 'America/New_York';

/** Days are counted in UTC, where each has 24 hours. */
export const toDate = ({ year, dayOfTheYear }: Day) => new Date(Date.UTC(year, 0, dayOfTheYear));

export function toDay(date: Date): Day {
  const year = date.getUTCFullYear();
  return { year, dayOfTheYear: Math.round((date.getTime() - Date.UTC(year, 0, 0)) / DAY_MS) };
}

/** The day on which the bakery is. */
export const findToday = () => new Date(new Date().toLocaleDateString('sv-SE', { timeZone: TIME_ZONE }));

export const addDays = (date: Date, days: number) => new Date(date.getTime() + days * DAY_MS);

type Punch = [ClockType, minutes: number, role?: string];

const usualDay: Punch[] = [
  ['ShiftBegin', 358],
  ['MealBreakBegin', 600],
  ['MealBreakEnd', 631],
  ['ShiftEnd', 844],
];

/** What the baker Luis does each week, from Sunday on. On Saturdays he bakes through midnight. */
const WEEK: { shift?: [startMin: number, endMin: number]; punches?: Punch[]; vacationMinutes?: number }[] = [
  {},
  { shift: [360, 840], punches: usualDay },
  { shift: [360, 840], punches: usualDay },
  { vacationMinutes: 450 },
  {
    shift: [360, 840],
    punches: [
      ['ShiftBegin', 361],
      ['TransitionOut', 600],
      ['TransitionIn', 600, 'Counter'],
      ['RestBreakBegin', 720, 'Counter'],
      ['RestBreakEnd', 735, 'Counter'],
      ['ShiftEnd', 840, 'Counter'],
    ],
  },
  {},
  {
    shift: [1200, 1620],
    punches: [
      ['ShiftBegin', 1195],
      ['ShiftEnd', 1622],
    ],
  },
];

const planOf = (date: Date) => WEEK[date.getUTCDay()] ?? {};

/** The shifts of a day as they were planned. */
export function listShifts(date: Date): Shift[] {
  const { shift: [startMin, endMin] = [] } = planOf(date);
  if (startMin === undefined || endMin === undefined) return [];
  return [
    {
      ...toDay(date),
      shiftId: `shift-${date.getTime()}`,
      businessId: 'loc-pier',
      businessDisplayName: 'Pier Street',
      role: 'Baker',
      roleColor: '#F2A33A',
      startMin,
      endMin,
      startDate: findInstant(date, startMin),
      endDate: findInstant(date, endMin),
      shiftStartDate: findInstant(date, startMin),
      shiftEndDate: findInstant(date, endMin),
      breaks: startMin < 720 ? [{ type: 'Meal', startMin: 600, endMin: 630 }] : [],
    },
  ];
}

/** Days whose clocks somebody has corrected, by their timesheet's id. */
export type CorrectedDays = Record<string, ClockRecord[]>;

export const nameTimesheet = (date: Date) => `timesheet-${date.toISOString().slice(0, 10)}`;

/** The punches of a day, as far as it has come. */
export function listPunches(date: Date, corrected: CorrectedDays): ClockRecord[] {
  const punches = corrected[nameTimesheet(date)];
  if (punches) return punches;
  return (planOf(date).punches ?? [])
    .map(([clockType, minutes, workerRole = 'Baker']) => ({
      clockInRecordId: `punch-${date.getTime()}-${clockType}`,
      clockType,
      clockTime: findInstant(date, minutes),
      clockInTimezone: TIME_ZONE,
      clockInLocation: 'loc-pier',
      clockInLocationName: 'Pier Street',
      workerRole,
      workerId: 'worker-2',
    }))
    .filter(({ clockTime }) => clockTime <= Date.now());
}

export function listTimeOff(date: Date) {
  const { vacationMinutes: minutes } = planOf(date);
  return minutes ? [{ timeOffRequestId: `time-off-${date.getTime()}`, type: 'Vacation', minutes }] : [];
}

/** The minutes that count on a day and, past its midnight, on the next. A meal is unpaid. */
export function countMinutes(date: Date, corrected: CorrectedDays) {
  const punches = listPunches(date, corrected);
  const timeOf = (type: ClockType) => Number(punches.find(({ clockType }) => clockType === type)?.clockTime);
  const end = timeOf('ShiftEnd');
  if (!end) return { today: 0, nextDay: 0 };
  const midnight = findInstant(date, 1440);
  const meal = (timeOf('MealBreakEnd') - timeOf('MealBreakBegin')) / 60_000 || 0;
  return {
    today: (Math.min(end, midnight) - timeOf('ShiftBegin')) / 60_000 - meal,
    nextDay: Math.max(0, end - midnight) / 60_000,
  };
}

/** When a clock on the wall of the bakery shows these minutes since midnight. */
export function findInstant(date: Date, minutes: number) {
  const asUtc = date.getTime() + minutes * 60_000;
  return asUtc - findOffset(asUtc - findOffset(asUtc));
}

function findOffset(time: number) {
  const wallClock = new Date(time).toLocaleString('sv-SE', { timeZone: TIME_ZONE });
  return Date.parse(`${wallClock.replace(' ', 'T')}Z`) - time;
}
