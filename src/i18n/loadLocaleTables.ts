import localeBundles from 'virtual:locale-bundles';
import type { LocaleTables } from './localeFiles';

const loads = new Map<string, Promise<LocaleTables>>();

/** All tables of a locale, in one fetch however often they are asked for. A locale without texts needs none. */
export function loadLocaleTables(code: string) {
  const load = loads.get(code) ?? fetchTables(code);
  loads.set(code, load);
  return load;
}

/** From now on tables are fetched anew, also those that have failed. */
export const forgetLocaleTables = () => loads.clear();

async function fetchTables(code: string, pausesMs = [500, 2000]): Promise<LocaleTables> {
  try {
    return (await localeBundles[code]?.())?.default ?? {};
  } catch (error) {
    const [pauseMs, ...laterPausesMs] = pausesMs;
    if (pauseMs === undefined) throw error;
    // A page without its texts is useless, and a weak signal often comes back within seconds.
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    return fetchTables(code, laterPausesMs);
  }
}
