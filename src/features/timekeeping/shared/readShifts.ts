import { readNumbers, readRecords } from '../../../core/rest/readRecords';
import type { Shift } from './clockRecords';

/**
 * The planned shifts of an answer, in which the server also sends the deleted ones. A missing start or end is unknown,
 * and not midnight; a break needs both.
 */
export const readShifts = (shifts?: (Shift | null)[] | null): Shift[] =>
  readRecords(shifts)
    .filter(({ status }) => status !== 'Deleted')
    .map((shift) => ({
      ...readNumbers(shift, 'startMin', 'endMin'),
      breaks: readRecords(shift.breaks)
        .map((one) => readNumbers(one, 'startMin', 'endMin'))
        .filter(({ startMin, endMin }) => startMin !== undefined && endMin !== undefined),
      shiftSegments: {
        ...shift.shiftSegments,
        segments: readRecords(shift.shiftSegments?.segments, { offset: 0 }),
      },
    }));
