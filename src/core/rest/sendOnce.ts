import { appKeyValueStore2 } from '../storage/keyValueStores';
import { isRefusal } from './createApiClient';

/**
 * What may have arrived, with the time of its first try in milliseconds. It outlives its screen, as drafts do: somebody may
 * come back and send once more.
 */
const unsettled = new Map(Object.entries(appKeyValueStore2.get<Record<string, number>>('unsettled') ?? {}));

/** When the same arrived before: somebody may say a thing twice on purpose, also after the app has opened the page anew. */
const arrivals = new Map(Object.entries(appKeyValueStore2.get<Record<string, number[]>>('arrivals') ?? {}));

/** A phone's clock may be ahead of the server's by this much. */
const CLOCK_TOLERANCE_MS = 15 * 60 * 1000;

interface OnceOptions {
  /** What `findArrived` looks at, where that is less than the content: the same news may have gone to other people just before. */
  likeness?: unknown;
  /**
   * How much of the same the server still has, where people can delete it. It is asked only when somebody says a thing again
   * that has just arrived.
   */
  countLeft?: (earliest: number) => Promise<number>;
}

/**
 * Sends what must not arrive twice, and fails when `send` does. The server may have it all the same, when only its answer
 * was lost: before the same content goes out again, `findArrived` looks for it there. What it finds counts as the answer;
 * without anything (undefined) the content is sent. When it fails, nothing is sent, since nobody knows. `earliest`
 * tells it from the same sent long ago, however late somebody tries again: nothing can have arrived before, by the server's
 * clock. `countBefore` says how often the same has arrived since then, before this try.
 *
 * `content` says what goes where. It stays on the phone until the web view closes, so no secrets.
 */
export async function sendOnce<Answer>(
  content: unknown,
  send: () => Promise<Answer>,
  findArrived: (earliest: number, countBefore: number) => Promise<Answer | undefined>,
  { likeness = content, countLeft }: OnceOptions = {},
): Promise<Answer> {
  const key = JSON.stringify(content);
  const likeKey = JSON.stringify(likeness);
  const firstSentAt = unsettled.get(key);
  const earliest = (firstSentAt ?? Date.now()) - CLOCK_TOLERANCE_MS;
  let before = arrivals.get(likeKey) ?? [];
  const countSince = () => before.filter((time) => time > earliest).length;
  if (firstSentAt === undefined && countLeft && countSince()) {
    // Without an answer, all count as still there: the send itself may get through.
    const left = await countLeft(earliest).catch(countSince);
    before = before.slice(0, before.length - Math.max(0, countSince() - left));
    arrivals.set(likeKey, before);
  }
  const arrived = firstSentAt === undefined ? undefined : await findArrived(earliest, countSince());
  settle(key, firstSentAt ?? Date.now());
  try {
    const answer = arrived === undefined ? await send() : arrived;
    settle(key);
    arrivals.set(likeKey, [...before, Date.now()]);
    appKeyValueStore2.set('arrivals', Object.fromEntries(arrivals));
    return answer;
  } catch (error) {
    if (isRefusal(error)) settle(key);
    throw error;
  }
}

/** Whether an answer to this content got lost. The server may then refuse it because it has it: that is no reason not to send. */
export const isUnsettled = (content: unknown) => unsettled.has(JSON.stringify(content));

/** Without a time nothing is open any more. */
function settle(key: string, firstSentAt?: number) {
  if (firstSentAt === undefined) unsettled.delete(key);
  else unsettled.set(key, firstSentAt);
  appKeyValueStore2.set('unsettled', Object.fromEntries(unsettled));
}
