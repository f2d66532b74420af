import type { ApiClient } from './ApiClient';
import { forgetEarlyAnswers } from './earlyAnswers';

interface SharedRequest {
  answer: Promise<unknown>;
  isRunning: boolean;
}

/** The newest request of each name. */
const requests = new WeakMap<ApiClient, Map<string, SharedRequest>>();

/** Those who ask for the same thing at the same time share one request. `name` says what it is. */
export function shareRequest<Answer>(api: ApiClient, name: string, request: () => Promise<Answer>) {
  const latest = requests.get(api)?.get(name);
  return latest?.isRunning ? (latest.answer as Promise<Answer>) : send(api, name, request);
}

/**
 * `shareRequest` for after a change. It always asks: an answer that is on its way may know nothing of the change, so
 * those who wait for that one get the new one, too.
 */
export function askAnew<Answer>(api: ApiClient, name: string, request: () => Promise<Answer>) {
  forgetEarlyAnswers();
  return send(api, name, request);
}

function send<Answer>(api: ApiClient, name: string, request: () => Promise<Answer>) {
  const named = requests.get(api) ?? new Map<string, SharedRequest>();
  requests.set(api, named);
  const findNewer = () => (named.get(name) === own ? undefined : named.get(name)?.answer);
  const own: SharedRequest = { isRunning: true, answer: Promise.resolve() };
  named.set(name, own);
  const answer = request()
    .finally(() => {
      own.isRunning = false;
    })
    .then(
      (found) => findNewer() ?? found,
      (error: unknown) => findNewer() ?? Promise.reject(error),
    );
  own.answer = answer;
  return answer as Promise<Answer>;
}
