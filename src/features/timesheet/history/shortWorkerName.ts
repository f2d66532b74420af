import { formatShortName } from '../../../ui/people/formatName';
import type { HistoryActor } from '../api/historyRecords';

/** Dana W., set apart: in a sentence that runs the other way, the full stop would stand before the name. */
export function shortWorkerName(actor?: HistoryActor | null) {
  const name = formatShortName(actor ?? {});
  return name && `\u2068${name}\u2069`;
}

/** The system made the change itself. */
export const isSystem = (actor?: HistoryActor | null) => actor?.workerId === 'Tavrin';
