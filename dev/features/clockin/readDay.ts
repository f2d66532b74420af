import type { WorkerDay } from '../../../src/features/clockin/clocks/locateWorker';
import type { ClockRecord, Shift } from '../../../src/features/timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../../src/features/timekeeping/shared/LocationTAConfig';

/** A worker's day in short. Times are those of New York in March 2026, on the 10th unless they say "11T08:00". */
export interface DayInShort {
  /** "09:00 pier/Baker 13:00 sunset/Counter 17:00": where, as what and until when. Its start is its id. */
  shifts: (string | Shift)[];
  /** "in 09:00", "transfer 13:00 sunset/Counter". The place is that of the punch before, at first "pier/Baker". */
  punches: string[];
  rules?: LocationTAConfig;
  /** When the places close, in minutes since midnight. */
  closing?: number;
}

/** The whole date. It is written in summer time, also for days before that begins. */
export const at = (time: string) => `2026-03-${time.includes('T') ? time : `10T${time}`}-04:00`;

export function readDay({ shifts, punches, rules, closing = 1320 }: DayInShort): WorkerDay {
  const hours = [1, 2, 3, 4, 5, 6, 7].map((dayOfTheWeek) => ({ dayOfTheWeek, endMinutes: closing }));
  return {
    records: readPunches(punches),
    shifts: shifts.map((shift) => (typeof shift === 'string' ? readShift(shift) : shift)),
    config: { maxWorkDurationMinutes: 960, missedClockoutThresholdMins: 30, ...rules },
    business: { timeZone: 'America/New_York', hours },
    roles: ['Baker', 'Counter', 'Lead'].map((name) => ({ workerRoleInstanceId: name, name })),
  };
}

const TYPES: Record<string, string> = { in: 'ShiftBegin', out: 'ShiftEnd', transfer: 'ShiftBegin' };

function readPunches(texts: string[]) {
  let place = 'pier/Baker';
  return texts.flatMap((text) => {
    const [name = '', time = '', newPlace = place, workerShiftId] = text.split(' ');
    const record = (clockType: string) => {
      const [clockInLocation, workerRole] = place.split('/');
      return { clockType, clockTime: at(time), clockInLocation, workerRole, workerShiftId } as ClockRecord;
    };
    const leave = name === 'transfer' ? [record('ShiftEnd')] : [];
    place = newPlace;
    return [...leave, record(TYPES[name] ?? name)];
  });
}

export function readShift(text: string): Shift {
  const words = text.split(' ');
  const times = words.filter((_, index) => index % 2 === 0).map(at);
  const places = words.filter((_, index) => index % 2).map((place) => place.split('/'));
  const [startDate = ''] = times;
  const segments = places.map(([businessId = '', workerRoleInstanceId = ''], index) => ({
    businessId,
    workerRoleInstanceId,
    offset: (Date.parse(times[index] ?? '') - Date.parse(startDate)) / 60_000,
  }));
  const [[businessId = '', role] = []] = places;
  return {
    shiftId: words[0] ?? '',
    businessId,
    role,
    allowClockIn: true,
    startMin: 0,
    endMin: 0,
    startDate,
    endDate: times.at(-1),
    shiftSegments: { segments },
  };
}
