import { readFileSync } from 'node:fs';
import { findTextKeys } from './findTextKeys.ts';
import { listSourceFiles } from './sourceFiles.ts';

/** The texts that our screens ask for, with their plural twins. */
export function listShownKeys() {
  const keys = listSourceFiles('src').flatMap((name) => findTextKeys(readFileSync(name, 'utf8')));
  return new Set(keys.flatMap((key) => [key, `${key}_plural`]));
}
