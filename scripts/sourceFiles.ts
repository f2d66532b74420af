import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** The TypeScript files of a folder and its subfolders, without the tests. */
export function listSourceFiles(folder: string) {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return names.filter((name) => /(?<!\.test)\.tsx?$/.test(name)).map((name) => join(folder, name));
}
