import { fetchInSession } from '../session/fetchInSession';
import { findLatestSession } from '../session/renewals';
import { TIMEOUT_MS } from './apiBase';

interface EarlyAnswer {
  response: Promise<Response>;
  /** Those of the early call. They say for whom it was, and for which location: anybody else has to ask again. */
  headers: Headers;
  askedAt: number;
  /** The screens that have asked for it, and how many of them have yet to take it. */
  askers: Set<object | undefined>;
  waiting: number;
  /** When the first of them has taken it. */
  takenAt?: number;
  /** What the answer says, or nothing when the call has failed. */
  whenRead: Promise<unknown>;
  /** The same, as soon as it is there. */
  json?: unknown;
}

/** A screen takes no answer that was asked for longer ago. */
const FRESH_MS = 15_000;
/**
 * For so long after the first screen, others that open at the same time may take the same answer. Later, the first may
 * have changed something.
 */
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
  // This request needs a limit of its own: that of the screen's call doesn't reach an answer that stops half-way.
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
      // The screen's call, or a refresh, then asks anew instead of failing by this answer.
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

/** For after a change, of which the answers to earlier calls know nothing. */
export const forgetEarlyAnswers = () => answers.clear();

/** Leaves the answers that no screen has taken yet: they are for one that is still opening. */
function forgetTakenAnswers() {
  for (const [key, { takenAt }] of answers) if (takenAt) answers.delete(key);
}

/** `fetchInSession` for screens: a GET that `askEarly` has sent before takes that answer, if it is a good one. */
export async function fetchAnswer(request: Request): Promise<Response> {
  if (request.method !== 'GET') forgetTakenAnswers();
  const early = takeEarlyAnswer(request);
  const response = early && (await Promise.race([early.catch(failWhenSilent), whenAborted(request.signal)]));
  return response?.ok ? response : fetchInSession(request);
}

/** After an early call without any answer, the screen's call fails, too: people would wait for as long again. */
function failWhenSilent({ name }: Error) {
  if (name === 'TimeoutError') throw new Error('Timeout');
  return undefined;
}

/** Resolves when the screen's call is given up, of which the early one doesn't hear. */
const whenAborted = (signal: AbortSignal) =>
  new Promise<undefined>((resolve) => signal.addEventListener('abort', () => resolve(undefined)));

function takeEarlyAnswer({ url, headers }: Request) {
  const early = answers.get(toKey(url));
  if (!early || !isUsable(early, headers)) return undefined;
  early.takenAt ??= Date.now();
  early.waiting--;
  const isLast = !early.waiting;
  if (isLast) answers.delete(toKey(url));
  // The code that has asked early reads the answer first, and may ask for more by it: the screen then finds that, too.
  return early.whenRead.then(() => early.response).then(isLast ? undefined : copy);
}

/** For a screen that isn't the last to take this answer: a body can be read only once. */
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

/** For whom and for which location a call is. A session that has been renewed since is still the same person's. */
const describeAsker = (headers: Headers) =>
  [
    findLatestSession(headers.get('sessionId') ?? ''),
    ...['locationId', 'enterpriseId', 'language'].map((name) => headers.get(name)),
  ].join();
