import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { type LocaleTables, listNamespaces, type NamespaceTable } from '../src/i18n/localeFiles.ts';
import { writePseudoTable } from './pseudoTexts.ts';

const LOCALES = resolve(import.meta.dirname, '../src/locale');

/** Locales that nobody writes: English in disguise, so that a developer sees which texts come from the tables. */
const PSEUDO_LOCALES = ['_', 'xa'];

/** The files that a locale's tables are made from, one a namespace. */
export function listLocaleFiles(code: string) {
  const folder = join(LOCALES, PSEUDO_LOCALES.includes(code) ? 'en' : code);
  return existsSync(folder) ? readdirSync(folder).map((name) => join(folder, name)) : [];
}

/** All tables of a locale. A text that a locale lacks comes from its fallback languages. */
export function readLocaleTables(code: string): LocaleTables {
  const tables = listLocaleFiles(code).map((file) => [basename(file, '.json'), readTable(file)] as const);
  const offered = tables.filter(([namespace]) => listNamespaces(code).includes(namespace));
  const disguise = PSEUDO_LOCALES.includes(code) ? writePseudoTable : (table: NamespaceTable) => table;
  return Object.fromEntries(offered.map(([namespace, table]) => [namespace, disguise(table)]));
}

const readTable = (file: string): NamespaceTable => JSON.parse(readFileSync(file, 'utf8'));

/** All texts of a locale by their full key, "feed:fileErrors.mb". */
export function readTexts(code: string) {
  const tables = Object.entries(readLocaleTables(code));
  return new Map(tables.flatMap(([namespace, table]) => listTexts(table, `${namespace}:`)));
}

/** What translators write from: the English texts, and the British ones that only translations share. */
export function readOriginals() {
  const american = readTexts('en');
  const others = [...readTexts('en_GB')].filter(([key]) => !american.has(key));
  return new Map([...american, ...others]);
}

function listTexts(table: NamespaceTable, prefix: string): [key: string, text: string][] {
  return Object.entries(table).flatMap(([key, entry]) => {
    if (typeof entry === 'string') return [[prefix + key, entry]];
    return listTexts(Array.isArray(entry) ? Object.fromEntries(entry.entries()) : entry, `${prefix}${key}.`);
  });
}

/** Writes a locale's tables, each with the keys of the English ones in their order. */
export function writeTexts(code: string, texts: Map<string, string>) {
  for (const file of listLocaleFiles('en')) {
    const namespace = basename(file, '.json');
    const british = join(LOCALES, 'en_GB', `${namespace}.json`);
    const model = { ...readTable(file), ...(existsSync(british) && readTable(british)), ...readTable(file) };
    const table = pickTexts(model, `${namespace}:`, texts);
    const target = join(LOCALES, code, `${namespace}.json`);
    mkdirSync(join(LOCALES, code), { recursive: true });
    if (table) writeFileSync(target, `${JSON.stringify(table, null, 2)}\n`);
    else rmSync(target, { force: true });
  }
}

/** The table with the given texts in place of its own. What has no text is left out, a list only as a whole. */
function pickTexts(
  table: NamespaceTable,
  prefix: string,
  texts: Map<string, string>,
): NamespaceTable | undefined {
  const entries = Object.entries(table).flatMap(([key, entry]) => {
    const own = pickEntry(entry, prefix + key, texts);
    return own === undefined ? [] : [[key, own]];
  });
  return entries.length ? Object.fromEntries(entries) : undefined;
}

function pickEntry(entry: NamespaceTable[string], key: string, texts: Map<string, string>) {
  if (typeof entry === 'string') return texts.get(key);
  if (!Array.isArray(entry)) return pickTexts(entry, `${key}.`, texts);
  const list = entry.map((_, index) => texts.get(`${key}.${index}`));
  return list.every((text) => text !== undefined) ? list : undefined;
}
