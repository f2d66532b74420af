/*
 * Holds one fixed working day as data: a shift, and four punches made by a helper that fills in
 * what they share.
 */
import type { ClockRecord, ClockType, Shift } from '../../../src/features/timekeeping/shared/clockRecords';

/** The day that the day-clocks editor opens: one shift of the baker Luis, with its punches in order. */
export const dayClocks = {
  timesheetId: 'timesheet-luis',
  workerId: 'worker-2',
  shifts: [
    {
      shiftId: 'shift-early',
      businessId: 'loc-pier',
      businessDisplayName: 'Pier Street',
      role: 'Baker',
      startMin: 6 * 60,
      endMin: 14 * 60,
    },
  ] as Shift[],
  punches: [
    punch('ShiftBegin', '05:58'),
    punch('MealBreakBegin', '10:00'),
    punch('MealBreakEnd', '10:31'),
    punch('ShiftEnd', '14:04'),
  ],
};

/**
 * The offset -04:00 is New York's in May; a winter date would need -05:00. The id comes from the
 * type alone, so two punches of one type would share an id.
 */
function punch(clockType: ClockType, time: string): ClockRecord {
  return {
    clockInRecordId: `punch-${clockType}`,
    clockType,
    clockTime: Date.parse(`2026-05-01T${time}:00-04:00`),
    clockInTimezone: 'America/New_York',
    clockInLocation: 'loc-pier',
    clockInLocationName: 'Pier Street',
    workerRole: 'Baker',
    workerId: 'worker-2',
  };
}
