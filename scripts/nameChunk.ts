import { existsSync } from 'node:fs';

export interface ModuleGraph {
  getModuleInfo(id: string): { importers: string[]; importedIds: string[]; code: string | null } | null;
}

/** Files of ours, by their place in `src/`. Fails when one has moved: how it loads must not change without a word. */
export function ours(...files: string[]) {
  const gone = files.filter((file) => !existsSync(new URL(`../src/${file}`, import.meta.url)));
  if (gone.length)
    throw new Error(`scripts/name*Chunk.ts names files that are not there: ${gone.join(', ')}`);
  return new RegExp(`/src/(${files.join('|').replaceAll('.', '\\.')})$`);
}

const ENTRY = ours('main.ts');
/** What every screen needs beside the start: the shell with its store and theme, and the text runtime. */
const SHELL = ours('shell/renderScreen.tsx', 'i18n/i18n.ts');

/** The shell's libraries have chunks of their own: those that are there start while the phone waits for the others. */
const LIBRARIES = {
  react: /\/node_modules\/(react|@mui|@emotion|stylis|react-is|clsx|@babel|hoist-non-react-statics)\//,
  reactDom: /\/node_modules\/(react-dom|scheduler)\//,
  data: /\/node_modules\/(@reduxjs|redux|redux-thunk|reselect|immer|react-redux|use-sync-external-store|i18next|react-i18next|html-parse-stringify)\//,
};

/**
 * One chunk for what the entry imports and some for what every screen needs; each screen adds its own. The entry
 * stays a leaf: a chunk that imported it would do so without the version in its address, and the program would
 * run twice.
 */
export function nameChunk(id: string, graph: ModuleGraph) {
  if (ENTRY.test(id)) return null;
  if (isNeededBy(ENTRY, id, graph)) return 'start';
  if (!isNeededBy(SHELL, id, graph)) return null;
  return Object.entries(LIBRARIES).find(([, pattern]) => pattern.test(id))?.[0] ?? 'shell';
}

/** What is known of a build's modules already: they are asked about thousands of times. */
const known = new WeakMap<ModuleGraph, Map<string, boolean>>();

export function isNeededBy(root: RegExp, id: string, graph: ModuleGraph) {
  const answers = known.get(graph) ?? new Map<string, boolean>();
  known.set(graph, answers);
  const question = `${root} ${id}`;
  const answer = answers.get(question) ?? leadsUpTo(root, id, graph);
  answers.set(question, answer);
  return answer;
}

function leadsUpTo(root: RegExp, id: string, graph: ModuleGraph, seen = new Set<string>()): boolean {
  if (seen.has(id)) return false;
  seen.add(id);
  const importers = graph.getModuleInfo(id)?.importers ?? [];
  return root.test(id) || importers.some((importer) => leadsUpTo(root, importer, graph, seen));
}
