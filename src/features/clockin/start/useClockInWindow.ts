import { moment } from '../../../core/dates/moment';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useTickingNow } from '../time/useTickingNow';

/** Whether the worker is too early or too late for a shift, and whether the location lets them in all the same. */
export function useClockInWindow({ businessId, startDate }: Partial<Shift>) {
  const now = moment(useTickingNow());
  const config = useLocationTAConfig(businessId);
  const { earlyClockInTolerance = 0, lateClockInTolerance = 0 } = config;
  // `moment(undefined)` is this moment: a shift without a start would be early for ever.
  const start = moment(startDate ?? null);
  const isEarly = now.isBefore(start.clone().subtract(earlyClockInTolerance, 'minutes'));
  const isLate = now.isAfter(start.clone().add(lateClockInTolerance, 'minutes'));
  return {
    isEarly,
    isLate,
    isTooEarly: isEarly && !config.allowEarlyClockIn,
    isTooLate: isLate && !config.allowLateClockIn,
  };
}
