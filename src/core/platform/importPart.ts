import { fetchFile } from '../../i18n/fetchFile';
import { outdatePage } from '../../i18n/outdatedPage';

/** The files that parts have asked for. */
const arrivals = new Map<string, Promise<void>>();

/**
 * Imports a part of the program once all files that it needs are there. The build puts this around every import on demand:
 * Chromium remembers an import that has failed as long as the page is open, and then refuses all others that need the file.
 */
export async function importPart<Part>(load: () => Promise<Part>, files: string[] = [], importer = '') {
  const addresses = files.map((file) => new URL(file, importer).href);
  await Promise.all(addresses.map(bring));
  return load().catch(async () => {
    // The signal may have gone in between.
    for (const address of addresses) arrivals.delete(address);
    await Promise.all(addresses.map(bring));
    return load().catch((error) => {
      throw outdatePage(String(error));
    });
  });
}

async function bring(address: string, index: number) {
  // After a part's own file goes what else the page asks for at this moment: a slow phone has calls to send.
  if (index) await Promise.resolve();
  const arrival = arrivals.get(address) ?? download(address);
  arrivals.set(address, arrival);
  // The next call tries again.
  arrival.catch(() => arrivals.delete(address));
  return arrival;
}

async function download(address: string) {
  // Where the page itself has asked for it and lost it, the first answer is that failure.
  const isKept = await fetchFile(address).catch(() => fetchFile(address));
  if (isKept) return;
  // The import has to ask for it once more, and would do so for one file after the other.
  const link = document.createElement('link');
  link.rel = 'modulepreload';
  link.href = address;
  document.head.append(link);
}
