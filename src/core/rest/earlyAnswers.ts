import { NO_REDIRECT, TIMEOUT_MS } from './apiBase';

interface EarlyAnswer {
  response: Promise<Response>;
  /** Whom it was given to: somebody else, or the same person elsewhere, must ask again. */
  asker: string;
  askedAt: number;
}

/** Older answers are no longer news. */
const FRESH_MS = 15_000;

const answers = new Map<string, EarlyAnswer>();

/** Sends a GET that a screen will send once its code is there, which then gets this answer at once. */
export function askEarly(url: string, headers: Headers) {
  // An answer may also stop half-way, where no time-out of the one who reads it reaches.
  const response = fetch(url, { ...NO_REDIRECT, headers, signal: AbortSignal.timeout(TIMEOUT_MS) });
  answers.set(toKey(url), { response, asker: describeAsker(headers), askedAt: Date.now() });
  return response.then((answer) => answer.clone());
}

/** As `fetch`, but a redirected call fails. A GET whose good answer was asked for early takes that one, once. */
export async function fetchAnswer(request: Request): Promise<Response> {
  const early = request.method === 'GET' ? takeEarlyAnswer(request) : undefined;
  const response = early && (await Promise.race([early.catch(() => undefined), whenAborted(request.signal)]));
  return response?.ok ? response : fetch(request, NO_REDIRECT);
}

/** The early request knows nothing of the time that this one has. */
const whenAborted = (signal: AbortSignal) =>
  new Promise<undefined>((resolve) => signal.addEventListener('abort', () => resolve(undefined)));

function takeEarlyAnswer({ url, headers }: Request) {
  const early = answers.get(toKey(url));
  answers.delete(toKey(url));
  const isUsable = early?.asker === describeAsker(headers) && Date.now() - early.askedAt < FRESH_MS;
  return isUsable ? early.response : undefined;
}

const toKey = (url: string) => new URL(url, location.href).href;

const describeAsker = (headers: Headers) =>
  ['sessionId', 'locationId', 'enterpriseId', 'language'].map((name) => headers.get(name)).join();
