import { moment } from '../../../core/dates/moment';
import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';

const MINUTE_MS = 60_000;

/** The punches from one clock-in to its clock-out, and where and as what the worker was by the end. */
export interface ShiftRun {
  workerRole: string | null;
  locationId: string;
  locationName?: string;
  progress: ClockRecord[];
  /** With which they came to that place. */
  arrival: ClockRecord;
  /** The planned one that they came for. */
  shift?: Shift;
}

/** When the worker really punched, whatever the timesheet has made of it since. */
export function getPunchTime({ originalClockTime, clockTime }: ClockRecord) {
  return moment(originalClockTime ?? clockTime);
}

export const getLastPunch = ({ progress, arrival }: ShiftRun) => progress.at(-1) ?? arrival;

/** Whether nobody is on the clock any more after this punch. */
export const hasLeft = ({ clockType }: ClockRecord) =>
  clockType === 'ShiftEnd' || clockType === 'TransitionOut';

/** Splits punches after each clock-out, and before each clock-in: somebody may have forgotten the clock-out. */
export function buildShiftRuns(records: ClockRecord[]): ShiftRun[] {
  const runs: ClockRecord[][] = [];
  records.forEach((record, index) => {
    const isFirst = record.clockType === 'ShiftBegin' || records[index - 1]?.clockType === 'ShiftEnd';
    if (index === 0 || isFirst) runs.push([]);
    runs.at(-1)?.push(record);
  });
  return runs.map(describeRun);
}

function describeRun(progress: ClockRecord[]): ShiftRun {
  const arrivalIndex = progress.findLastIndex(
    ({ clockType }) => clockType === 'ShiftBegin' || clockType === 'TransitionIn',
  );
  // A terminal may leave the role or the place out of a break.
  const sinceArrival = progress.slice(Math.max(arrivalIndex, 0));
  const [arrival] = sinceArrival as [ClockRecord];
  const place = sinceArrival.findLast(({ clockInLocation }) => clockInLocation) ?? arrival;
  return {
    workerRole: sinceArrival.findLast(({ workerRole }) => workerRole)?.workerRole ?? null,
    locationId: place.clockInLocation,
    locationName: place.clockInLocationName,
    progress,
    arrival,
  };
}

/** The place of the last clock-in in the list. Whoever clocks in as they clock out has only moved on, and works since before. */
export const findBeginOfWork = (records: ClockRecord[]) =>
  records.findLastIndex((record, index) => {
    const before = records[index - 1];
    const hasMoved =
      before?.clockType === 'ShiftEnd' && getPunchTime(record).diff(getPunchTime(before)) < MINUTE_MS;
    return record.clockType === 'ShiftBegin' && !hasMoved;
  });

/** How long somebody has worked from clock-in to clock-out, without breaks. 0 while the run goes on. */
export function measureWorkedMinutes({ progress }: ShiftRun) {
  const begin = progress.findIndex(({ clockType }) => clockType === 'ShiftBegin');
  const end = progress.findLastIndex(({ clockType }) => clockType === 'ShiftEnd');
  if (begin === -1 || end === -1) return 0;
  const breaks = progress.slice(begin + 1, end);
  return breaks.reduce(
    (minutes, record, index) => (index % 2 ? minutes - minutesBetween(breaks[index - 1], record) : minutes),
    minutesBetween(progress[begin], progress[end]),
  );
}

function minutesBetween(from?: ClockRecord, to?: ClockRecord) {
  return Math.round((toMs(to?.clockTime) - toMs(from?.clockTime)) / MINUTE_MS);
}

/** Takes dates in each form that servers send. */
export const toMs = (date?: number | string) => moment(date ?? 0).valueOf();
