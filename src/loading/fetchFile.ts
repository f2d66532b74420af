import { noteFound, outdatePage } from './outdatedPage';

/** When nothing has come over the line for so long, a request is lost, whatever the phone believes. */
const SILENCE_MS = 10_000;
let heardAt = 0;

/**
 * Fetches a file of the program, and hands over what comes. Without `take` it only leaves the file in the browser's
 * cache. Resolves with whether the browser keeps it.
 */
export async function fetchFile(file: string, take?: (bytes: Uint8Array) => void) {
  const request = new AbortController();
  const whyGone = `No longer there: ${file}`;
  const askedAt = Date.now();
  // As long as other files arrive, this one may only have to wait for its turn.
  const endWhenSilent = () => {
    const silenceMs = Date.now() - Math.max(askedAt, heardAt);
    if (silenceMs >= SILENCE_MS) request.abort();
    else timer = setTimeout(endWhenSilent, SILENCE_MS - silenceMs);
  };
  let timer = setTimeout(endWhenSilent, SILENCE_MS);
  try {
    const { ok, status, headers, body } = await fetch(file, { signal: request.signal });
    heardAt = Date.now();
    // A release has removed the file.
    if (status === 404 || status === 410) throw outdatePage(whyGone);
    // A public Wi-Fi answers with a page of its own until somebody has signed in to it.
    if (!ok || headers.get('Content-Type')?.includes('html')) throw new Error(`Not to be had: ${file}`);
    noteFound(whyGone);
    const isKept = !headers.get('Cache-Control')?.includes('no-store');
    if (!isKept && !take) {
      request.abort();
      return false;
    }
    const reader = body?.getReader();
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      heardAt = Date.now();
      take?.(part.value);
    }
    return isKept;
  } finally {
    clearTimeout(timer);
  }
}
