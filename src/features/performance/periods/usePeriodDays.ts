import { usePerformanceRewards } from '../root/PerformanceRewardsContext';

/** The days of the current period, as the server is asked for them. */
export function usePeriodDays() {
  const { currentPeriod } = usePerformanceRewards();
  return currentPeriod && { fromDate: currentPeriod.startDate, toDate: currentPeriod.endDate };
}
