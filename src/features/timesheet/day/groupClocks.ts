import type { ClockPair } from '../api/dayRecords';
import type { ClockEntry } from './ClockEntryList';

/** A stretch of work at one place in one role, named after its first punch. */
export interface ClockGroup {
  workerRole?: string | null;
  locationId?: string;
  locationName?: string;
  list: ClockEntry[];
}

/** Cuts the punches of a day after each clock-out and each transfer. The last stretch may still go on. */
export function groupClocks(pairs: ClockPair[]): ClockGroup[] {
  const groups: ClockEntry[][] = [[]];
  for (const punch of pairs.flatMap((pair) => [pair.in, pair.out])) {
    if (!punch?.clockType) continue;
    groups.at(-1)?.push(punch);
    if (punch.clockType === 'ShiftEnd' || punch.clockType === 'TransitionOut') groups.push([]);
  }
  return groups.flatMap((list) => {
    const [first] = list;
    if (!first) return [];
    const { workerRole, clockInLocation: locationId, clockInLocationName: locationName } = first;
    return [{ workerRole, locationId, locationName, list }];
  });
}
