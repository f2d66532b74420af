import { fetchFile } from './fetchFile';
import { outdatePage } from './outdatedPage';

/** The files that parts of the program need, by address. Each promise resolves when its file is there. */
const arrivals = new Map<string, Promise<void>>();

/**
 * Imports a part of the program once all files that it needs are there. The build puts this around every import on
 * demand: Chromium remembers an import that has failed as long as the page is open, and then refuses all others that
 * need the file.
 */
export async function importPart<Part>(load: () => Promise<Part>, files: string[] = [], importer = '') {
  const addresses = files.map((file) => new URL(file, importer).href);
  await Promise.all(addresses.map(bring));
  return load().catch(async () => {
    // The import asks again for files that the browser doesn't keep, and they may get lost then.
    for (const address of addresses) arrivals.delete(address);
    await Promise.all(addresses.map(bring));
    return load().catch((error) => {
      throw outdatePage(String(error));
    });
  });
}

async function bring(address: string, index: number) {
  // Only the part's own file is asked for at once. The others let pass the calls that the page is just about to send.
  if (index) await Promise.resolve();
  const arrival = arrivals.get(address) ?? download(address);
  arrivals.set(address, arrival);
  // A file that got lost is asked for anew next time.
  arrival.catch(() => arrivals.delete(address));
  return arrival;
}

async function download(address: string) {
  // When the page itself has asked for the file and lost it, the browser answers with that failure once more.
  const isKept = await fetchFile(address).catch(() => fetchFile(address));
  if (isKept) return;
  // The browser doesn't keep the file, so the import will ask for it again. With these links, all files come at the
  // same time, and not one after the other.
  const link = document.createElement('link');
  link.rel = 'modulepreload';
  link.href = address;
  document.head.append(link);
}
