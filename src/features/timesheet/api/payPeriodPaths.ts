/*
 * Builds the paths for pay periods and timesheets, which the fetch functions then call.
 */
import { buildQuery } from '../../../core/rest/buildQuery';
import type { PayPeriod } from '../state/payPeriodsSlice';

export interface AskedDay {
  year: number;
  dayOfTheYear: number;
  /** Whose pay group counts; without one it is the location's. */
  workerId?: string;
}

/**
 * An empty `workerId` becomes `undefined`, so both ways of naming nobody give the same query.
 */
export const describePayPeriod = ({ year, dayOfTheYear, workerId }: AskedDay) =>
  `ta/payPeriods?${buildQuery({ year, dayOfTheYear, workerId: workerId || undefined })}`;

export function describeTimesheets(period: PayPeriod, workerId?: string) {
  const { startYear, startDayOfTheYear, endYear, endDayOfTheYear, type } = period;
  const bounds = { startYear, startDayOfTheYear, endYear, endDayOfTheYear };
  const sort = 'status,DESC';
  // Only the path for the signed-in person carries the period's type; an empty `workerId` leads
  // there too.
  return workerId
    ? `ta/timesheets?${buildQuery({ ...bounds, sort, workerId })}`
    : `ta/timesheets/me?${buildQuery({ ...bounds, payPeriodType: type, sort })}`;
}
