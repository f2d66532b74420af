import { forgetKeptRenewals, hasGivenWay, keepRenewal, openKeptRenewal } from './keptRenewals';
import { isSignedIn, shareRenewal } from './pageScreens';
import { renewStoredSession } from './storedSession';

/** By each session that the server has renewed, the one that took its place. */
const successors = new Map<string, string>();
const listeners = new Set<(renewed: string) => void>();
/** By refused session. What a page asks while it opens waits together, and only once. */
const waits = new Map<string, Promise<void>>();

/** How much later than a refusal the answer may come that has renewed the session. */
const OVERTAKING_MS = 1000;

/** The session by which the server knows somebody now: the app may go on passing the one that it has given first. */
export function findLatestSession(sessionId?: string): string | undefined {
  const next = successors.get(sessionId ?? '');
  return next ? findLatestSession(next) : sessionId;
}

/** The same, also when the server has told another web view of the app. */
export async function recallLatestSession(sessionId: string): Promise<string> {
  const latest = findLatestSession(sessionId) ?? '';
  const received = await openKeptRenewal(latest);
  if (!received || isKnown(latest, received)) return latest;
  succeed(latest, received);
  return recallLatestSession(received);
}

/** An answer to a call in the one session has named the other. */
export async function noteRenewal(sent: string, received: string) {
  const latest = await recallLatestSession(sent);
  if (isKnown(latest, received)) return;
  // First: what screens have stored in the one belongs to the other from now on.
  keepRenewal(latest, received);
  succeed(latest, received);
}

/** The app may pass the session that has taken the place of this one before the page hears of it: another web view has told it. */
export function learnRenewal(sessionId = '', passed = '') {
  if (hasGivenWay(sessionId, passed) && !isKnown(sessionId, passed)) succeed(sessionId, passed);
}

/** A late answer may name a session that has given way already. */
const isKnown = (latest: string, received: string) => findLatestSession(received) === latest;

function succeed(latest: string, received: string) {
  successors.set(latest, received);
  renewStoredSession(latest, received);
  shareRenewal(latest, received);
  for (const hear of listeners) hear(latest);
}

/** Whether another session counts in place of a refused one. The refusal may have overtaken the answer that names it. */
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

/** The app may still pass the one before it: that must not lead to a session that has ended. */
export function forgetRenewalsTo(ended: string) {
  for (const [sent, received] of successors) if (received === ended) successors.delete(sent);
  forgetKeptRenewals(ended);
}

/** For tests, which share one page. */
export function forgetRenewals() {
  successors.clear();
  waits.clear();
}
