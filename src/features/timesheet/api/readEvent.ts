import { readAmounts, readNumbers, readRecords } from '../../../core/rest/readRecords';
import type { HistoryEvent } from './historyRecords';

const AMOUNTS = ['fromMinutes', 'toMinutes', 'fromAmount', 'toAmount', 'cashTipAmount'] as const;

/** A change of a day with its figures read as numbers. One of the standby list has none: its data is only yes or no. */
export function readEvent(event: HistoryEvent): HistoryEvent {
  const { data } = event;
  if (!data || typeof data !== 'object') return event;
  const { changeRequestHistory: changes } = data;
  return {
    ...event,
    data: {
      ...readNumbers(readAmounts(data, ...AMOUNTS), 'majorVersion'),
      // Absent and empty differ: without a list the punch itself is what has happened, with an empty one nothing is.
      changeRequestHistory: changes ? readRecords(changes) : undefined,
    },
  };
}
