/*
 * Lays out one table row: mark, scheduled time, the clock itself and its menu. The store decides
 * whether the clock appears as text or as fields, and whether there is a schedule column. The
 * props pass on unchanged to the fields and the menu, which edit through `editRow`.
 */
import { memo } from 'react';
import { formatTime } from '../../../core/dates/formatDates';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { type ClockRow, selectClocksV2 } from '../state/clocksV2Slice';
import { ClockActions } from './ClockActions';
import { ClockFields } from './ClockFields';
import { ClockMark } from './ClockMark';
import { ClockTexts } from './ClockTexts';
import type { ClockProblem } from './clockRules';
import type { ClockRows } from './useClockRows';
import { useDayRoles } from './useDayLookups';

export interface ClockLineProps {
  row: ClockRow;
  /**
   * Gives the upper half of the connecting line. Without it a `ShiftBegin` isn't marked as the
   * start of a further shift.
   */
  before?: ClockRow;
  isLast: boolean;
  /** The clock that the schedule has for this row. */
  expected?: ClockRow;
  problems?: ClockProblem[];
  workerId: string;
  /**
   * Takes the row and a function from the rows and its index to the new rows.
   */
  editRow: ClockRows['editRow'];
}

/** One clock beside the time that the schedule had for it. A change elsewhere in a long day doesn't draw it anew. */
export const ClockLine = memo(function ClockLine(props: ClockLineProps) {
  // The memo compares props alone: a change in the store or in the looked-up roles still draws the
  // line anew.
  const { row, before, isLast, expected } = props;
  const { t } = useTexts('global');
  const { readOnly, shiftBasedClocks } = useStoreSelector(selectClocksV2);
  // The colour belongs to the scheduled role, not to the one that was punched. Without a match the
  // border turns transparent but keeps its 5 pixels.
  const color = useDayRoles(expected?.clockInLocation).roles?.find(
    ({ workerRole }) => workerRole === expected?.workerRole,
  )?.roleColor;
  // The scheduled time is shown in the time zone of the punched clock, so that the two can be
  // compared.
  return (
    <tr data-deleted={row.deleted} data-begins={row.clockType === 'ShiftBegin' && Boolean(before)}>
      <td data-cell="mark" style={{ borderInlineEnd: `5px solid ${color ?? 'transparent'}` }}>
        <ClockMark row={row} before={before} isLast={isLast} />
      </td>
      {shiftBasedClocks.length > 0 && (
        <td data-cell="schedule" data-title={t('schedule')}>
          {formatTime(expected?.clockTime, row.clockInTimezone || undefined)}
        </td>
      )}
      {readOnly ? <ClockTexts row={row} /> : <ClockFields {...props} />}
      {!readOnly && (
        <td data-cell="action">
          <ClockActions {...props} />
        </td>
      )}
    </tr>
  );
}, isDeepEqual);
