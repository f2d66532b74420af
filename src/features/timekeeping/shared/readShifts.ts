import { readNumbers, readRecord, readRecords } from '../../../core/rest/readRecords';
import type { Shift } from './clockRecords';

/** Shifts from the server. Where the start or the end is missing it is unknown, and not midnight. */
export const readShifts = (shifts?: (Shift | null)[] | null): Shift[] =>
  readRecords(shifts, { breaks: [] }).map((shift) => ({
    ...readNumbers(shift, 'startMin', 'endMin'),
    shiftSegments: readRecord(shift.shiftSegments ?? {}, { segments: [] }),
  }));
