import type { TimesheetRecord } from '../api/clocksV2Api';

/** The places where somebody has worked on a day, or should have. */
export function dayClockLocationIds({ clockIns, shifts }: Pick<TimesheetRecord, 'clockIns' | 'shifts'>) {
  const punched = clockIns.flatMap((pair) => [pair.in?.clockInLocation, pair.out?.clockInLocation]);
  const planned = shifts.flatMap(({ businessId, shiftSegments }) => [
    businessId,
    ...(shiftSegments?.businessIds ?? []),
  ]);
  return [...new Set([...punched, ...planned])].filter((id) => id !== undefined && id !== null && id !== '');
}
