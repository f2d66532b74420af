import { useClockStore } from './useClockStore';

/** Where the worker stands in the shift. */
export function useClockStatus() {
  const { lastRecord, isOnClock } = useClockStore();
  const isMealBreak = lastRecord?.clockType === 'MealBreakBegin';
  const isRestBreak = lastRecord?.clockType === 'RestBreakBegin';
  return {
    /** The worker can clock in. */
    isPending: !isOnClock,
    isBreak: isMealBreak || isRestBreak,
    isMealBreak,
    isRestBreak,
  };
}
