import { languages } from 'virtual:text-parts';
import { createInstance, type FormatterModule } from 'i18next';
import { keepLoading } from '../loading/keepLoading';
import { getCurrentLanguage } from './currentLanguage';
import { listLookupOrder, resolveFallbackLanguages } from './languages';
import { localeBackend } from './localeBackend';
import { NAMESPACES } from './localeFiles';
import { formatLimitPrecision } from './numberFormats';

/** The one translation instance of the page, for code outside screens: `i18n.t('global:fatal-error')`. */
export const i18n = createInstance();

/**
 * "{{count, limitPrecision}}" is the one format that texts use. A fraction gets it without being asked: in "from 1.5 to
 * 2" nobody wants a point where the device writes a comma. Whole numbers may be years and stay.
 */
const formatter: FormatterModule = {
  type: 'formatter',
  init: () => {},
  add: () => {},
  addCached: () => {},
  format: (value, format) =>
    typeof value === 'number' && (format === 'limitPrecision' || !Number.isInteger(value))
      ? formatLimitPrecision(value)
      : value,
};

/**
 * One rule for all languages: a count of 1 takes the key, every other count its "_plural" twin, from whichever
 * language has it. The runtime's own rules would look for "_one", "_few" and "_many", which no table holds.
 */
const pluralRule = {
  type: 'i18nFormat' as const,
  handleAsObject: true,
  addLookupKeys(
    keys: string[],
    key: string,
    _language: string,
    ns: string,
    { count, lng }: { count?: unknown; lng?: string },
  ) {
    const twin = `${key}_plural`;
    const isMany = count !== undefined && count !== null && Number(count) !== 1;
    if (isMany && i18n.exists(twin, { ns, lng })) keys[0] = twin;
  },
};

/** Built pages start with the texts that their screens ask for. */
const startsWithParts = languages.length > 0;
let searchedLanguage: string | undefined;

/**
 * A label of the server, or whatever else the build can't find among the texts of a screen, may stand in the whole
 * tables. They load once, and then whoever shows texts draws again.
 */
async function searchWholeTables() {
  const { language } = i18n;
  if (!startsWithParts || searchedLanguage === language) return;
  searchedLanguage = language;
  const codes = listLookupOrder(language);
  await keepLoading(async () => {
    const { loadLocaleTables } = await import('./loadLocaleTables');
    await Promise.all(codes.map(loadLocaleTables));
  });
  await i18n.reloadResources(codes, NAMESPACES);
  i18n.emit('languageChanged', i18n.language);
}

i18n
  .use(localeBackend)
  .use(formatter)
  .use(pluralRule)
  .init({
    lng: getCurrentLanguage(),
    initAsync: false,
    ns: NAMESPACES,
    // With resources of its own, the runtime waits for no tables.
    resources: startsWithParts ? {} : undefined,
    defaultNS: 'global',
    fallbackLng: resolveFallbackLanguages,
    load: 'currentOnly',
    interpolation: { escapeValue: false, alwaysFormat: true },
    missingInterpolationHandler: () => '',
    // An empty text, or the name of a group, shows as itself like any other word that is no key.
    returnedObjectHandler: (key) => key,
    parseMissingKeyHandler(key) {
      if (key) searchWholeTables();
      return key;
    },
    react: { transKeepBasicHtmlNodesFor: ['br', 'strong', 'i'] },
  });

/**
 * Tells a key with its namespace, "feed:like" or "feedbackForm:Time Off", from a word with a colon, "8:00" or "Note:
 * …", which shows as it is. The runtime's own rule finds no key with a blank, and cuts off the beginning of words.
 */
export function extractFromKey(text: string, { ns = 'global' }: { ns?: string | string[] } = {}) {
  const [, namespace = '', key = ''] = /^(\w+):(\S.*)$/s.exec(text) ?? [];
  return NAMESPACES.includes(namespace)
    ? { key, namespaces: [namespace] }
    : { key: text, namespaces: [ns].flat() };
}

Object.assign((i18n as unknown as { translator: object }).translator, { extractFromKey });
