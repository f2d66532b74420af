import type { ApiClient } from './ApiClient';

const running = new WeakMap<ApiClient, Map<string, Promise<unknown>>>();

/** Those who ask for the same thing at the same time share one request. `name` says what it is. */
export function shareRequest<Answer>(api: ApiClient, name: string, request: () => Promise<Answer>) {
  const requests = running.get(api) ?? new Map<string, Promise<unknown>>();
  running.set(api, requests);
  const shared = requests.get(name) ?? request().finally(() => requests.delete(name));
  requests.set(name, shared);
  return shared as Promise<Answer>;
}
