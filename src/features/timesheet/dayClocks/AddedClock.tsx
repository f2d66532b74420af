import { useState } from 'react';
import { formatTime } from '../../../core/dates/formatDates';
import { HiddenText } from '../../../ui/labels/HiddenText';
import type { ClockRow } from '../state/clocksV2Slice';
import { isGeneratedClock } from './clockRows';
import { useClockTypeOptions } from './useClockTypeOptions';

/**
 * Tells screen readers which clock has just come into the list. Keep it on the page: only a change in it is read out.
 */
export function AddedClock({ rows }: { rows: ClockRow[] }) {
  const [known, setKnown] = useState(rows);
  const [added, setAdded] = useState<ClockRow>();
  const types = useClockTypeOptions(added?.clockType);
  if (known !== rows) {
    const isKnown = ({ clockInRecordId }: ClockRow) =>
      known.some((row) => row.clockInRecordId === clockInRecordId);
    setKnown(rows);
    setAdded(rows.findLast((row) => isGeneratedClock(row) && !isKnown(row)) ?? added);
  }
  return (
    <HiddenText role="status">
      {/* With a key, a second clock of the same type and time is read out, too. */}
      <span key={added?.clockInRecordId}>
        {types.find(({ value }) => value === added?.clockType)?.label}{' '}
        {formatTime(added?.clockTime, added?.clockInTimezone || undefined)}
      </span>
    </HiddenText>
  );
}
