import timeZones from 'virtual:time-zones';
import moment from 'moment-timezone/moment-timezone';
import { LONG_DATE_FORMATS } from './longDateFormats';

export type { Duration, Moment, MomentInput } from 'moment';
/**
 * The date library, with zone data from five years ago to five years ahead. Its values change in place: `clone()`
 * one before you add to it.
 */
export { moment };

/** Date locales of ours that take their words from one of the library's. */
const PARENTS: Record<string, string> = { 'en-us24': 'en', 'en-za': 'en', 'fr-fr': 'fr', no: 'nb' };

let weekStart: number | undefined;

addTimeZones();
readMillisecondsAsText();
switchDateLocale('en');

/**
 * Puts the zones where the library looks them up by name. `moment.tz.add` would also prepare lists for guessing the
 * phone's zone, which nobody needs.
 */
function addTimeZones() {
  const { _zones: known } = moment.tz as unknown as { _zones: Record<string, string> };
  for (const zone of timeZones) {
    const [names = ''] = zone.split('|', 1);
    const data = zone.slice(names.length);
    for (const name of names.split(' ')) known[name.toLowerCase().replaceAll('/', '_')] = name + data;
  }
}

/**
 * Some servers send all numbers as text, also milliseconds since 1970. The library asks `createFromInputFallback` about
 * a text in which it finds no date.
 */
function readMillisecondsAsText() {
  const library = moment as unknown as {
    createFromInputFallback: (config: { _i: string; _d?: Date }) => void;
  };
  const guess = library.createFromInputFallback;
  library.createFromInputFallback = (config) => {
    if (/^\d{12,}$/.test(config._i)) config._d = new Date(Number(config._i));
    else guess(config);
  };
}

/** Makes a date locale current. Its data must be there already: screens use `startDates`, which loads it. */
export function switchDateLocale(name: string) {
  const changes: Record<string, unknown> = {
    longDateFormat: LONG_DATE_FORMATS[name] ?? {},
    // In place of "Invalid date", in whatever language.
    invalidDate: '--',
  };
  if (moment.locales().includes(name)) moment.updateLocale(name, changes);
  else moment.defineLocale(name, { ...changes, parentLocale: PARENTS[name] });
  moment.locale(name);
  if (weekStart !== undefined) setWeekStart(weekStart);
}

/**
 * From now on dates are those of a business: in its time zone, with weeks that start on its day (0 is Sunday).
 * Values made before keep the old settings.
 */
export function setBusinessCalendar(timeZone: string | undefined, firstDayOfWeek: number) {
  moment.tz.setDefault(timeZone);
  setWeekStart(firstDayOfWeek);
}

/** The library keeps the week start with each locale, so a change of locale would lose it. */
function setWeekStart(day: number) {
  weekStart = day;
  moment.updateLocale(moment.locale(), { week: { dow: day, doy: moment.localeData().firstDayOfYear() } });
}
