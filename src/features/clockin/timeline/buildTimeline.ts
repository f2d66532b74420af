import { type ClockRecord, type ClockType, isOfBreak } from '../../timekeeping/shared/clockRecords';

/** A punch that has been made, or one that is still to come. */
export interface TimelineEntry {
  clockType: ClockType;
  time?: number | string | null;
  timeZone?: string;
  isPlanned?: boolean;
}

export interface TimelinePlan {
  /** The shift goes on: its planned clock-out is shown, too. */
  progressive?: boolean;
  currentShiftPlannedEndTime?: number | string | null;
  currentBreakPlannedEndTime?: string | null;
}

/** The punches of a run as a line from clock-in to clock-out, with the breaks between them. */
export function buildTimeline(run: ClockRecord[], plan: TimelinePlan = {}) {
  const { progressive = false, currentShiftPlannedEndTime, currentBreakPlannedEndTime } = plan;
  const begin = run.find(({ clockType }) => clockType === 'ShiftBegin');
  const end = run.find(({ clockType }) => clockType === 'ShiftEnd');
  const breakPunches = run.filter(isOfBreak);
  const breaks = breakPunches.flatMap((punch, index) => {
    if (index % 2) return [];
    const next = breakPunches[index + 1];
    const plannedEnd: TimelineEntry = {
      clockType: punch.clockType === 'MealBreakBegin' ? 'MealBreakEnd' : 'RestBreakEnd',
      time: currentBreakPlannedEndTime,
      timeZone: punch.clockInTimezone,
      isPlanned: progressive,
    };
    return [{ begin: toEntry(punch), end: next ? toEntry(next) : plannedEnd }];
  });
  const plannedClockOut: TimelineEntry = {
    clockType: 'ShiftEnd',
    time: currentShiftPlannedEndTime,
    timeZone: begin?.clockInTimezone,
    isPlanned: progressive,
  };
  const clockOut = end && toEntry(end);
  return {
    clockIn: begin && toEntry(begin),
    breaks,
    clockOut: clockOut ?? (progressive || currentShiftPlannedEndTime ? plannedClockOut : undefined),
    tips: end?.cashTipAmount,
  };
}

const toEntry = ({ clockType, clockTime, clockInTimezone }: ClockRecord): TimelineEntry => ({
  clockType,
  time: clockTime,
  timeZone: clockInTimezone,
});
