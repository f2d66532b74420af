import { shallowEqual } from 'react-redux';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { locateWorker, type WorkerDay } from './locateWorker';

interface Located {
  day: WorkerDay;
  now: number;
  worker: ReturnType<typeof locateWorker>;
}

const located = new WeakMap<ClockRecord[], Located>();

/** Answers as `locateWorker`, but works it out once: dozens of parts of a screen ask whenever they are drawn. */
export function locateOnce(day: WorkerDay, now: number) {
  const known = located.get(day.records);
  if (known?.now === now && isSameDay(known.day, day)) return known.worker;
  const worker = locateWorker(day, now);
  located.set(day.records, { day, now, worker });
  return worker;
}

const isSameDay = (one: WorkerDay, other: WorkerDay) =>
  (Object.keys(one) as (keyof WorkerDay)[]).every((field) => shallowEqual(one[field], other[field]));
