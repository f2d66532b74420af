export interface ApprovalCounts {
  totalTimesheets: number;
  /** How many timesheets had been approved by the end of each hour. */
  hourlyTotals: number[];
}

/** In whole percent, cut and never rounded: 100 means all of them. */
export function readPercentages({ totalTimesheets, hourlyTotals }: ApprovalCounts) {
  // Multiplied first: 58 / 100 * 100 would be a little less than 58.
  return hourlyTotals.map((total) => (totalTimesheets ? Math.trunc((100 * total) / totalTimesheets) : 0));
}

/** The hours, from 0, whose figure is written out: after a day, after two, and when all was done or time was up. */
export function findMarks({ totalTimesheets, hourlyTotals }: ApprovalCounts) {
  const { length } = hourlyTotals;
  const lastFull = hourlyTotals.findLastIndex((total) => total >= totalTimesheets);
  return [...new Set([length / 3 - 1, (2 * length) / 3 - 1, lastFull > 0 ? lastFull : length - 1])];
}
