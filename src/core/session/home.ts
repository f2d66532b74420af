import type { Home } from '../rest/apiBase';
import { appKeyValueStore } from '../storage/keyValueStores';

const API_PATH = 'apiPath';
const KEPT_AT = 'apiPathKeptAt';

/** The address where somebody has signed in on this phone, if it isn't the host's. */
export function readHome(): Home | undefined {
  const apiPath = appKeyValueStore.get<unknown>(API_PATH);
  if (!apiPath || typeof apiPath !== 'string') return undefined;
  return { apiPath, keptAt: appKeyValueStore.get<number>(KEPT_AT) };
}

/** Has screens that open from now on send their calls to this address. */
export function keepHome(apiPath: string): Home {
  const keptAt = Date.now();
  appKeyValueStore.set(KEPT_AT, keptAt);
  appKeyValueStore.set(API_PATH, apiPath);
  return { apiPath, keptAt };
}

/** Forgets the address, unless somebody has signed in since, in another web view: all share their storage. */
export function forgetHome(home?: Home) {
  if (home?.keptAt !== appKeyValueStore.get<number>(KEPT_AT)) return;
  appKeyValueStore.remove(KEPT_AT);
  appKeyValueStore.remove(API_PATH);
}
