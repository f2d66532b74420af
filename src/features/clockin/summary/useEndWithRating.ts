import type { RatingCause } from '../api/clockinCalls';
import { useClockInWorker, useClockStore } from '../clocks/useClockStore';
import type { ClockInConfirmationProps } from '../confirmation/ClockInConfirmationFlow';
import { useShiftRating } from '../punch/useShiftRating';

/** Ends the flow after a shift, with what the worker thinks of it or without. A rating that fails holds nobody up. */
export function useEndWithRating(onDone: ClockInConfirmationProps['onDone']) {
  const { lastRecord } = useClockStore();
  const { workerId } = useClockInWorker();
  const { submit, isLoading } = useShiftRating(workerId, lastRecord?.clockInRecordId);
  const end = () => onDone(lastRecord);
  return {
    isLoading,
    end,
    rate: (good: boolean, cause?: RatingCause) =>
      submit(good, cause)
        .catch(() => undefined)
        .then(end),
  };
}
