import { redrawTexts } from '../../i18n/redrawTexts';
import { importOnce } from '../../loading/importOnce';
import { keepLoading } from '../../loading/keepLoading';
import { DATE_LOCALES, nameDateLocale } from './dateLocales';

/** Whether the page shows dates and so needs the library. Only a build can tell: in development it always loads. */
let areDatesShown = import.meta.env.DEV;
let localeName = 'en';
let calendar: [timeZone: string | undefined, firstDayOfWeek: number] | undefined;
let lastChange = Promise.resolve();
const lateLocales = new Set<string>();

const loadLibrary = importOnce(() => import('./moment'));

/**
 * Makes the host's locale the date locale of the page. Library and locale data load at the same time, so call it
 * as early as the locale is known. Without a locale the dates stay as they are; until its data come they are English.
 */
export async function startDates(locale?: string, use24h = false) {
  if (!locale) return;
  const name = nameDateLocale(locale, use24h);
  const isChange = areDatesShown && name !== localeName;
  localeName = name;
  await applySettings();
  // An open screen may have drawn its new texts already, with the dates as they still were.
  if (isChange) await redrawTexts();
}

/** From now on dates are those of a business: in its time zone, with weeks that start on its day (0 is Sunday). */
export async function followBusinessCalendar(...settings: NonNullable<typeof calendar>) {
  calendar = settings;
  await applySettings();
}

/**
 * Resolves with a part of the program when dates come in the page's locale and calendar. The build puts this around
 * every import on demand whose code shows dates.
 */
export async function loadWithDates<Part>(load: () => Promise<Part>) {
  areDatesShown = true;
  const [part] = await Promise.all([load(), applySettings()]);
  return part;
}

/** Never fails: data that got lost are applied when they come. */
async function loadLocale(name: string) {
  const load = DATE_LOCALES[name];
  if (!load || lateLocales.has(name)) return;
  await load().catch(() => {
    lateLocales.add(name);
    keepLoading(load).then(async () => {
      lateLocales.delete(name);
      await applySettings();
      await redrawTexts();
    });
  });
}

async function applySettings() {
  if (!areDatesShown) return;
  const name = localeName;
  const parts = Promise.all([loadLibrary(), loadLocale(name)]);
  // One after the other: the locale asked for last stays, whichever data arrives first.
  lastChange = lastChange
    .catch(() => {})
    .then(async () => {
      const [{ setBusinessCalendar, switchDateLocale }] = await parts;
      switchDateLocale(name);
      if (calendar) setBusinessCalendar(...calendar);
    });
  await lastChange;
}
