import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { useDraft } from '../../../ui/forms/useDraft';
import { useUnmountAnswer } from '../../../ui/forms/useUnmountAnswer';
import type { TimesheetRecord } from '../api/clocksV2Api';
import { type ClockRow, selectClocksV2 } from '../state/clocksV2Slice';
import { findWorkerId, readClockRows, spreadSegments } from './clockRows';
import { findProblems } from './clockRules';
import type { EditedDay } from './findChangedClocks';
import { useDayRules } from './useDayRules';

export type ClockRows = ReturnType<typeof useClockRows>;

/** The rows of the day while somebody edits them, with what is wrong with each. */
export function useClockRows(record: TimesheetRecord) {
  const workerId = findWorkerId(record);
  const { timesheetDate } = useStoreSelector(selectClocksV2);
  const [draft, keepDraft] = useDraft(`clocks ${workerId} ${timesheetDate?.valueOf()}`, {
    before: '',
    rows: [] as ClockRow[],
  });
  const [day, setDay] = useState((): EditedDay => {
    const initialRows = spreadSegments(readClockRows(record.clockIns));
    // A draft is dropped when the server's day has changed since: somebody has to look at that first.
    const isCurrent = draft?.before === JSON.stringify(initialRows);
    return { initialRows, rows: isCurrent ? draft.rows : initialRows };
  });
  const { initialRows, rows } = day;
  const [resets, setResets] = useState(0);
  const rules = useDayRules(day);
  const problems = useMemo(() => findProblems(rows, rules), [rows, rules]);
  const isDirty = useMemo(() => !isDeepEqual(initialRows, rows), [initialRows, rows]);
  const hasChanges = useRef(false);
  useUnmountAnswer(hasChanges);
  useEffect(() => {
    hasChanges.current = isDirty;
    keepDraft(isDirty ? { before: JSON.stringify(initialRows), rows } : undefined);
  }, [keepDraft, isDirty, initialRows, rows]);
  /** Every change of the list goes through here: the rows of a segment follow their head. */
  const edit = useCallback(
    (change: (rows: ClockRow[]) => ClockRow[]) =>
      setDay((current) => ({ ...current, rows: spreadSegments(change(current.rows)) })),
    [],
  );
  /** Changes the list from a row on, wherever that stands by now. */
  const editRow = useCallback(
    ({ clockInRecordId }: ClockRow, change: (rows: ClockRow[], index: number) => ClockRow[]) =>
      edit((current) => {
        const index = current.findIndex((row) => row.clockInRecordId === clockInRecordId);
        return index < 0 ? current : change(current, index);
      }),
    [edit],
  );
  return {
    /** Whose day it is. */
    workerId,
    day,
    rows,
    problems,
    isDirty,
    isValid: problems.every(({ length }) => length === 0),
    edit,
    editRow,
    /** For what a save has found out about the day. */
    setDay,
    /** How often the day has been put back to what it was. */
    resets,
    reset() {
      setDay({ initialRows, rows: initialRows });
      setResets(resets + 1);
    },
  };
}
