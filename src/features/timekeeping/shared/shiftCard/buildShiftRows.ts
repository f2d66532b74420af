import { setMinutesOfDay } from '../../../../core/dates/minutesOfDay';
import { type Moment, moment } from '../../../../core/dates/moment';
import type { WorkerRole } from '../../api/settingsCalls';
import type { Shift } from '../clockRecords';

/** A row says when something starts, or how long it takes. */
export interface ShiftRow {
  start?: Moment;
  end?: Moment;
  minutes?: number;
  color?: string;
  role?: string;
  location?: string;
}

interface Names {
  roles: WorkerRole[];
  findLocation: (businessId?: string) => string | undefined;
}

/** The start of the day that the shift belongs to. */
export function findShiftDay({ startDate, shiftStartDate, dayOfTheYear }: Shift) {
  // The day of the year alone would put a shift of last December into the next one.
  const date = moment(startDate ?? shiftStartDate ?? undefined);
  return date.dayOfYear(dayOfTheYear ?? date.dayOfYear()).startOf('day');
}

/** The start, the parts and the end of a shift, each part with its length before what follows it. */
export function buildShiftRows(shift: Shift, names: Names): ShiftRow[] {
  const segments = shift.shiftSegments?.segments ?? [];
  const day = findShiftDay(shift);
  const at = (minutes: number) => setMinutesOfDay(day, minutes);
  return segments.length > 1 ? buildSplitRows(shift, names, at) : buildPlainRows(shift, names, at);
}

type ToTime = (minutes: number) => Moment;

function buildPlainRows(shift: Shift, { roles, findLocation }: Names, at: ToTime): ShiftRow[] {
  const { startMin = 0, endMin = startMin, roleColor: color } = shift;
  const [segment] = shift.shiftSegments?.segments ?? [];
  return [
    {
      start: at(startMin),
      end: at(endMin),
      color,
      role: roles.find(({ name }) => name === shift.role)?.displayName,
      location:
        findLocation(segment?.businessId) ?? shift.businessDisplayName ?? findLocation(shift.businessId),
    },
    { minutes: Math.max(0, endMin - startMin - measureOffsetChange(shift)), color },
    { start: at(endMin), color },
  ];
}

function buildSplitRows(shift: Shift, { roles, findLocation }: Names, at: ToTime): ShiftRow[] {
  const { startMin, endMin } = shift;
  const segments = shift.shiftSegments?.segments ?? [];
  let color = shift.roleColor;
  const rows = segments.flatMap(({ businessId, workerRoleInstanceId, offset }, index) => {
    const role = roles.find((one) => one.workerRoleInstanceId === workerRoleInstanceId);
    const start = index ? offset : 0;
    const end = segments[index + 1]?.offset ?? endMin - startMin;
    color = index ? role?.colorCode : color;
    return [
      {
        start: at(startMin + start),
        end: at(startMin + end),
        color,
        role: role?.displayName,
        location: findLocation(businessId),
      },
      { minutes: end - start, color },
    ];
  });
  return [...rows, { start: at(endMin), color }];
}

/** By how many minutes the clocks go forward during the shift: nobody works these. */
function measureOffsetChange({ shiftStartDate, shiftEndDate }: Shift) {
  if (!shiftStartDate || !shiftEndDate) return 0;
  return moment(shiftEndDate).utcOffset() - moment(shiftStartDate).utcOffset();
}
