import { shareRuns } from '../../../core/platform/shareRuns';
import type { Entry } from './outboxEntries';

interface Turns {
  /** The conversation's messages that are on their way, as they were written. */
  read: () => Entry[];
  /** Never fails: what could not be sent waits again. `onStart` says that the client has it. */
  deliver: (entry: Entry, onStart?: () => void) => Promise<void>;
  /** Shows that it has not gone yet. */
  hold: (entry: Entry) => void;
  countLostConnections: () => number;
}

/**
 * Gives the function that sends what waits in a conversation, in the order in which it was written. Texts don't wait for
 * uploads. It ends when all has been answered.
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
      // Those behind one that has failed wait, too.
      if (find()) return findWaiting(isFile).forEach(hold);
    }
  }

  let answered: Promise<unknown> = Promise.resolve();
  let lostBefore = countLostConnections();

  // None waits for the answer to the one before: whoever writes five and leaves has sent five.
  async function handOver(entry: Entry) {
    if (lostBefore < countLostConnections()) {
      // A lost connection may have swallowed those before, which shows only later. This one must not overtake them.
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
