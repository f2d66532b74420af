import { useMemo, useState } from 'react';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import type { TimesheetRecord } from '../api/clocksV2Api';
import type { ClockRow } from '../state/clocksV2Slice';
import { readClockRows, spreadSegments } from './clockRows';
import { findProblems } from './clockRules';

export type ClockRows = ReturnType<typeof useClockRows>;

/** The rows of the day while somebody edits them, with what is wrong with each. */
export function useClockRows({ clockIns, workerEngagementApi }: TimesheetRecord) {
  const [initialRows, setInitialRows] = useState(() => spreadSegments(readClockRows(clockIns)));
  const [rows, setRows] = useState(initialRows);
  const [resets, setResets] = useState(0);
  const problems = useMemo(() => findProblems(rows), [rows]);
  const isDirty = useMemo(() => !isDeepEqual(initialRows, rows), [initialRows, rows]);
  return {
    /** Whose day it is. */
    workerId: workerEngagementApi?.workerId ?? '',
    initialRows,
    rows,
    problems,
    isDirty,
    isValid: problems.every(({ length }) => length === 0),
    /** Every change of the list goes through here: the rows of a segment follow their head. */
    edit: (change: (rows: ClockRow[]) => ClockRow[]) => setRows((current) => spreadSegments(change(current))),
    /** The server has the rows as they are now. */
    settle: () => setInitialRows(rows),
    /** How often the day has been put back to what it was. */
    resets,
    reset() {
      setRows(initialRows);
      setResets(resets + 1);
    },
  };
}
