import { readNumber, readRecords } from '../../../core/rest/readRecords';
import type { ApprovalCounts } from '../charts/approvalRate';

/** The timesheets of a location. */
export interface ApprovalRecord {
  /** How many were approved by the end of each hour. */
  hourlyCount?: number[] | null;
  totalTimesheets?: number | null;
}

const HOURS = 72;

/**
 * Adds up the timesheets of all locations. One that lacks either figure is left out: it would make the rate wrong.
 * Undefined when that leaves none: 0 % would say that nobody has approved anything.
 */
export function addUpApprovals(records: ApprovalRecord[]): ApprovalCounts | undefined {
  const complete = readRecords(records).flatMap(({ hourlyCount, totalTimesheets }) => {
    const total = readNumber(totalTimesheets);
    return hourlyCount && total !== undefined ? { hourlyCount, total } : [];
  });
  if (records.length && !complete.length) return undefined;
  return {
    totalTimesheets: complete.reduce((sum, { total }) => sum + total, 0),
    hourlyTotals: Array.from({ length: HOURS }, (_, hour) =>
      complete.reduce((sum, { hourlyCount }) => sum + (readNumber(hourlyCount[hour]) ?? 0), 0),
    ),
  };
}
