import { parseUtcText } from '../../../core/dates/formatDates';
import { sendOnce } from '../../../core/rest/sendOnce';
import { removeTags } from '../../../ui/text/stripTags';

interface SentText {
  title?: string;
  /** HTML. */
  message: string;
  /** Of a comment. */
  postId?: string;
}

interface StoredText {
  title?: string | null;
  message?: string | null;
  createdDate?: string | null;
}

/** Sends what somebody has written, once: see `sendOnce`. What may have arrived is looked for among the newest texts. */
export function sendTextOnce<Sent extends SentText>(
  sent: Sent,
  send: (sent: Sent) => Promise<unknown>,
  fetchNewest: (sent: Sent) => Promise<StoredText[]>,
) {
  const fetchSame = async (earliest: number) =>
    (await fetchNewest(sent)).filter(
      (stored) => isSame(stored, sent) && parseUtcText(stored.createdDate ?? '').valueOf() > earliest,
    );
  return sendOnce<unknown>(
    sent,
    () => send(sent),
    async (earliest, countBefore) => (await fetchSame(earliest))[countBefore],
    {
      // The server's records don't say whom a text was for, or with which picture: the same words count together.
      likeness: { postId: sent.postId, title: sent.title, text: readText(sent.message) },
      countLeft: async (earliest) => (await fetchSame(earliest)).length,
    },
  );
}

const isSame = (stored: StoredText, sent: SentText) =>
  (!sent.title || stored.title === sent.title) && readText(stored.message) === readText(sent.message);

const readText = (html?: string | null) => removeTags(html ?? '').trim();
