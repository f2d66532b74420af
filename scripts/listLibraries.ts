import { readFileSync } from 'node:fs';
import { listSourceFiles } from './sourceFiles.ts';

const IMPORT = /^(?!import type).*?\b(?:from |import |import\()'([@\w][^':]*)'\)?.*$/gm;

/**
 * The libraries that pages use. Named to the server, they are prepared at its start; one that it finds later, or that
 * came with a pull, would reload the page under a test.
 */
export function listLibraries() {
  const files = ['src', 'dev/gallery', 'dev/host', 'dev/screens'].flatMap(listSourceFiles);
  const names = files.flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(IMPORT)].map(([, name = '']) => name),
  );
  return [...new Set(names)].sort();
}
