import { isSegmentHead, nextClockTypes } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';

/** What can be wrong with a row, in the order in which people are told. */
export type ClockProblem = 'clockType' | 'clockTime' | 'workerRole' | 'note';

/** What is wrong with each row. A deleted one needs a reason, and no longer counts for the others. */
export function findProblems(rows: ClockRow[]): ClockProblem[][] {
  let before: ClockRow | undefined;
  return rows.map((row) => {
    if (row.deleted) return row.note ? [] : ['note'];
    const problems: Partial<Record<ClockProblem, boolean>> = {
      clockType: !followsInType(before, row),
      clockTime: !followsInTime(before, row),
      workerRole: isSegmentHead(row) && !row.workerRole,
    };
    before = row;
    return (Object.keys(problems) as ClockProblem[]).filter((problem) => problems[problem]);
  });
}

function followsInType(before: ClockRow | undefined, { clockType }: ClockRow) {
  const allowed = before?.clockType ? nextClockTypes[before.clockType] : ['ShiftBegin' as const];
  return Boolean(clockType && allowed?.includes(clockType));
}

function followsInTime(before: ClockRow | undefined, { clockTime }: ClockRow) {
  return clockTime !== undefined && (before?.clockTime ?? 0) <= clockTime;
}
