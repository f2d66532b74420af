import { useRef } from 'react';
import { parseUtcText } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { isRefusal } from '../../../core/rest/isRefusal';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { removeTags } from '../../../ui/text/stripTags';

interface SentText {
  title?: string;
  /** HTML. */
  message: string;
}

interface StoredText {
  title?: string | null;
  message?: string | null;
  createdDate?: string | null;
}

/** Somebody tries again within this time. It also covers a phone whose clock is a little off. */
const RECENT_MINUTES = 15;

/**
 * Sends what somebody has written, and fails when `send` does. The server may have it all the same, when only its answer
 * was lost. Others would get it twice: before it goes out again unchanged, it is looked for among their newest ones.
 */
export function useSendOnce<Sent extends SentText>(
  send: (sent: Sent) => Promise<unknown>,
  fetchNewest: (sent: Sent) => Promise<StoredText[]>,
) {
  const unsettled = useRef<Sent>(undefined);
  return async (sent: Sent) => {
    const hasArrived =
      isDeepEqual(unsettled.current, sent) &&
      (await fetchNewest(sent)).some((stored) => isSame(stored, sent));
    try {
      if (!hasArrived) await send(sent);
      unsettled.current = undefined;
    } catch (error) {
      unsettled.current = isRefusal(error) ? undefined : sent;
      throw error;
    }
  };
}

const isSame = (stored: StoredText, sent: SentText) =>
  (!sent.title || stored.title === sent.title) &&
  readText(stored.message) === readText(sent.message) &&
  Math.abs(moment().diff(parseUtcText(stored.createdDate ?? ''), 'minutes')) < RECENT_MINUTES;

const readText = (html?: string | null) => removeTags(html ?? '').trim();
