import type { ClockRow } from '../state/clocksV2Slice';
import type { ClockLineProps } from './ClockLine';
import { useFindDayRoles } from './useDayLookups';

/**
 * Gives the function that moves a clock to another place. A work role that the place doesn't have is to be chosen anew.
 */
export function useChangePlace({ row, editRow }: Pick<ClockLineProps, 'row' | 'editRow'>) {
  const findRoles = useFindDayRoles();
  const change = (edit: (current: ClockRow) => ClockRow) =>
    editRow(row, (rows, index) => rows.map((each, at) => (at === index ? edit(each) : each)));

  return async (place: Partial<ClockRow>) => {
    const { workerRole } = row;
    // Until it is known whether the new place has the role, the clock has none, and nobody can save it.
    change((current) => ({ ...current, ...place, workerRole: undefined }));
    const roles = await findRoles(place.clockInLocation);
    if (!roles?.some((role) => role.workerRole === workerRole)) return;
    change((current) => {
      // Somebody may have gone on meanwhile: to a third place, or to another role.
      const isWaiting = current.clockInLocation === place.clockInLocation && !current.workerRole;
      return isWaiting ? { ...current, workerRole } : current;
    });
  };
}
