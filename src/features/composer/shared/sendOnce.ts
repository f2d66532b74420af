import { parseUtcText } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { isRefusal } from '../../../core/rest/createApiClient';
import { appKeyValueStore2 } from '../../../core/storage/keyValueStores';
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

/** What may have arrived. It outlives the field and the page, as drafts do: somebody may come back and send once more. */
const unsettled = new Set(appKeyValueStore2.get<string[]>('unsettled'));

function settle(content: string, isSettled: boolean) {
  if (isSettled) unsettled.delete(content);
  else unsettled.add(content);
  appKeyValueStore2.set('unsettled', [...unsettled]);
}

/**
 * Sends what somebody has written, and fails when `send` does. The server may have it all the same, when only its answer
 * was lost. Others would get it twice: before it goes out again unchanged, it is looked for among their newest ones.
 */
export async function sendOnce<Sent extends SentText>(
  sent: Sent,
  send: (sent: Sent) => Promise<unknown>,
  fetchNewest: (sent: Sent) => Promise<StoredText[]>,
) {
  const content = JSON.stringify(sent);
  const hasArrived =
    unsettled.has(content) && (await fetchNewest(sent)).some((stored) => isSame(stored, sent));
  settle(content, false);
  try {
    if (!hasArrived) await send(sent);
    settle(content, true);
  } catch (error) {
    if (isRefusal(error)) settle(content, true);
    throw error;
  }
}

const isSame = (stored: StoredText, sent: SentText) =>
  (!sent.title || stored.title === sent.title) &&
  readText(stored.message) === readText(sent.message) &&
  Math.abs(moment().diff(parseUtcText(stored.createdDate ?? ''), 'minutes')) < RECENT_MINUTES;

const readText = (html?: string | null) => removeTags(html ?? '').trim();
