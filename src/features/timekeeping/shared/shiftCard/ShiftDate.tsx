/*
 * Stacks a shift's weekday and date with icons for times of day. A shift at one place shows its
 * month and the icon of its end. A split one has no month: the icon of its start stands on top,
 * and that of its end follows only if it differs.
 */
import styled from '@emotion/styled';
import type { Shift } from '../clockRecords';
import { findShiftDay, type ShiftRow } from './buildShiftRows';
import { DayPeriodIcon, findDayPeriod } from './DayPeriodIcon';

interface ShiftDateProps {
  shift: Shift;
  rows: ShiftRow[];
  fullSize: boolean;
}

/** The day of a shift, between the times of day at which it starts and ends. */
export function ShiftDate({ shift, rows, fullSize }: ShiftDateProps) {
  const day = findShiftDay(shift);
  const isSplit = (shift.shiftSegments?.segments?.length ?? 0) > 1;
  // The last row holds the shift's end as its `start`. A time that isn't known stays undefined and
  // gets no icon.
  const [first, last] = [rows[0]?.start, rows.at(-1)?.start].map((time) => time && findDayPeriod(time));
  return (
    <Column>
      {isSplit && first && <DayPeriodIcon period={first} isLarge={fullSize} />}
      <span>{day.format('ddd').toUpperCase()}</span>
      <Day>{day.format('DD')}</Day>
      {!isSplit && <span>{day.format('MMM').toUpperCase()}</span>}
      {last && !(isSplit && last === first) && <DayPeriodIcon period={last} isLarge={fullSize} />}
    </Column>
  );
}

const Column = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 2,
  minWidth: 44,
  color: theme.colors.tableCell,
  fontSize: '0.75rem',
}));

const Day = styled.strong(({ theme }) => ({ color: theme.colors.darkTitle, fontSize: '1.25rem' }));
