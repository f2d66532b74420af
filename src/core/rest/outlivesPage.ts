/** In characters, of up to three bytes each. Browsers allow 64 KB for all such calls together. */
const LONGEST = 8 * 1024;

/**
 * Whether a call that changes something can arrive after its page has gone, as `keepalive` of `fetch` promises: the app
 * may close the page before a weak signal has taken it. Files and long texts can't.
 */
export const outlivesPage = (method = 'GET', body?: unknown) =>
  method !== 'GET' &&
  !(body instanceof FormData || body instanceof Blob) &&
  JSON.stringify(body ?? '').length < LONGEST;
