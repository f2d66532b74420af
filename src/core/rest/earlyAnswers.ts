import { fetchInSession } from '../session/fetchInSession';
import { findLatestSession } from '../session/renewals';
import { TIMEOUT_MS } from './apiBase';

interface EarlyAnswer {
  response: Promise<Response>;
  /** They say who asked: somebody else, or the same person elsewhere, must ask again. */
  headers: Headers;
  askedAt: number;
  /** The screens that have asked for it, and how many of them have yet to take it. */
  askers: Set<object | undefined>;
  waiting: number;
  /** When the first of them has taken it. */
  takenAt?: number;
  /** What it says, or nothing when it has failed. */
  whenRead: Promise<unknown>;
  /** The same, once it has come. */
  json?: unknown;
}

/** Older answers are no longer news. */
const FRESH_MS = 15_000;
/** Once a screen has taken its answer, it may change things and ask anew. The others open at the same time, or ask for themselves. */
const SHARED_MS = 3000;

const answers = new Map<string, EarlyAnswer>();
const texts = new WeakMap<Response, string>();

/** The text of an answer. That of an early one is there already: to read it again would cost a phone another frame. */
export const readAnswerText = (response: Response) => texts.get(response) ?? response.text();

/**
 * Sends a GET that a screen will send once its code is there, which then gets this answer at once. Widgets that open
 * together on one page share it. Resolves with what the answer says, or with nothing when it has failed.
 */
export function askEarly(url: string, headers: Headers, asker?: object) {
  const asked = answers.get(toKey(url));
  const isShared = asked && isUsable(asked, headers) && !asked.askers.has(asker);
  const early = isShared ? asked : send(url, headers);
  early.askers.add(asker);
  early.waiting++;
  return early.whenRead;
}

function send(url: string, headers: Headers) {
  // An answer may also stop half-way, where no time-out of the one who reads it reaches.
  const signal = AbortSignal.timeout(TIMEOUT_MS);
  const response = fetchInSession(new Request(url, { headers, signal }));
  const whenRead = response.then(readJson).catch(() => undefined);
  const early: EarlyAnswer = {
    response,
    headers,
    askedAt: Date.now(),
    askers: new Set(),
    waiting: 0,
    whenRead: whenRead.then((json) => {
      early.json = json;
      // A refresh asks anew, instead of failing once more by what has come before.
      if (json === undefined && answers.get(toKey(url)) === early) answers.delete(toKey(url));
      return json;
    }),
  };
  answers.set(toKey(url), early);
  return early;
}

async function readJson(answer: Response) {
  if (!answer.ok) return undefined;
  const text = await answer.clone().text();
  texts.set(answer, text);
  return JSON.parse(text);
}

/**
 * What an early answer says, if it is there and nobody has taken it yet. A screen can start with it; it still sends
 * the call, so that the host hears of it.
 */
export function readEarlyAnswer(url: string, headers: Headers) {
  const early = answers.get(toKey(url));
  return early && isUsable(early, headers) ? early.json : undefined;
}

/** Something has changed: what was asked before knows nothing of it. */
export const forgetEarlyAnswers = () => answers.clear();

/** The same for a single change. What nobody has taken yet is for a screen that is only opening, and tells what it shows. */
function forgetTakenAnswers() {
  for (const [key, { takenAt }] of answers) if (takenAt) answers.delete(key);
}

/** As `fetch`, but a redirected call fails. A GET whose good answer was asked for early takes that one, once. */
export async function fetchAnswer(request: Request): Promise<Response> {
  if (request.method !== 'GET') forgetTakenAnswers();
  const early = takeEarlyAnswer(request);
  const response = early && (await Promise.race([early.catch(failWhenSilent), whenAborted(request.signal)]));
  return response?.ok ? response : fetchInSession(request);
}

/** After silence for all the time that a call has, another one would keep people waiting for as long again. */
function failWhenSilent({ name }: Error) {
  if (name === 'TimeoutError') throw new Error('Timeout');
  return undefined;
}

/** The early request knows nothing of the time that this one has. */
const whenAborted = (signal: AbortSignal) =>
  new Promise<undefined>((resolve) => signal.addEventListener('abort', () => resolve(undefined)));

function takeEarlyAnswer({ url, headers }: Request) {
  const early = answers.get(toKey(url));
  if (!early || !isUsable(early, headers)) return undefined;
  early.takenAt ??= Date.now();
  early.waiting--;
  const isLast = !early.waiting;
  if (isLast) answers.delete(toKey(url));
  // Whoever asked for it reads it first, and may ask for more: the screen then finds that, too.
  return early.whenRead.then(() => early.response).then(isLast ? undefined : copy);
}

/** A body can be read once. */
function copy(response: Response) {
  const another = response.clone();
  const text = texts.get(response);
  if (text !== undefined) texts.set(another, text);
  return another;
}

const isUsable = ({ headers: asked, askedAt, takenAt = Date.now() }: EarlyAnswer, headers: Headers) =>
  describeAsker(asked) === describeAsker(headers) &&
  Date.now() - askedAt < FRESH_MS &&
  Date.now() - takenAt < SHARED_MS;

const toKey = (url: string) => new URL(url, location.href).href;

/** Whoever has asked in a session that has been renewed since is still the same person. */
const describeAsker = (headers: Headers) =>
  [
    findLatestSession(headers.get('sessionId') ?? ''),
    ...['locationId', 'enterpriseId', 'language'].map((name) => headers.get(name)),
  ].join();
