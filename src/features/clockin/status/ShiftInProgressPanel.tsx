/*
 * Stacks the view of a running shift: the summary, the actions open to the worker and the timeline
 * of the current run. The callbacks are passed down as they are; only the timeline needs something
 * worked out here, the end of the break.
 */
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useBreakTimer } from '../clocks/useBreakTimer';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { useRules } from '../clocks/useRules';
import { Divider } from '../parts/Divider';
import { ShiftRunView } from '../timeline/ShiftRunView';
import { CurrentShiftSummary } from './CurrentShiftSummary';
import { StatusActionPanel } from './StatusActionPanel';

interface ShiftInProgressPanelProps {
  onStatusChange: (clockType: ClockType) => void;
  onTransfer: () => void;
}

export function ShiftInProgressPanel({ onStatusChange, onTransfer }: ShiftInProgressPanelProps) {
  const { businessId, current, endDate } = useCurrentShift();
  const { minRestDurationMins, minMealDurationMins } = useRules(businessId);
  const { isRestBreak, isMealBreak, endTime } = useBreakTimer({
    minRestBreakDuration: minRestDurationMins,
    minMealBreakDuration: minMealDurationMins,
  });
  // Truthy only if the running kind of break has a minimum. A rest break with minRestDurationMins
  // 10 gives 10, so the timeline gets endTime; a meal break with a minimum of 0 gives 0, so it
  // gets null.
  const isCountedDown = (isRestBreak && minRestDurationMins) || (isMealBreak && minMealDurationMins);
  return (
    <>
      <CurrentShiftSummary onTransfer={onTransfer} />
      <Divider />
      <StatusActionPanel onStatusChange={onStatusChange} />
      <Divider />
      {current && (
        <ShiftRunView
          run={current}
          progressive
          currentShiftPlannedEndTime={endDate}
          currentBreakPlannedEndTime={isCountedDown ? endTime : null}
        />
      )}
    </>
  );
}
