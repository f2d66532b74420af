import { useState } from 'react';
import { formatTime } from '../../../core/dates/formatDates';
import { HiddenText } from '../../../ui/labels/HiddenText';
import type { ClockRow } from '../state/clocksV2Slice';
import { isGeneratedClock } from './clockRows';
import { useClockTypeOptions } from './useClockTypeOptions';

/** Says which clock has just come into the list, to whoever doesn't see it. Keep it on the page all along. */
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
      {/* A second one that sounds the same is news, too. */}
      <span key={added?.clockInRecordId}>
        {types.find(({ value }) => value === added?.clockType)?.label}{' '}
        {formatTime(added?.clockTime, added?.clockInTimezone || undefined)}
      </span>
    </HiddenText>
  );
}
