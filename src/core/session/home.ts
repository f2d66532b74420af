import type { Home } from '../rest/apiBase';
import { appKeyValueStore } from '../storage/keyValueStores';

const API_PATH = 'apiPath';
const KEPT_AT = 'apiPathKeptAt';

/** Where somebody has signed in on this phone, if that isn't where the host says. */
export function readHome(): Home | undefined {
  const apiPath = appKeyValueStore.get<unknown>(API_PATH);
  if (!apiPath || typeof apiPath !== 'string') return undefined;
  return { apiPath, keptAt: appKeyValueStore.get<number>(KEPT_AT) };
}

/** Has the screens that open from now on ask there. */
export function keepHome(apiPath: string): Home {
  const keptAt = Date.now();
  appKeyValueStore.set(KEPT_AT, keptAt);
  appKeyValueStore.set(API_PATH, apiPath);
  return { apiPath, keptAt };
}

/** Leaves that of whoever has signed in since, in another web view: all share their storage. */
export function forgetHome(home?: Home) {
  if (home?.keptAt !== appKeyValueStore.get<number>(KEPT_AT)) return;
  appKeyValueStore.remove(KEPT_AT);
  appKeyValueStore.remove(API_PATH);
}
