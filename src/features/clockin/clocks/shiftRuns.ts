import type { ClockRecord } from '../../timekeeping/shared/clockRecords';

/** The punches from one clock-in to its clock-out. */
export interface ShiftRun {
  workerRole: string | null;
  locationId: string;
  locationName?: string;
  progress: ClockRecord[];
}

/** Splits punches after each clock-out. Those after the last one are a run too. */
export function buildShiftRuns(records: ClockRecord[]): ShiftRun[] {
  const runs: ClockRecord[][] = [];
  records.forEach((record, index) => {
    if (index === 0 || records[index - 1]?.clockType === 'ShiftEnd') runs.push([]);
    runs.at(-1)?.push(record);
  });
  return runs.map((progress) => {
    const [{ workerRole = null, clockInLocation, clockInLocationName }] = progress as [ClockRecord];
    return { workerRole, locationId: clockInLocation, locationName: clockInLocationName, progress };
  });
}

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
  return Math.round((toMilliseconds(to) - toMilliseconds(from)) / 60_000);
}

const toMilliseconds = (record?: ClockRecord) => new Date(record?.clockTime ?? 0).getTime();
