import { readAmounts, readNumbers, readRecords } from '../../../core/rest/readRecords';
import type { HistoryEvent } from './historyRecords';

const AMOUNTS = ['fromMinutes', 'toMinutes', 'fromAmount', 'toAmount', 'cashTipAmount'] as const;

/** A change of a day with its figures. That of the standby list says yes or no and has none. */
export function readEvent(event: HistoryEvent): HistoryEvent {
  const { data } = event;
  if (!data || typeof data !== 'object') return event;
  const { changeRequestHistory: changes } = data;
  return {
    ...event,
    data: {
      ...readNumbers(readAmounts(data, ...AMOUNTS), 'majorVersion'),
      // Without any, the punch itself is what has happened: an empty list says that nothing has.
      changeRequestHistory: changes ? readRecords(changes) : undefined,
    },
  };
}
