/**
 * Finds faults in the text tables, and texts that the source asks for and no table holds. Run by `npm run check`.
 *
 * It can only find keys that are written out whole: in `t('like')`, or with the namespace, 'feed:like', anywhere else.
 * So the texts of an enumeration stand in a record beside it, which the compiler keeps complete:
 *
 *   const CATEGORY_TEXTS = { News: 'feed:category.News', … } satisfies Record<PostCategory, string>;
 */
import { readdirSync, readFileSync } from 'node:fs';
import { INTEGRATION_EVENTS } from '../src/core/bridge/integrationEvents.ts';
import { SUPPORTED_LANGUAGES, TRANSLATED_LOCALES } from '../src/i18n/languages.ts';
import { listNamespaces } from '../src/i18n/localeFiles.ts';
import { findTextKeys, SHOWN_AS_THEMSELVES } from './findTextKeys.ts';
import { readOriginals, readTexts } from './localeTables.ts';
import { listSourceFiles } from './sourceFiles.ts';
import { findFaults, listSlots, nameTwin } from './textFaults.ts';

/** Keys that end in a value of the data. Screens show something else for a value without a text. */
const OPEN_FAMILIES = ['global:organization-levels.', 'onboard:NotificationInfo.', 'timezone:'];

const english = readTexts('en');
const originals = readOriginals();
const events = new Set<string>(Object.values(INTEGRATION_EVENTS).flatMap((group) => Object.values(group)));

const problems = [
  ...readdirSync('src/locale', { recursive: true, encoding: 'utf8' }).flatMap(checkFile),
  ...SUPPORTED_LANGUAGES.flatMap(checkTranslation),
  ...[...english.keys()].flatMap(checkPlural),
  ...listSourceFiles('src').flatMap(checkSource),
];

for (const problem of problems) console.error(problem);
process.exitCode = problems.length ? 1 : 0;

/** A table that isn't named there never reaches a phone. */
function checkFile(name: string) {
  const [, code = '', namespace = ''] = /^(.+)\/(.+)\.json$/.exec(name) ?? [];
  if (!namespace || listNamespaces(code).includes(namespace)) return [];
  const list = SUPPORTED_LANGUAGES.includes(code) ? 'localeFiles.ts' : 'languages.ts';
  return [`src/locale/${name}: add it to src/i18n/${list}`];
}

function checkTranslation(code: string) {
  const texts = readTexts(code);
  return [...texts].flatMap(([key, text]) => {
    const original = originals.get(key);
    if (original === undefined) return [`${code} ${key}: not in English`];
    const twin = nameTwin(key);
    const isAlone = english.has(twin) && !texts.has(twin) && TRANSLATED_LOCALES.includes(code);
    const faults = [...findFaults(code, text, original), isAlone ? `is there without ${twin}` : ''];
    return faults.filter(Boolean).map((fault) => `${code} ${key}: "${text}" ${fault}`);
  });
}

function checkPlural(key: string) {
  if (!key.endsWith('_plural')) return [];
  const singular = english.get(key.replace(/_plural$/, ''));
  if (singular === undefined) return [`${key}: no text for one`];
  // "1 week" may do without the count that "3 weeks" needs.
  const [one, many] = [singular, english.get(key) ?? ''].map((text) =>
    listSlots(text)
      .filter((slot) => !/^<|\{\{count\b/.test(slot))
      .join(),
  );
  return one === many ? [] : [`${key}: other placeholders than in "${singular}"`];
}

function checkSource(file: string) {
  return findTextKeys(readFileSync(file, 'utf8')).flatMap((key) => {
    if (english.has(key) || events.has(key) || SHOWN_AS_THEMSELVES.includes(key)) return [];
    if (OPEN_FAMILIES.some((family) => key.startsWith(family))) return [];
    return [
      `${file}: ${key.includes('${') ? 'write the key out whole (scripts/checkTexts.ts says how)' : 'no English text'}: ${key}`,
    ];
  });
}
