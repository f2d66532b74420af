import { moment } from '../../../core/dates/moment';
import { isSegmentHead } from '../../timekeeping/shared/clockRecords';
import type { ClockPair } from '../api/dayRecords';
import type { ClockEntry } from './ClockEntryList';

/** A stretch of work at one place in one role, named after its first punch. */
export interface ClockGroup {
  workerRole?: string | null;
  locationId?: string;
  locationName?: string;
  list: ClockEntry[];
}

/**
 * Cuts the punches of a day after each clock-out and each transfer, and before each clock-in: somebody may have
 * forgotten to clock out. The last stretch may still go on.
 */
export function groupClocks(pairs: ClockPair[]): ClockGroup[] {
  const groups: ClockEntry[][] = [[]];
  const punches = pairs.flatMap((pair) => [pair.in ?? {}, pair.out ?? {}]).filter((punch) => punch.clockType);
  for (const [index, punch] of punches.entries()) {
    if (isSegmentHead(punch)) groups.push([]);
    groups.at(-1)?.push(isEndOfWork(punch, punches[index + 1]) ? { ...punch, clockType: 'ShiftEnd' } : punch);
    if (punch.clockType === 'ShiftEnd' || punch.clockType === 'TransitionOut') groups.push([]);
  }
  return groups.flatMap((list) => {
    const [first] = list;
    if (!first) return [];
    const { workerRole, clockInLocation: locationId, clockInLocationName: locationName } = first;
    return [{ workerRole, locationId, locationName, list }];
  });
}

/**
 * Whether somebody left a place and didn't begin at the next one at once: the time between is no work, and has to show.
 */
function isEndOfWork({ clockType, clockTime }: ClockEntry, next?: ClockEntry) {
  if (clockType !== 'TransitionOut' || !clockTime) return false;
  return !next?.clockTime || moment(next.clockTime).diff(clockTime, 'minutes') > 0;
}
