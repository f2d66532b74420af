import { appKeyValueStore } from '../storage/keyValueStores';

export const DEFAULT_API_PATH = '/tavrin/';

/** How long the API may take to answer. */
export const TIMEOUT_MS = 25_000;

/** For every call to the API: another origin would receive the session with it, and at sign-in the password. */
export const NO_REDIRECT: RequestInit = { redirect: 'error' };

/** Hosts besides the page's own and the host app's that may serve the API: "api.example.com, *.example.org". */
const ALLOWED_HOSTS = (import.meta.env.VITE_API_HOSTS ?? '').split(',').map((host: string) => host.trim());

/**
 * The address below which every request goes: one that a person has chosen while signing in, else the host's.
 * The session travels there, so a chosen address that may not serve the API is passed over.
 */
export function getApiBase(hostApiPath = DEFAULT_API_PATH) {
  const chosen = appKeyValueStore.get<unknown>('apiPath');
  const isUsable = chosen && typeof chosen === 'string' && isAllowedApiPath(chosen, hostApiPath);
  const base = isUsable ? chosen : hostApiPath;
  return base.endsWith('/') ? base : `${base}/`;
}

/** Whether the API may be at this address: on the page's own origin, on the host app's, or on an allowed host over https. */
export function isAllowedApiPath(apiPath: string, hostApiPath = DEFAULT_API_PATH) {
  const url = parseUrl(apiPath);
  if (!url) return false;
  const { origin, protocol, hostname } = url;
  const isTrusted = origin === location.origin || origin === parseUrl(hostApiPath)?.origin;
  return (
    isTrusted || (protocol === 'https:' && ALLOWED_HOSTS.some((host: string) => matches(hostname, host)))
  );
}

function matches(hostname: string, allowed: string) {
  return allowed.startsWith('*.') ? hostname.endsWith(allowed.slice(1)) : hostname === allowed;
}

function parseUrl(address: string) {
  try {
    return new URL(address, location.href);
  } catch {
    return undefined;
  }
}
