import { useEffect, useMemo, useState } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { useDraft } from '../../../ui/forms/useDraft';
import type { TimesheetRecord } from '../api/clocksV2Api';
import type { ClockRow } from '../state/clocksV2Slice';
import { readClockRows, spreadSegments } from './clockRows';
import { findProblems } from './clockRules';

export type ClockRows = ReturnType<typeof useClockRows>;

/** The rows of the day while somebody edits them, with what is wrong with each. */
export function useClockRows({ clockIns, workerEngagementApi }: TimesheetRecord) {
  const workerId = workerEngagementApi?.workerId ?? '';
  const date = useStoreSelector(({ clocksV2 }) => clocksV2.timesheetDate?.valueOf());
  const [initialRows, setInitialRows] = useState(() => spreadSegments(readClockRows(clockIns)));
  const [draft, keepDraft] = useDraft<{ before: string; rows: ClockRow[] }>(`clocks ${workerId} ${date}`);
  // A day that has changed since is looked at anew.
  const before = useMemo(() => JSON.stringify(initialRows), [initialRows]);
  const [rows, setRows] = useState(draft?.before === before ? draft.rows : initialRows);
  const [resets, setResets] = useState(0);
  const problems = useMemo(() => findProblems(rows), [rows]);
  const isDirty = useMemo(() => !isDeepEqual(initialRows, rows), [initialRows, rows]);
  useEffect(() => keepDraft(isDirty ? { before, rows } : undefined), [keepDraft, isDirty, before, rows]);
  return {
    /** Whose day it is. */
    workerId,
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
