export const DEFAULT_API_PATH = '/tavrin/';

/** How long the API may take to answer. */
export const TIMEOUT_MS = 25_000;

/** For every call to the API. A redirect could lead to another server, which would get the session or the password. */
export const NO_REDIRECT: RequestInit = { redirect: 'error' };

/** What a screen knows of the API's address. */
export interface ApiAddress {
  /** The address that the host has passed, or one that the API has named to somebody who is signing in. */
  apiPath?: string;
  /** The API has named `apiPath`. Until somebody has signed in there, it counts on this screen alone. */
  isApiPathTried?: boolean;
  /** Where this screen's person has signed in, whoever signs in elsewhere: no other server may get their session. */
  home?: Home;
}

/** The API's address at which somebody has signed in. */
export interface Home {
  apiPath: string;
  /** When they did, in milliseconds: it tells this sign-in from a later one at the same address. */
  keptAt?: number;
}

/** What every path is appended to: the address where somebody is signing in or has signed in, or else the host's. */
export function getApiBase({ apiPath, isApiPathTried, home }: ApiAddress = {}) {
  const given = apiPath || DEFAULT_API_PATH;
  const base = home && !isApiPathTried && isSafeApiPath(home.apiPath, given) ? home.apiPath : given;
  return base.endsWith('/') ? base : `${base}/`;
}

/** Whether a session may be sent there: only over https, but for the servers of the page and of the host's API. */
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
