import { isClockType, isSegmentHead, nextClockTypes } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';

/** What has to be filled in when somebody corrects a day. Whatever isn't known yet counts as required. */
export interface DayRules {
  /** The location has reasons to choose from. */
  hasReasons: boolean;
  /** The ids of the places where there is no work role to choose. */
  placesWithoutRoles: string[];
  /** The clocks as the server has them. */
  initialRows: ClockRow[];
}

const STRICT: DayRules = { hasReasons: true, placesWithoutRoles: [], initialRows: [] };

/** What can be wrong with a row, in the order in which people are told. */
export type ClockProblem = 'clockType' | 'clockTime' | 'workerRole' | 'note';

/** What is wrong with each row. A deleted one may need a reason, and no longer counts for the others. */
export function findProblems(rows: ClockRow[], rules = STRICT): ClockProblem[][] {
  let before: ClockRow | undefined;
  return rows.map((row) => {
    if (row.deleted) return row.note || !rules.hasReasons ? [] : ['note'];
    const problems: Partial<Record<ClockProblem, boolean>> = {
      clockType: !followsInType(before, row),
      clockTime: !followsInTime(before, row),
      workerRole: lacksRole(row, rules),
    };
    // Of a type that we don't know, nobody can say what may follow.
    if (!row.clockType || isClockType(row.clockType)) before = row;
    return (Object.keys(problems) as ClockProblem[]).filter((problem) => problems[problem]);
  });
}

function lacksRole(row: ClockRow, { placesWithoutRoles, initialRows }: DayRules) {
  const { clockInLocation, workerRole } = row;
  if (!isSegmentHead(row) || workerRole || placesWithoutRoles.includes(clockInLocation ?? '')) return false;
  // People may clock in without a role: whoever corrects such a clock's time need not know of one.
  const initial = initialRows.find(({ clockInRecordId }) => clockInRecordId === row.clockInRecordId);
  return !initial || Boolean(initial.workerRole) || initial.clockInLocation !== clockInLocation;
}

function followsInType(before: ClockRow | undefined, { clockType }: ClockRow) {
  if (clockType && !isClockType(clockType)) return true;
  const allowed = before?.clockType ? nextClockTypes[before.clockType] : ['ShiftBegin' as const];
  return Boolean(clockType && allowed?.includes(clockType));
}

function followsInTime(before: ClockRow | undefined, { clockTime }: ClockRow) {
  return clockTime !== undefined && (before?.clockTime ?? 0) <= clockTime;
}
