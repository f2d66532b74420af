import { parseUtcText } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { sendOnce } from '../../../core/rest/sendOnce';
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

/** Sends what somebody has written, once: see `sendOnce`. What may have arrived is looked for among the newest texts. */
export function sendTextOnce<Sent extends SentText>(
  sent: Sent,
  send: (sent: Sent) => Promise<unknown>,
  fetchNewest: (sent: Sent) => Promise<StoredText[]>,
) {
  return sendOnce(
    sent,
    () => send(sent),
    async () => (await fetchNewest(sent)).find((stored) => isSame(stored, sent)),
  );
}

const isSame = (stored: StoredText, sent: SentText) =>
  (!sent.title || stored.title === sent.title) &&
  readText(stored.message) === readText(sent.message) &&
  Math.abs(moment().diff(parseUtcText(stored.createdDate ?? ''), 'minutes')) < RECENT_MINUTES;

const readText = (html?: string | null) => removeTags(html ?? '').trim();
