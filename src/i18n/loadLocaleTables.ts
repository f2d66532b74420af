import localeBundles from 'virtual:locale-bundles';
import { retryBriefly } from '../loading/retryBriefly';
import type { LocaleTables } from './localeFiles';

const loads = new Map<string, Promise<LocaleTables>>();

/** All tables of a locale, in one fetch however often they are asked for. A locale without texts needs none. */
export function loadLocaleTables(code: string) {
  const load = loads.get(code) ?? retryBriefly(() => fetchTables(code));
  loads.set(code, load);
  // The next call tries again.
  load.catch(() => loads.delete(code));
  return load;
}

const fetchTables = async (code: string) => (await localeBundles[code]?.())?.default ?? {};
