const asked = new Set<string>();
let links = '';

/**
 * Imports a part of the program, and asks for all files that it will need. The build puts this around every import on
 * demand. The files of parts that load together go into the page at once, after whatever the page does first: a slow
 * phone has calls to send.
 */
export function importPart<Part>(load: () => Promise<Part>, files: string[] = [], importer = '') {
  for (const file of files.filter((name) => !asked.has(name))) {
    asked.add(file);
    if (!links) queueMicrotask(addLinks);
    links += `<link rel="modulepreload" href="${new URL(file, importer)}">`;
  }
  return load();
}

function addLinks() {
  document.head.insertAdjacentHTML('beforeend', links);
  links = '';
}
