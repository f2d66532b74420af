import { forgetKeptRenewals, hasGivenWay, keepRenewal, openKeptRenewal } from './keptRenewals';
import { isSignedIn, shareRenewal } from './pageScreens';
import { renewStoredSession } from './storedSession';

/** For each session that the server has renewed, the one that took its place. */
const successors = new Map<string, string>();
const listeners = new Set<(renewed: string) => void>();
/** For each refused session, the wait for its renewal. All calls that a page sends while it opens share one. */
const waits = new Map<string, Promise<void>>();

/** How long after a refusal the answer may still come that names the new session. */
const OVERTAKING_MS = 1000;

/** The session that has replaced this one, or itself. The app may go on passing the first one that it has got. */
export function findLatestSession(sessionId?: string): string | undefined {
  const next = successors.get(sessionId ?? '');
  return next ? findLatestSession(next) : sessionId;
}

/** As `findLatestSession`, also when another web view of the app has got the new session. */
export async function recallLatestSession(sessionId: string): Promise<string> {
  const latest = findLatestSession(sessionId) ?? '';
  const received = await openKeptRenewal(latest);
  if (!received || isKnown(latest, received)) return latest;
  succeed(latest, received);
  return recallLatestSession(received);
}

/** Has `received` take the place of `sent`: the answer to a call in that session has named it. */
export async function noteRenewal(sent: string, received: string) {
  const latest = await recallLatestSession(sent);
  if (isKnown(latest, received)) return;
  // Before screens hear of it: what they have stored for this sign-in, they find through the kept renewal.
  keepRenewal(latest, received);
  succeed(latest, received);
}

/**
 * Notes that `passed` has taken the place of a session, if another web view has stored that. For an app that passes the
 * new session before this page has heard of it.
 */
export function learnRenewal(sessionId = '', passed = '') {
  if (hasGivenWay(sessionId, passed) && !isKnown(sessionId, passed)) succeed(sessionId, passed);
}

/** Whether `received` is the latest session or an older one, which a late answer may name. */
const isKnown = (latest: string, received: string) => findLatestSession(received) === latest;

function succeed(latest: string, received: string) {
  successors.set(latest, received);
  renewStoredSession(latest, received);
  shareRenewal(latest, received);
  for (const hear of listeners) hear(latest);
}

/**
 * Whether a refused session has been renewed. Waits a moment, for the refusal may have overtaken the answer that names
 * the new one.
 */
export async function isRenewed(refused: string) {
  const hasSuccessor = async () => (await recallLatestSession(refused)) !== refused;
  if (await hasSuccessor()) return true;
  if (!isSignedIn(refused)) return false;
  if (!waits.has(refused)) waits.set(refused, waitForRenewal(refused));
  await waits.get(refused);
  return hasSuccessor();
}

function waitForRenewal(sessionId: string) {
  setTimeout(() => waits.delete(sessionId), 5 * OVERTAKING_MS);
  return new Promise<void>((resolve) => {
    const hear = (renewed?: string) => {
      if (renewed && renewed !== sessionId) return;
      listeners.delete(hear);
      resolve();
    };
    listeners.add(hear);
    setTimeout(hear, OVERTAKING_MS);
  });
}

/** Forgets the renewals that lead to an ended session: the app may still pass the session before it. */
export function forgetRenewalsTo(ended: string) {
  for (const [sent, received] of successors) if (received === ended) successors.delete(sent);
  forgetKeptRenewals(ended);
}

/** For tests, which share one page. */
export function forgetRenewals() {
  successors.clear();
  waits.clear();
}
