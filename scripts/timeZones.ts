import library from 'moment-timezone/builds/moment-timezone-with-data-10-year-range.js';
import type { Plugin } from 'vite';

const LIST = 'virtual:time-zones';

/**
 * Vite plugin: the data of the date library's time zones, from five years ago to five years ahead. The library's own list
 * is longer, and a slow phone takes 40 ms to read it: it also says which country has which zone, and which zone a phone may
 * be in.
 */
export const timeZones = (): Plugin => ({
  name: 'time-zones',
  resolveId: (id) => (id === LIST ? `\0${LIST}` : undefined),
  load: (id) => (id === `\0${LIST}` ? `export default ${JSON.stringify(listZones())}` : undefined),
});

/** As the library writes a zone, but with the names of all that have the same clocks: "Europe/Paris Europe/Monaco|CET …". */
function listZones() {
  const { _zones: zones, _links: links } = library.tz as unknown as Record<string, Record<string, string>>;
  const names = new Map<string, string[]>();
  for (const name of library.tz.names()) {
    const key = name.toLowerCase().replaceAll('/', '_');
    const zone = zones?.[key] ?? zones?.[links?.[key] ?? ''] ?? '';
    const data = zone.slice(zone.indexOf('|'));
    names.set(data, [...(names.get(data) ?? []), name]);
  }
  return [...names].map(([data, sharing]) => sharing.join(' ') + data);
}
