import type { ClockRecord, ClockType, Shift } from '../../../src/features/timekeeping/shared/clockRecords';
import { locations } from '../../records/company';

/** What the time clock knows of a worker: the punches of the last days, oldest first, and the shifts around now. */
interface WorkDay {
  records: ClockRecord[];
  shifts: Shift[];
  /** Treated as a manager at the time clock. */
  canClockInOther?: boolean;
}

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

/** One day for each thing that can happen at a clock-in. Their times follow the present one. */
export function createWorkDays(): Record<string, WorkDay> {
  const soon = Math.ceil(Date.now() / (15 * MINUTE_MS)) * 15 * MINUTE_MS;
  const shift = (startsInHours: number, more: Partial<Shift> = {}) =>
    buildShift({ businessId: 'loc-pier', role: 'Baker', ...more }, soon + startsInHours * HOUR_MS);
  const punch = (clockType: ClockType, hoursAgo: number) => buildPunch(clockType, soon - hoursAgo * HOUR_MS);
  return {
    // Luis is on time, Dana and Ada come too early. Dana is a manager.
    'worker-2': { records: [], shifts: [shift(0)] },
    'worker-1': { records: [], shifts: [shift(2, { role: 'ShiftLead' })], canClockInOther: true },
    'worker-9': { records: [], shifts: [shift(2, { role: 'Barista' })] },
    // Jonas comes too late, in Germany; Noa is on time in California.
    'worker-4': { records: [], shifts: [shift(-1, { businessId: 'loc-rhein', role: 'Barista' })] },
    'worker-5': { records: [], shifts: [shift(0, { businessId: 'loc-sunset', role: 'Counter' })] },
    // Priya worked until late last night. Ben forgot to clock out yesterday.
    'worker-3': {
      records: [punch('ShiftBegin', 25), punch('ShiftEnd', 9)],
      shifts: [shift(0, { role: 'ShiftLead' })],
    },
    // Sam has worked for five hours, in California. Eve is on time in Germany, where she is asked how she is.
    'worker-6': {
      records: [
        buildPunch('ShiftBegin', soon - 5 * HOUR_MS, {
          clockInLocation: 'loc-sunset',
          clockInLocationName: 'Sunset Avenue',
          clockInTimezone: 'America/Los_Angeles',
          workerRole: 'Counter',
        }),
      ],
      shifts: [shift(-5, { businessId: 'loc-sunset', role: 'Counter' })],
    },
    'worker-7': { records: [], shifts: [shift(0, { businessId: 'loc-rhein' })] },
    'worker-0': { records: [punch('ShiftBegin', 25)], shifts: [shift(0, { role: 'Barista' })] },
  };
}

/** Eight hours from a point in time, as the server describes them. */
export function buildShift(given: Partial<Shift> & Pick<Shift, 'businessId'>, startMs: number): Shift {
  const location = locations.find(({ businessId }) => businessId === given.businessId);
  const { minutes, dayOfTheYear } = readWallClock(startMs, location?.timeZone);
  const [startDate, endDate] = [startMs, startMs + 8 * HOUR_MS].map((ms) => new Date(ms).toISOString());
  return {
    shiftId: `shift-${given.role}`,
    businessDisplayName: location?.displayName,
    startMin: minutes,
    endMin: minutes + 8 * 60,
    startDate,
    endDate,
    shiftStartDate: startDate,
    shiftEndDate: endDate,
    dayOfTheYear,
    allowClockIn: true,
    breaks: [{ type: 'Meal', startMin: minutes + 240, endMin: minutes + 270 }],
    ...given,
  };
}

export function buildPunch(clockType: ClockType, ms: number, more: Partial<ClockRecord> = {}): ClockRecord {
  const clockTime = new Date(ms).toISOString();
  return {
    clockInRecordId: `punch-${clockType}-${ms}`,
    clockType,
    clockTime,
    originalClockTime: clockTime,
    clockInLocation: 'loc-pier',
    clockInLocationName: 'Pier Street',
    workerId: '',
    workerRole: 'Baker',
    ...more,
  };
}

function readWallClock(ms: number, timeZone?: string) {
  const format = new Intl.DateTimeFormat('en', {
    timeZone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  });
  const parts = Object.fromEntries(format.formatToParts(ms).map(({ type, value }) => [type, Number(value)]));
  const { year = 0, month = 1, day = 1, hour = 0, minute = 0 } = parts;
  const dayOfTheYear = (Date.UTC(year, month - 1, day) - Date.UTC(year, 0, 0)) / (24 * HOUR_MS);
  return { minutes: hour * 60 + minute, dayOfTheYear };
}
