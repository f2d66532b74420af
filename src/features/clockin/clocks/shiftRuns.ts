import { moment } from '../../../core/dates/moment';
import { type ClockRecord, isSegmentHead, type Shift } from '../../timekeeping/shared/clockRecords';

const MINUTE_MS = 60_000;

/** The punches from one clock-in to its clock-out, and where and as what the worker was by the end. */
export interface ShiftRun {
  workerRole: string | null;
  locationId: string;
  locationName?: string;
  progress: ClockRecord[];
  /** The punch with which they came to that place and role. */
  arrival: ClockRecord;
  /** What they did before a transfer brought them here. Absent when they came to work. */
  movedFrom?: ShiftRun;
  /** The planned shift that they came for. */
  shift?: Shift;
}

/** When the worker really punched, whatever the timesheet has made of it since. */
export function getPunchTime({ originalClockTime, clockTime }: ClockRecord) {
  return moment(originalClockTime ?? clockTime);
}

export const getLastPunch = ({ progress, arrival }: ShiftRun) => progress.at(-1) ?? arrival;

/** Whether the worker is off the clock after this punch. */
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
  const described: ShiftRun[] = [];
  for (const progress of runs) described.push(describeRun(progress, described.at(-1)));
  return described;
}

function describeRun(progress: ClockRecord[], before?: ShiftRun): ShiftRun {
  const arrivalIndex = Math.max(progress.findLastIndex(isSegmentHead), 0);
  // A terminal may leave the role or the place out of a break.
  const sinceArrival = progress.slice(arrivalIndex);
  const [arrival] = sinceArrival as [ClockRecord];
  const place = sinceArrival.findLast(({ clockInLocation }) => clockInLocation) ?? arrival;
  return {
    workerRole: sinceArrival.findLast(({ workerRole }) => workerRole)?.workerRole ?? null,
    locationId: place.clockInLocation,
    locationName: place.clockInLocationName,
    progress,
    arrival,
    movedFrom: arrivalIndex
      ? describeRun(progress.slice(0, arrivalIndex), before)
      : before && hasMoved(arrival, getLastPunch(before))
        ? before
        : undefined,
  };
}

/** Whether a clock-in is one of a transfer, which follows the clock-out at once: the shift goes on. */
const hasMoved = (record: ClockRecord, before?: ClockRecord) =>
  record.clockType === 'ShiftBegin' &&
  before?.clockType === 'ShiftEnd' &&
  getPunchTime(record).diff(getPunchTime(before)) < MINUTE_MS;

/** The index of the clock-in with which somebody last came to work. Those of transfers don't count. */
export const findBeginOfWork = (records: ClockRecord[]) =>
  records.findLastIndex(
    (record, index) => record.clockType === 'ShiftBegin' && !hasMoved(record, records[index - 1]),
  );

/** The last shift as it was worked: a run for each place and role. */
export function findLastShift(runs: ShiftRun[]) {
  const records = runs.flatMap(({ progress }) => progress);
  const begin = records[findBeginOfWork(records)];
  return runs.slice(runs.findLastIndex(({ progress }) => begin && progress.includes(begin)));
}

/** From the first clock-in to the last clock-out, without breaks. 0 while the shift goes on. */
export function measureWorkedMinutes(shift: ShiftRun[]) {
  const begin = shift[0]?.progress.find(({ clockType }) => clockType === 'ShiftBegin');
  const end = shift.at(-1)?.progress.findLast(({ clockType }) => clockType === 'ShiftEnd');
  if (!begin || !end) return 0;
  return shift.reduce((minutes, run) => minutes - measureBreakMinutes(run), minutesBetween(begin, end));
}

function measureBreakMinutes({ progress }: ShiftRun) {
  const breaks = progress.filter(({ clockType }) => clockType !== 'ShiftBegin' && clockType !== 'ShiftEnd');
  return breaks.reduce(
    (minutes, record, index) => (index % 2 ? minutes + minutesBetween(breaks[index - 1], record) : minutes),
    0,
  );
}

function minutesBetween(from?: ClockRecord, to?: ClockRecord) {
  return Math.round((toMs(to?.clockTime) - toMs(from?.clockTime)) / MINUTE_MS);
}

/** Takes dates in each form that servers send. */
export const toMs = (date?: number | string) => moment(date ?? 0).valueOf();
