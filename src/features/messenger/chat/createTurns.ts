import { shareRuns } from '../../../core/platform/shareRuns';
import type { Entry } from './outboxEntries';

interface Turns {
  /** The messages on their way to the conversation, in the order in which they were written. */
  read: () => Entry[];
  /** Sends a message. Never fails: one that didn't go waits again. Calls `onStart` once the client has the message. */
  deliver: (entry: Entry, onStart?: () => void) => Promise<void>;
  /** Shows that a message has not gone yet. */
  hold: (entry: Entry) => void;
  countLostConnections: () => number;
}

/**
 * Gives the function that sends what waits in a conversation, in the order in which it was written. Texts don't wait
 * for uploads. It ends when all has been answered.
 */
export function createTurns({ read, deliver, hold, countLostConnections }: Turns) {
  const findWaiting = (isFile: boolean) =>
    read().filter(({ isWaiting, file }) => isWaiting && Boolean(file) === isFile);

  async function sendEach(isFile: boolean, send: (entry: Entry) => Promise<unknown>) {
    for (const { messageId } of findWaiting(isFile)) {
      const find = () => findWaiting(isFile).find((one) => one.messageId === messageId);
      const entry = find();
      // Somebody may have dropped it meanwhile.
      if (!entry) continue;
      await send(entry);
      // The messages behind one that has failed wait, too.
      if (find()) return findWaiting(isFile).forEach(hold);
    }
  }

  let answered: Promise<unknown> = Promise.resolve();
  let lostBefore = countLostConnections();

  // No text waits for the answer to the one before: whoever writes five and leaves has sent five.
  async function handOver(entry: Entry) {
    if (lostBefore < countLostConnections()) {
      // A lost connection may have swallowed the texts before, which shows only later. This one must not overtake them.
      await answered;
      lostBefore = countLostConnections();
      if (findWaiting(false)[0]?.messageId !== entry.messageId) return;
    }
    await new Promise<void>((goOn) => {
      answered = Promise.all([answered, deliver(entry, goOn).then(goOn)]);
    });
  }

  const startTexts = shareRuns(() => sendEach(false, handOver));
  const sendTexts = () => startTexts().then(() => answered);
  const sendFiles = shareRuns(async () => {
    // A text stands before the files that were sent with it.
    await sendTexts();
    await sendEach(true, (entry) => deliver(entry));
  });
  return () => Promise.all([sendTexts(), sendFiles()]);
}
