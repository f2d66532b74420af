import { formatTime } from '../../../core/dates/formatDates';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { ClockActions } from './ClockActions';
import { ClockFields } from './ClockFields';
import { ClockMark } from './ClockMark';
import { ClockTexts } from './ClockTexts';
import { pairedExpectedClock } from './pairedExpectedClock';
import type { ClockRows } from './useClockRows';
import { useDayRoles } from './useDayLookups';

export interface ClockLineProps {
  clocks: ClockRows;
  index: number;
}

/** One clock beside the time that the schedule had for it. */
export function ClockLine({ clocks, index }: ClockLineProps) {
  const { t } = useTexts('global');
  const { readOnly, shiftBasedClocks } = useStoreSelector(({ clocksV2 }) => clocksV2);
  const row = clocks.rows[index];
  const paired = row && pairedExpectedClock(row, clocks.rows, shiftBasedClocks);
  const color = useDayRoles(paired?.clockInLocation).find(
    ({ workerRole }) => workerRole === paired?.workerRole,
  )?.roleColor;
  if (!row) return null;
  return (
    <tr data-deleted={row.deleted} data-begins={row.clockType === 'ShiftBegin' && index > 0}>
      <td data-cell="mark" style={{ borderInlineEnd: `5px solid ${color ?? 'transparent'}` }}>
        <ClockMark row={row} before={clocks.rows[index - 1]} isLast={index === clocks.rows.length - 1} />
      </td>
      {shiftBasedClocks.length > 0 && (
        <td data-cell="schedule" data-title={t('schedule')}>
          {formatTime(paired?.clockTime, row.clockInTimezone || undefined)}
        </td>
      )}
      {readOnly ? <ClockTexts row={row} /> : <ClockFields clocks={clocks} index={index} />}
      {!readOnly && (
        <td data-cell="action">
          <ClockActions clocks={clocks} index={index} />
        </td>
      )}
    </tr>
  );
}
