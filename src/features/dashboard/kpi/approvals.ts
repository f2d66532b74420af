import { readRecords } from '../../../core/rest/readRecords';
import type { ApprovalCounts } from '../charts/approvalRate';

/** The timesheets of a location. */
export interface ApprovalRecord {
  /** How many were approved by the end of each hour. */
  hourlyCount?: number[] | null;
  totalTimesheets?: number | null;
}

const HOURS = 72;

export function addUpApprovals(records: ApprovalRecord[]): ApprovalCounts {
  const addUp = (read: (record: ApprovalRecord) => number | null | undefined) =>
    readRecords(records).reduce((sum, record) => sum + (read(record) ?? 0), 0);
  return {
    totalTimesheets: addUp(({ totalTimesheets }) => totalTimesheets),
    hourlyTotals: Array.from({ length: HOURS }, (_, hour) => addUp(({ hourlyCount }) => hourlyCount?.[hour])),
  };
}
