import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import type { LocaleTables } from '../src/i18n/localeFiles.ts';

const LOCALES = resolve(import.meta.dirname, '../src/locale');

/** The files of a locale, one a namespace. */
export function listLocaleFiles(code: string) {
  const folder = join(LOCALES, code);
  return existsSync(folder) ? readdirSync(folder).map((name) => join(folder, name)) : [];
}

export function readLocaleTables(code: string): LocaleTables {
  const files = listLocaleFiles(code).map((file) => [
    basename(file, '.json'),
    JSON.parse(readFileSync(file, 'utf8')),
  ]);
  return Object.fromEntries(files);
}
