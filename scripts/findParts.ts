import { readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { findTextKeys } from './findTextKeys.ts';
import { listSourceFiles } from './sourceFiles.ts';

const IMPORT = /^(?:import|export)\s(?!type\s)(?:[^;'"]*\sfrom\s)?'(\.[^']+)'/gm;
/** What a file imports on demand. A type that is named in place looks alike: `import('./feed').Post`. */
export const LATE_IMPORT = /\bimport\((['"])(\.[^'"]+)\1\)(?!\.[A-Z])/g;

/** A part of the program: a file that another one imports on demand, and all that comes with it. */
export interface Part {
  /** Paths without their ending: "src/features/feed/screen/Feed". */
  files: Set<string>;
  /** The texts that they ask for. */
  textKeys: Set<string>;
}

/** A part is called like its file. */
export const namePart = (path: string) => basename(path).replace(/\.tsx?$/, '');

/** All parts of the program by their names. Two that share a name count as one. */
export function findParts(folder = 'src') {
  const sources = new Map(listSourceFiles(folder).map((file) => [dropEnding(file), readSource(file)]));
  const parts = new Map<string, Part>();
  for (const path of [...sources.values()].flatMap(({ lateImports }) => lateImports)) {
    const files = listWithImports(path, sources, parts.get(namePart(path))?.files);
    const textKeys = new Set([...files].flatMap((file) => sources.get(file)?.textKeys ?? []));
    parts.set(namePart(path), { files, textKeys });
  }
  return parts;
}

type Sources = Map<string, ReturnType<typeof readSource>>;

function readSource(file: string) {
  const code = readFileSync(file, 'utf8');
  const resolve = (path = '') => dropEnding(join(dirname(file), path));
  return {
    textKeys: findTextKeys(code),
    imports: [...code.matchAll(IMPORT)].map(([, path]) => resolve(path)),
    lateImports: [...code.matchAll(LATE_IMPORT)].map(([, , path]) => resolve(path)),
  };
}

const dropEnding = (file: string) => file.replace(/\.tsx?$/, '');

function listWithImports(path: string, sources: Sources, found = new Set<string>()) {
  if (found.has(path)) return found;
  found.add(path);
  for (const next of sources.get(path)?.imports ?? []) listWithImports(next, sources, found);
  return found;
}
