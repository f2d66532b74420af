import { appKeyValueStore2 } from '../storage/keyValueStores';
import { isRefusal } from './createApiClient';

/** What may have arrived. It outlives its screen, as drafts do: somebody may come back and send once more. */
const unsettled = new Set(appKeyValueStore2.get<string[]>('unsettled'));

/**
 * Sends what must not arrive twice, and fails when `send` does. The server may have it all the same, when only its answer
 * was lost: before the same content goes out again, `findArrived` looks for it there. What it finds counts as the answer;
 * without anything (undefined) the content is sent. When it fails, nothing is sent, since nobody knows.
 *
 * `content` says what goes where. It stays on the phone until the web view closes, so no secrets.
 */
export async function sendOnce<Answer>(
  content: unknown,
  send: () => Promise<Answer>,
  findArrived: () => Promise<Answer | undefined>,
): Promise<Answer> {
  const key = JSON.stringify(content);
  const arrived = unsettled.has(key) ? await findArrived() : undefined;
  settle(key, false);
  try {
    const answer = arrived === undefined ? await send() : arrived;
    settle(key, true);
    return answer;
  } catch (error) {
    if (isRefusal(error)) settle(key, true);
    throw error;
  }
}

function settle(key: string, isSettled: boolean) {
  if (isSettled) unsettled.delete(key);
  else unsettled.add(key);
  appKeyValueStore2.set('unsettled', [...unsettled]);
}
