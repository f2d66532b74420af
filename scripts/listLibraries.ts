import { readFileSync } from 'node:fs';
import { listSourceFiles } from './sourceFiles.ts';

const IMPORT = /^(?!import type).*?\b(?:from |import |import\()'([@\w][^':]*)'\)?.*$/gm;

/**
 * The libraries that pages use, for the server to prepare when it starts. One that it meets only later makes it reload the
 * page, in the middle of a test.
 */
export function listLibraries() {
  const files = ['src', 'dev/gallery', 'dev/host', 'dev/screens'].flatMap(listSourceFiles);
  const names = files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(IMPORT)].map(([, name = '']) => name),
  );
  return [...new Set(names)].sort();
}
