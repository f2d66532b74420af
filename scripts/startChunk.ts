interface ModuleGraph {
  getModuleInfo(id: string): { isEntry: boolean; importers: string[] } | null;
}

/**
 * Puts all that the entry imports into one chunk beside it. The entry itself then stays a leaf: a chunk that
 * imported it would do so without the version in its address, and the program would run twice.
 */
export function nameStartChunk(id: string, graph: ModuleGraph) {
  return !graph.getModuleInfo(id)?.isEntry && isImportedByEntry(id, graph) ? 'start' : null;
}

function isImportedByEntry(id: string, graph: ModuleGraph, seen = new Set<string>()): boolean {
  const info = seen.has(id) ? null : graph.getModuleInfo(id);
  seen.add(id);
  if (!info) return false;
  return info.isEntry || info.importers.some((importer) => isImportedByEntry(importer, graph, seen));
}
