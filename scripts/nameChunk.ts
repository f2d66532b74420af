interface ModuleGraph {
  getModuleInfo(id: string): { importers: string[] } | null;
}

const ENTRY = /\/src\/main\.ts$/;
/** What every screen needs beside the start: the shell with its store and theme, the text runtime, the dates. */
const SHELL = /\/src\/(shell\/renderScreen|i18n\/i18n|core\/dates\/moment)\.tsx?$/;

/**
 * One chunk for what the entry imports and one for what every screen needs; each screen adds its own. The entry
 * stays a leaf: a chunk that imported it would do so without the version in its address, and the program would
 * run twice.
 */
export function nameChunk(id: string, graph: ModuleGraph) {
  if (ENTRY.test(id)) return null;
  if (isNeededBy(ENTRY, id, graph)) return 'start';
  return isNeededBy(SHELL, id, graph) ? 'shell' : null;
}

function isNeededBy(root: RegExp, id: string, graph: ModuleGraph, seen = new Set<string>()): boolean {
  if (seen.has(id)) return false;
  seen.add(id);
  const importers = graph.getModuleInfo(id)?.importers ?? [];
  return root.test(id) || importers.some((importer) => isNeededBy(root, importer, graph, seen));
}
