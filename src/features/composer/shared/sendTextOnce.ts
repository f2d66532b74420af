import { hasComeSince, type KnownRecords, noteKnown } from '../../../core/rest/knownRecords';
import { sendOnce } from '../../../core/rest/sendOnce';
import { removeTags } from '../../../ui/text/stripTags';

interface SentText {
  title?: string;
  /** HTML. */
  message: string;
}

export interface StoredText {
  objectId: string;
  title?: string | null;
  message?: string | null;
  createdDate?: string | null;
}

interface SendTextOptions<Sent> {
  /** What kind of text it is, and where it goes. */
  name: string;
  /** Stays the same for as long as somebody writes at one text. */
  draftId: string;
  sent: Sent;
  /** The newest texts of this person: one that may have arrived is looked for among them. */
  fetchNewest: () => Promise<StoredText[]>;
  /** The texts that were there before this one, as far as that is known without asking. */
  findKnown: () => StoredText[] | undefined;
  send: () => Promise<unknown>;
  /** Changes a text that has arrived into the one that is sent now. */
  change: (id: string) => Promise<unknown>;
}

/**
 * Sends what somebody has written, once: see `sendOnce`. When the answer to the first try got lost, and the text has
 * changed before the next one, by a word or by the preview of a link, that changes the text that has arrived.
 */
export function sendTextOnce<Sent extends SentText>({
  name,
  draftId,
  sent,
  fetchNewest,
  findKnown,
  send,
  change,
}: SendTextOptions<Sent>) {
  const { title, message } = sent;
  const content = JSON.stringify(sent);
  return sendOnce({
    name,
    sent: { draftId, title, message, content },
    // Somebody may also close the composer, and write the same text once more.
    isAgain: (earlier) => earlier.draftId === draftId || earlier.content === content,
    noteBefore: () => noteKnown(findKnown()),
    send,
    async findArrived(tries, before: KnownRecords) {
      const newTexts = (await fetchNewest()).filter((stored) => hasComeSince(stored, before));
      // The last try first: it may have changed the first one.
      for (const { sent: earlier } of [...tries].reverse()) {
        const arrived = newTexts.find((stored) => isSame(stored, earlier));
        if (!arrived) continue;
        if (earlier.content !== content) await change(arrived.objectId);
        return arrived;
      }
      return undefined;
    },
  });
}

const isSame = (stored: StoredText, sent: SentText) =>
  (!sent.title || stored.title === sent.title) && readText(stored.message) === readText(sent.message);

const readText = (html?: string | null) => removeTags(html ?? '').trim();
