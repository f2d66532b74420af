import { useClockStore } from './useClockStore';

/** Where the worker stands in the shift. Both `isActive` and `isPending` hold before the first punch. */
export function useClockStatus() {
  const { lastRecord, isReady, isLoading } = useClockStore();
  const lastType = lastRecord?.clockType;
  const isDone = lastType === 'ShiftEnd';
  const isMealBreak = lastType === 'MealBreakBegin';
  const isRestBreak = lastType === 'RestBreakBegin';
  return {
    isReady,
    isLoading,
    isActive: !isDone,
    /** The worker can clock in. */
    isPending: !lastType || isDone,
    isDone,
    isBreak: isMealBreak || isRestBreak,
    isMealBreak,
    isRestBreak,
  };
}
