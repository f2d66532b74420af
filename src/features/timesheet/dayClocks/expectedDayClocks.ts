import { getMinutesOfDay, setMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { moment } from '../../../core/dates/moment';
import type { Business } from '../../../core/session/sessionRecords';
import type { ScheduleRoleConfig } from '../../timekeeping/api/scheduleRoleApi';
import { isOfBreak, type Shift } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';
import { newClockId } from './clockRows';

export interface Lookups {
  /** Nothing for a location that can't be found. */
  findLocation: (businessId?: string) => Promise<Partial<Business> | undefined>;
  findRole: (businessId?: string, workerRoleInstanceId?: string) => Promise<ScheduleRoleConfig | undefined>;
}

/** The clocks that a day's shifts call for, in the order of their times. */
export async function expectedDayClocks(shifts: Shift[], lookups: Lookups) {
  const planned = shifts.filter(({ startDate }) => startDate);
  const clocks = await Promise.all(
    planned.map(async (shift) => {
      const segments = shift.shiftSegments?.segments ?? [];
      const ofShift = segments.length
        ? await segmentClocks(shift, segments, lookups)
        : await plainShiftClocks(shift, lookups);
      return fillBreakClocks(
        sortClocksByTime([...ofShift, ...breakClocks(shift, ofShift[0]?.clockInTimezone)]),
      );
    }),
  );
  return sortClocksByTime(clocks.flat());
}

type Segments = NonNullable<NonNullable<Shift['shiftSegments']>['segments']>;

/** Each place or role of a shift ends when the next one begins. */
async function segmentClocks(shift: Shift, segments: Segments, lookups: Lookups) {
  const start = moment(shift.startDate);
  const heads = await Promise.all(
    segments.map(async ({ businessId, workerRoleInstanceId, offset = 0 }) => {
      const id = businessId || shift.businessId;
      const [place, role] = await Promise.all([
        describePlace(id, lookups),
        lookups.findRole(id, workerRoleInstanceId),
      ]);
      const clockTime = start.clone().add(offset, 'minutes').valueOf();
      return { ...place, workerRole: role?.workerRole ?? '', workerId: readId(shift), clockTime };
    }),
  );
  const clocks = heads.flatMap((head, index): Omit<ClockRow, 'clockInRecordId'>[] => {
    const before = heads[index - 1];
    if (!before) return [{ ...head, clockType: 'ShiftBegin' }];
    return [
      { ...before, clockType: 'TransitionOut', clockTime: head.clockTime },
      { ...head, clockType: 'TransitionIn' },
    ];
  });
  return withIds([...clocks, { ...heads.at(-1), clockType: 'ShiftEnd', clockTime: toMs(shift.endDate) }]);
}

async function plainShiftClocks(shift: Shift, lookups: Lookups) {
  const place = await describePlace(shift.businessId, lookups);
  const base = { ...place, workerRole: shift.role, workerId: readId(shift) };
  return withIds([
    { ...base, clockType: 'ShiftBegin', clockTime: toMs(shift.startDate) },
    { ...base, clockType: 'ShiftEnd', clockTime: toMs(shift.endDate) },
  ]);
}

/** The clocks of the breaks, with their times only: `fillBreakClocks` adds place and role. */
function breakClocks({ breaks, startDate, startMin }: Shift, timeZone?: string) {
  const start = moment(startDate);
  if (timeZone) start.tz(timeZone);
  // Breaks may count on the clocks of another time zone, and those of a night shift from the day before. The start of
  // the shift, which is known in both ways, tells by how much they are off.
  const ahead = startMin === undefined ? 0 : getMinutesOfDay(start, start) - startMin;
  const at = (minutes: number) => setMinutesOfDay(start, minutes + ahead).valueOf();
  return withIds(
    (breaks ?? []).flatMap(({ type, startMin, endMin }) => [
      { clockType: type === 'Meal' ? 'MealBreakBegin' : 'RestBreakBegin', clockTime: at(startMin) },
      { clockType: type === 'Meal' ? 'MealBreakEnd' : 'RestBreakEnd', clockTime: at(endMin) },
    ]),
  );
}

async function describePlace(businessId: string | undefined, { findLocation }: Lookups) {
  const { timeZone = '', displayName = '' } = (await findLocation(businessId)) ?? {};
  return { clockInLocation: businessId, clockInTimezone: timeZone, clockInLocationName: displayName };
}

/** Clocks of the same moment keep their order. */
const sortClocksByTime = (clocks: ClockRow[]) =>
  [...clocks].sort((one, other) => (one.clockTime ?? 0) - (other.clockTime ?? 0));

/** A break is where the clock before it is. */
function fillBreakClocks(clocks: ClockRow[]) {
  let before: ClockRow | undefined;
  return clocks.map((clock) => {
    before = isOfBreak(clock) ? { ...before, ...clock } : clock;
    return before;
  });
}

const withIds = (clocks: Omit<ClockRow, 'clockInRecordId'>[]): ClockRow[] =>
  clocks.map((clock) => ({ ...clock, clockInRecordId: newClockId() }));

const readId = ({ workerId }: Shift) => workerId as string | undefined;

const toMs = (date: Shift['startDate']) => (date ? moment(date).valueOf() : undefined);
