import type { ClockRow } from '../state/clocksV2Slice';
import type { ClockLineProps } from './ClockLine';
import { useFindDayRoles } from './useDayLookups';

/** Gives the function that moves a clock to another place. A work role that the place doesn't have is to be chosen anew. */
export function useChangePlace({ row, editRow }: Pick<ClockLineProps, 'row' | 'editRow'>) {
  const findRoles = useFindDayRoles();
  const change = (edit: (current: ClockRow) => ClockRow) =>
    editRow(row, (rows, index) => rows.map((each, at) => (at === index ? edit(each) : each)));

  return async (place: Partial<ClockRow>) => {
    change((current) => ({ ...current, ...place }));
    const roles = await findRoles(place.clockInLocation);
    change((current) => {
      const hasRole = roles?.some(({ workerRole }) => workerRole === current.workerRole);
      // Somebody may have gone on to a third place meanwhile.
      const isThere = current.clockInLocation === place.clockInLocation;
      return hasRole || !isThere ? current : { ...current, workerRole: undefined };
    });
  };
}
