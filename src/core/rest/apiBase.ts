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
  /** The screen's own, whoever signs in elsewhere meanwhile: no other server may hear of its session. */
  home?: Home;
}

/** Where somebody has signed in. */
export interface Home {
  apiPath: string;
  /** Tells it from the same address where somebody else has signed in since. In milliseconds. */
  keptAt?: number;
}

/** The address below which every request goes: where somebody signs in just now, or has before, else the host's. */
export function getApiBase({ apiPath, isApiPathTried, home }: ApiAddress = {}) {
  const given = apiPath || DEFAULT_API_PATH;
  const base = home && !isApiPathTried && isSafeApiPath(home.apiPath, given) ? home.apiPath : given;
  return base.endsWith('/') ? base : `${base}/`;
}

/** Whether a session may travel to this address: nobody reads along over https, or on the way there already is. */
export function isSafeApiPath(apiPath: string, hostApiPath = DEFAULT_API_PATH) {
  const url = parseUrl(apiPath);
  const ownOrigins = [location.origin, parseUrl(hostApiPath)?.origin];
  return Boolean(url && (url.protocol === 'https:' || ownOrigins.includes(url.origin)));
}

export const isSameAddress = (one: string, other: string) => parseUrl(one)?.href === parseUrl(other)?.href;

function parseUrl(address: string) {
  try {
    return new URL(address, location.href);
  } catch {
    return undefined;
  }
}
