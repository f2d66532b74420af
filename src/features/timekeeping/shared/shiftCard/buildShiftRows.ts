import { setMinutesOfDay } from '../../../../core/dates/minutesOfDay';
import { type Moment, moment } from '../../../../core/dates/moment';
import type { WorkerRole } from '../../api/settingsCalls';
import type { Shift } from '../clockRecords';

/** A row says when something starts, or how long it takes. Times that nobody knows are absent, such a length is NaN. */
export interface ShiftRow {
  start?: Moment;
  end?: Moment;
  /** Only in a row that says how long something takes. */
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
  const date = moment(startDate ?? shiftStartDate ?? undefined);
  if (!dayOfTheYear) return date.startOf('day');
  // `dayOfTheYear` names no year. Around New Year it may be another one than the shift's start has by the clocks here.
  const days = [-1, 0, 1].map((years) => date.clone().add(years, 'years').dayOfYear(dayOfTheYear));
  const distance = (day: Moment) => Math.abs(day.diff(date));
  return days.reduce((nearest, day) => (distance(day) < distance(nearest) ? day : nearest)).startOf('day');
}

/** The start, the parts and the end of a shift, each part with its length before what follows it. */
export function buildShiftRows(shift: Shift, names: Names): ShiftRow[] {
  const segments = shift.shiftSegments?.segments ?? [];
  const day = findShiftDay(shift);
  const at = (minutes = NaN) => (Number.isNaN(minutes) ? undefined : setMinutesOfDay(day, minutes));
  return segments.length > 1 ? buildSplitRows(shift, names, at) : buildPlainRows(shift, names, at);
}

type ToTime = (minutes?: number) => Moment | undefined;

function buildPlainRows(shift: Shift, { roles, findLocation }: Names, at: ToTime): ShiftRow[] {
  const { startMin, endMin, roleColor: color } = shift;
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
    { minutes: measureMinutes(shift), color },
    { start: at(endMin), color },
  ];
}

function buildSplitRows(shift: Shift, { roles, findLocation }: Names, at: ToTime): ShiftRow[] {
  const { startMin = NaN, endMin } = shift;
  const segments = shift.shiftSegments?.segments ?? [];
  let color = shift.roleColor;
  const rows = segments.flatMap(({ businessId, workerRoleInstanceId, offset }, index) => {
    const role = roles.find((one) => one.workerRoleInstanceId === workerRoleInstanceId);
    const start = index ? offset : 0;
    const next = segments[index + 1]?.offset;
    color = index ? role?.colorCode : color;
    return [
      {
        start: at(startMin + start),
        end: at(next === undefined ? endMin : startMin + next),
        color,
        role: role?.displayName,
        location: findLocation(businessId),
      },
      { minutes: Math.max(0, (next ?? measureMinutes(shift)) - start), color },
    ];
  });
  return [...rows, { start: at(endMin), color }];
}

/**
 * Counts from moment to moment, if known: the clock on the wall may have skipped an hour between, or shown it twice.
 */
function measureMinutes({ startMin = NaN, endMin = NaN, shiftStartDate, shiftEndDate }: Shift) {
  const hasDates = shiftStartDate && shiftEndDate;
  const minutes = hasDates ? moment(shiftEndDate).diff(shiftStartDate, 'minutes') : endMin - startMin;
  return Math.max(0, minutes);
}
