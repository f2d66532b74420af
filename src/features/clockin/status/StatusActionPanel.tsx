/*
 * Switches between the break panel and the shift actions by clock status, and turns their plain
 * callbacks into the clock type to ask for.
 */
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useClockStatus } from '../clocks/useClockStatus';
import { OnBreakPanel } from './OnBreakPanel';
import { ShiftActionsPanel } from './ShiftActionsPanel';

/** What the worker can do next. */
export function StatusActionPanel({ onStatusChange }: { onStatusChange: (clockType: ClockType) => void }) {
  // A break that is not a meal break is ended with RestBreakEnd.
  const { isBreak, isMealBreak } = useClockStatus();
  if (isBreak) {
    return (
      <OnBreakPanel onResumeShift={() => onStatusChange(isMealBreak ? 'MealBreakEnd' : 'RestBreakEnd')} />
    );
  }
  return (
    <ShiftActionsPanel
      onStartRestBreak={() => onStatusChange('RestBreakBegin')}
      onStartMealBreak={() => onStatusChange('MealBreakBegin')}
      onEndShift={() => onStatusChange('ShiftEnd')}
    />
  );
}
