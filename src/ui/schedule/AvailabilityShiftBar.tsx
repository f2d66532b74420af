/*
 * Draws a shift as an outlined bar labelled with its time, and repeats that time with the role's
 * name in a tooltip.
 */
import styled from '@emotion/styled';
import { dropZeroMinutes, formatMinutesRange } from '../../core/dates/formatMinutes';
import { Tooltip } from '../labels/Tooltip';
import { placeOnDay } from './placeOnDay';
import { type WorkRoleLook, workRoleColor } from './workRoleColor';

interface AvailabilityShiftBarProps {
  shift: { startMin: number; endMin: number; role?: string; localizedRole?: string };
  role?: WorkRoleLook | null;
}

/** One shift as a bar on a strip that stands for one day. */
export function AvailabilityShiftBar({ shift, role }: AvailabilityShiftBarProps) {
  const time = dropZeroMinutes(formatMinutesRange(shift.startMin, shift.endMin));
  // From 360 to 720 minutes, the bar starts at 25% and is 25% wide less 6 pixels, which keeps
  // back-to-back shifts apart.
  const style = {
    ...placeOnDay(shift.startMin, shift.endMin, 6),
    borderColor: role ? workRoleColor(role) : '#b0b0b0',
  };
  return (
    <Tooltip
      content={`${time} ${shift.localizedRole || shift.role || ''}`}
      target={<Bar style={style}>{time}</Bar>}
    />
  );
}

/**
 * Under border-box sizing, the 14-pixel line plus 4 of padding and 1 of border on both sides fills
 * the height of 24.
 */
const Bar = styled.div(({ theme }) => ({
  ...theme.ellipsis,
  position: 'absolute',
  top: 3,
  zIndex: 2,
  height: 24,
  padding: 4,
  border: '1px solid',
  borderInlineStartWidth: 5,
  borderRadius: 3,
  background: '#fff',
  fontSize: 8,
  lineHeight: '14px',
}));
