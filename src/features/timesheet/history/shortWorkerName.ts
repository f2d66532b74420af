import type { HistoryActor } from '../api/historyRecords';

/** Dana W. */
export function shortWorkerName({ firstName, lastName }: HistoryActor = {}) {
  return [firstName, lastName && `${lastName.charAt(0)}.`].filter(Boolean).join(' ');
}

/** The system made the change itself. */
export const isSystem = (actor?: HistoryActor) => actor?.workerId === 'Tavrin';
