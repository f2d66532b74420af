import { readNumber, readRecords } from '../../../core/rest/readRecords';
import type { Shift } from './clockRecords';

/** Shifts from the server. Where the start or the end is missing it is unknown, and not midnight. */
export const readShifts = (shifts?: (Shift | null)[] | null): Shift[] =>
  readRecords(shifts).map((shift) => ({
    ...shift,
    startMin: readNumber(shift.startMin),
    endMin: readNumber(shift.endMin),
  }));
