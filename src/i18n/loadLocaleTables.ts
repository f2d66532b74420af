import localeBundles from 'virtual:locale-bundles';
import type { LocaleTables } from './localeFiles';

const loads = new Map<string, Promise<LocaleTables>>();

/**
 * The tables of a locale that come first, or the rest of them, in one fetch however often they are asked for. A
 * locale without texts needs none.
 */
export function loadLocaleTables(code: string, part: 'first' | 'rest' = 'first') {
  const name = part === 'rest' ? `${code}-rest` : code;
  const load = loads.get(name) ?? fetchTables(name);
  loads.set(name, load);
  return load;
}

async function fetchTables(name: string, pausesMs = [500, 2000]): Promise<LocaleTables> {
  try {
    return (await localeBundles[name]?.())?.default ?? {};
  } catch (error) {
    const [pauseMs, ...laterPausesMs] = pausesMs;
    if (pauseMs === undefined) throw error;
    // A page without its texts is useless, and a weak signal often comes back within seconds.
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    return fetchTables(name, laterPausesMs);
  }
}
