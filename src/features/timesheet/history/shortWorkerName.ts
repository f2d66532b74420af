import type { HistoryActor } from '../api/historyRecords';

/** Dana W. */
export function shortWorkerName(actor?: HistoryActor | null) {
  const { firstName, lastName } = actor ?? {};
  return [firstName, lastName && `${lastName.charAt(0)}.`].filter(Boolean).join(' ');
}

/** The system made the change itself. */
export const isSystem = (actor?: HistoryActor | null) => actor?.workerId === 'Tavrin';
