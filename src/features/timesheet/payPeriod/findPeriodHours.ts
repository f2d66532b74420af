import type { WorkedTime } from '../cards/useTimesheetFigures';
import type { PayPeriod } from '../state/payPeriodsSlice';
import type { Timesheet } from '../state/timesheetsSlice';

interface PeriodHours extends WorkedTime {
  /** A shift runs over the first or the last midnight of the period, and only this side of it counts. */
  cutAt?: 'start' | 'end';
}

/** What of a day's work counts in a pay period. */
export function findPeriodHours(timesheet: Timesheet, period: PayPeriod): PeriodHours {
  const { totalHours, totalMinutes, totalHoursNextDay, totalMinutesNextDay } = timesheet;
  const today = { hours: totalHours, minutes: totalMinutes };
  const nextDay = { hours: totalHoursNextDay, minutes: totalMinutesNextDay };
  const day = count(timesheet.year, timesheet.dayOfTheYear);
  if (day < count(period.startYear, period.startDayOfTheYear)) return { ...nextDay, cutAt: 'start' };
  if (day === count(period.endYear, period.endDayOfTheYear) && nextDay.hours > 0)
    return { ...today, cutAt: 'end' };
  return { hours: today.hours + nextDay.hours, minutes: today.minutes + nextDay.minutes };
}

/** For comparing days, also over New Year. */
const count = (year = 0, dayOfTheYear = 0) => year * 1000 + dayOfTheYear;
