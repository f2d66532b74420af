import { useClockStore } from './useClockStore';

/** Whether the worker can clock in, and whether they are on a break. */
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
