import { formatShortName } from '../../../ui/people/formatName';
import type { HistoryActor } from '../api/historyRecords';

/** Dana W. */
export const shortWorkerName = (actor?: HistoryActor | null) => formatShortName(actor ?? {});

/** The system made the change itself. */
export const isSystem = (actor?: HistoryActor | null) => actor?.workerId === 'Tavrin';
