import { appKeyValueStore2 } from '../storage/keyValueStores';
import { isRefusal } from './createApiClient';

/** Something that was sent and got no answer: the server may have it. */
export interface Try<Sent, Before> {
  sent: Sent;
  /** What the server had before the first try. */
  before: Before;
}

interface SendOptions<Sent, Before, Answer> {
  /** What is done, and by whom, for others use the same phone: "comment of member-2 on post-1". */
  name: string;
  /** Stays on the phone until the web view closes, like `before`, so no secrets. */
  sent: Sent;
  /** Whether an earlier try of this name was for the same thing, which somebody has only corrected since. */
  isAgain?: (earlier: Sent) => boolean;
  /**
   * Notes what the server has before the first try, so that something alike from long ago isn't taken for it: see
   * `knownRecords`. It should not ask the server: the app may close the page right after a tap, before an answer lets
   * `send` begin.
   */
  noteBefore: () => Before | Promise<Before>;
  send: () => Promise<Answer>;
  findArrived: (tries: Try<Sent, Before>[], before: Before) => Promise<Answer | undefined>;
}

/** The tries without an answer, by name. They outlive their screen: somebody may come back and send once more. */
const unsettled = new Map(
  Object.entries(appKeyValueStore2.get<Record<string, Try<unknown, unknown>[]>>('unsettled tries') ?? {}),
);

const read = (name: string) => unsettled.get(name) ?? [];

function write(name: string, tries: Try<unknown, unknown>[]) {
  if (tries.length) unsettled.set(name, tries);
  else unsettled.delete(name);
  appKeyValueStore2.set('unsettled tries', Object.fromEntries(unsettled));
}

/**
 * Sends what must not arrive twice, and fails when `send` does. The server may have it all the same, when only its
 * answer was lost: before somebody's next try goes out, `findArrived` looks for the earlier ones there. What it gives
 * counts as the answer; without anything (undefined) the new one is sent. When it fails, nothing is sent, since nobody
 * knows.
 */
export async function sendOnce<Sent, Before, Answer>(options: SendOptions<Sent, Before, Answer>) {
  const { name, sent, isAgain = () => true, noteBefore, send, findArrived } = options;
  const earlier = (read(name) as Try<Sent, Before>[]).filter((one) => isAgain(one.sent));
  const before = earlier[0] ? earlier[0].before : await noteBefore();
  const latest = { sent, before };
  const settle = (...tries: unknown[]) =>
    write(
      name,
      read(name).filter((one) => !tries.includes(one)),
    );

  write(name, [...read(name), latest]);
  let isSent = false;
  try {
    let answer = earlier.length ? await findArrived(earlier, before) : undefined;
    if (answer === undefined) {
      isSent = true;
      answer = await send();
    }
    settle(...earlier, latest);
    return answer;
  } catch (error) {
    // The earlier ones haven't arrived, either: `findArrived` has looked for them before this one was sent.
    if (isRefusal(error)) settle(latest, ...(isSent ? earlier : []));
    throw error;
  }
}

/** Whether an earlier try got no answer. The server may refuse the next one only because it has that one. */
export const isUnsettled = (name: string) => read(name).length > 0;
