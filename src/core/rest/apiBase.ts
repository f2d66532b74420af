import { appKeyValueStore } from '../storage/keyValueStores';

export const DEFAULT_API_PATH = '/tavrin/';

/** How long the API may take to answer. */
export const TIMEOUT_MS = 25_000;

/** For every call to the API: another origin would receive the session with it, and at sign-in the password. */
export const NO_REDIRECT: RequestInit = { redirect: 'error' };

/** What a screen knows of the API's address. */
export interface ApiAddress {
  /** The host's, or one that the API has named to somebody who is signing in. */
  apiPath?: string;
  /** It is such a one: it counts on this screen alone until they have signed in there. */
  isApiPathTried?: boolean;
}

/** The address below which every request goes: where somebody signs in just now, or has before, else the host's. */
export function getApiBase({ apiPath = DEFAULT_API_PATH, isApiPathTried }: ApiAddress = {}) {
  const kept = isApiPathTried ? undefined : appKeyValueStore.get<unknown>('apiPath');
  const base = kept && typeof kept === 'string' && isSafeApiPath(kept, apiPath) ? kept : apiPath;
  return base.endsWith('/') ? base : `${base}/`;
}

/** Whether a session may travel to this address: nobody reads along over https, or on the way there already is. */
export function isSafeApiPath(apiPath: string, hostApiPath = DEFAULT_API_PATH) {
  const url = parseUrl(apiPath);
  const ownOrigins = [location.origin, parseUrl(hostApiPath)?.origin];
  return Boolean(url && (url.protocol === 'https:' || ownOrigins.includes(url.origin)));
}

function parseUrl(address: string) {
  try {
    return new URL(address, location.href);
  } catch {
    return undefined;
  }
}
