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
  /** The same for as long as somebody writes at one text. */
  draftId: string;
  sent: Sent;
  /** The newest texts of this person: one that may have arrived is looked for among them. */
  fetchNewest: () => Promise<StoredText[]>;
  /** Those that were there before, as far as that is known without asking. */
  findKnown: () => StoredText[] | undefined;
  send: () => Promise<unknown>;
  /** Makes of a text that has arrived what somebody has sent since. */
  change: (id: string) => Promise<unknown>;
}

/**
 * Sends what somebody has written, once: see `sendOnce`. Whoever corrects a word before they try again, or gets the preview
 * of a link meanwhile, changes the text that has arrived.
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
    // Somebody may also close what they have written, and write it once more.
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
