import { readAmounts, readNumbers } from '../../../core/rest/readRecords';
import type { HistoryEvent } from './historyRecords';

const AMOUNTS = ['fromMinutes', 'toMinutes', 'fromAmount', 'toAmount', 'cashTipAmount'] as const;

/** A change of a day with its figures. That of the standby list says yes or no and has none. */
export function readEvent(event: HistoryEvent): HistoryEvent {
  const { data } = event;
  if (!data || typeof data !== 'object') return event;
  return { ...event, data: readNumbers(readAmounts(data, ...AMOUNTS), 'majorVersion') };
}
