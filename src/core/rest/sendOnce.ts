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

/**
 * Sends what must not arrive twice, and fails when `send` does. The server may have it all the same, when only its answer
 * was lost: before the same content goes out again, `findArrived` looks for it there. What it finds counts as the answer;
 * without anything (undefined) the content is sent. When it fails, nothing is sent, since nobody knows. `earliest`
 * tells it from the same sent long ago, however late somebody tries again: nothing can have arrived before, by the server's
 * clock. `countBefore` says how often the same has arrived since then, before this try. Where `findArrived` looks at less
 * than the content, `likeness` says at what: the same news may have gone to other people just before.
 *
 * `content` says what goes where. It stays on the phone until the web view closes, so no secrets.
 */
export async function sendOnce<Answer>(
  content: unknown,
  send: () => Promise<Answer>,
  findArrived: (earliest: number, countBefore: number) => Promise<Answer | undefined>,
  likeness = content,
): Promise<Answer> {
  const key = JSON.stringify(content);
  const firstSentAt = unsettled.get(key);
  const likeKey = JSON.stringify(likeness);
  const before = arrivals.get(likeKey) ?? [];
  const arrived = firstSentAt === undefined ? undefined : await findSince(firstSentAt - CLOCK_TOLERANCE_MS);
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

  function findSince(earliest: number) {
    return findArrived(earliest, before.filter((time) => time > earliest).length);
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
