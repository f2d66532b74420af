/*
 * Draws an icon in the middle of a cell and a vertical line behind it in two halves. The upper
 * half takes its style from the clock before, the lower one from this clock, so the halves that
 * meet between two rows match.
 */
import styled from '@emotion/styled';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { findClockKind } from '../../timekeeping/shared/clockRecords';
import { clockTypeIcons } from '../../timekeeping/shared/clockTypeIcons';
import type { ClockRow } from '../state/clocksV2Slice';

/** What kind of clock it is, with its part of the line that leads from one to the next. */
export function ClockMark({ row, before, isLast }: { row: ClockRow; before?: ClockRow; isLast: boolean }) {
  const { clockType, deleted } = row;
  // A deleted clock shows the cross whatever its type; one without a type shows no icon.
  const Icon = deleted ? CloseIcon : clockType && clockTypeIcons[clockType];
  return (
    <Mark>
      <Line data-line={findLine(before)} style={{ top: -6, bottom: '50%' }} />
      <Line data-line={isLast ? undefined : findLine(row)} style={{ top: '50%', bottom: -6 }} />
      {Icon && <Icon size={16} color={deleted ? '#c0392b' : '#6b6e72'} />}
    </Mark>
  );
}

/** Dashed during a break, none after the shift. */
function findLine(row: Partial<ClockRow> = {}) {
  // After a `BreakBegin` the lower half here and the upper half of the next row are both dashed;
  // after a `ShiftEnd` both are missing.
  if (!row.clockType || row.clockType === 'ShiftEnd') return undefined;
  return findClockKind(row) === 'BreakBegin' ? 'dashed' : 'solid';
}

/**
 * The background of the icon covers the line where it runs behind.
 */
const Mark = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  inset: 0,
  '& svg': { zIndex: 1, background: theme.colors.bgMain },
}));

/**
 * Without `data-line` neither border applies and nothing is seen. Half a pixel to the side centres
 * the line of one pixel.
 */
const Line = styled.span({
  position: 'absolute',
  insetInlineStart: 'calc(50% - 0.5px)',
  '&[data-line=solid]': { borderInlineStart: '1px solid #919eab' },
  '&[data-line=dashed]': { borderInlineStart: '1px dashed #919eab' },
});
