import { buildQuery } from '../../../core/rest/buildQuery';
import { callPath } from '../../../core/rest/callPath';

const SHOWN_DAYS = 60;
const MS_PER_HOUR = 60 * 60 * 1000;

const describeWorker = (workerId: string) => callPath`worker/${workerId}`;

export const describeLedgers = (workerId: string, isCascading = false) =>
  isCascading
    ? `accrual/${describeWorker(workerId)}/timeOffTypeGroup`
    : `${describeWorker(workerId)}/accruedLedger`;

/**
 * The requests of the last weeks and all to come. The path changes once an hour only, so that the screen's own call
 * finds the early answer by it.
 */
export function describeRequests(workerId: string) {
  const thisHour = Math.floor(Date.now() / MS_PER_HOUR) * MS_PER_HOUR;
  const fromDate = new Date(thisHour - SHOWN_DAYS * 24 * MS_PER_HOUR).toISOString();
  return `${describeWorker(workerId)}/timeOffRequest?${buildQuery({ fromDate, size: 200 })}`;
}
