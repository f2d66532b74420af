/**
 * The translator's command.
 *
 *   npm run texts                   what is left, a line a locale
 *   npm run texts pl                a work sheet of what screens show and "pl" lacks
 *   npm run texts pl keys.txt       the same for the keys of a list, one a line
 *   npm run texts pl answer.tsv     takes "number ⇥ text" lines, and says which it refuses
 */
import { readFileSync } from 'node:fs';
import { TRANSLATED_LOCALES } from '../src/i18n/languages.ts';
import { findTextKeys } from './findTextKeys.ts';
import { readTexts, writeTexts } from './localeTables.ts';
import { listSourceFiles } from './sourceFiles.ts';
import { findDoubts, findFaults, mostCharacters } from './textFaults.ts';

const english = [...readTexts('en')];
const englishTexts = new Map(english);
const [code, file] = process.argv.slice(2);

if (!code) print(TRANSLATED_LOCALES.map(describeLocale));
else if (file?.endsWith('.tsv')) print(takeAnswers(code, readLines(file)));
else print(writeSheet(code, file ? readLines(file) : listShownKeys()));

function describeLocale(locale: string) {
  const texts = readTexts(locale);
  const missing = listMissing(locale);
  const shown = new Set(listShownKeys());
  const faults = [...texts].flatMap(([key, text]) => findFaults(locale, text, englishTexts.get(key) ?? ''));
  const onScreen = missing.filter(([key]) => shown.has(key)).length;
  return `${locale.padEnd(8)}${onScreen} on screen left, ${missing.length} in all, ${faults.length} faults`;
}

/** A text that "fr_FR" has is there for "fr_CA" too, but reads foreign: every locale writes its own. */
function listMissing(locale: string) {
  const own = readTexts(locale);
  return english.filter(([key, text]) => text.trim() && !own.has(key));
}

/** What the screens ask for, with its plural twin. */
function listShownKeys() {
  const keys = listSourceFiles('src').flatMap((name) => findTextKeys(readFileSync(name, 'utf8')));
  return keys.flatMap((key) => [key, `${key}_plural`]);
}

function writeSheet(locale: string, keys: string[]) {
  const wanted = new Set(keys);
  const sheet = listMissing(locale).filter(([key]) => wanted.has(key));
  return sheet.map(([key, text]) => {
    const most = mostCharacters(text);
    return [numberOf(key), key, JSON.stringify(text).slice(1, -1), Number.isFinite(most) ? most : ''].join(
      '\t',
    );
  });
}

function takeAnswers(locale: string, lines: string[]) {
  const texts = readTexts(locale);
  const remarks = lines.filter(Boolean).flatMap((line) => {
    const [number = '', answer = ''] = line.split('\t');
    const [key, original] = english[Number(number) - 1] ?? [];
    if (!key || original === undefined) return [`refused: "${line}" names no text`];
    const text = answer.replaceAll('\\n', '\n').replaceAll('\\"', '"').normalize('NFC');
    const faults = findFaults(locale, text, original);
    if (!faults.length) texts.set(key, text);
    const doubts = faults.length ? [] : findDoubts(text, original);
    return [
      ...faults.map((fault) => `refused: ${number} ${fault}`),
      ...doubts.map((doubt) => `look again: ${number} ${doubt}`),
    ];
  });
  writeTexts(locale, texts);
  return [...remarks, describeLocale(locale)];
}

/** Counts the English texts in the order of their tables. */
function numberOf(key: string) {
  return english.findIndex(([name]) => name === key) + 1;
}

function readLines(name: string) {
  return readFileSync(name, 'utf8').split(/\r?\n/);
}

function print(lines: string[]) {
  // biome-ignore lint/suspicious/noConsole: the list is what the command is for.
  console.log(lines.join('\n'));
}
