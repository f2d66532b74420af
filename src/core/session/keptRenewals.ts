import { appKeyValueStore } from '../storage/keyValueStores';
import { hashSession } from './hashSession';

/**
 * What the app's other web views need to know of a renewal: they share this storage, and each goes on with the session that
 * it was given.
 */
interface KeptRenewal {
  /** The hashes of both sessions. */
  sent: string;
  received: string;
  /** That of the first session of the same sign-in. */
  signIn: string;
  /** The new session. Only who has the old one can open it: whoever reads the storage must not get in. */
  sealed?: number[];
}

const RENEWALS = 'renewals';
/** A web view that has slept through more of them has to sign in again. */
const MOST = 50;

/** Most phones never need it: no page waits for its code. */
const loadSeal = () => import('./sealSession');

const readAll = () => appKeyValueStore.get<KeptRenewal[]>(RENEWALS) ?? [];

/** The name of a sign-in. It stays the same whatever sessions the server gives, and lets nobody in. */
export function nameSignIn(sessionId = '') {
  const hash = hashSession(sessionId);
  return readAll().findLast(({ received }) => received === hash)?.signIn ?? hash;
}

export async function keepRenewal(sent: string, received: string) {
  const renewal = { sent: hashSession(sent), received: hashSession(received), signIn: nameSignIn(sent) };
  put(renewal);
  try {
    const { seal } = await loadSeal();
    const sealed = await seal(received, sent);
    // Somebody may have signed out meanwhile.
    if (readAll().some((kept) => kept.received === renewal.received)) put({ ...renewal, sealed });
  } catch {
    // The app passes the new session to the web views that it opens.
  }
}

/** The session that has taken the place of this one, if another web view has heard so. */
export async function openKeptRenewal(sessionId: string) {
  const renewals = readAll();
  if (!renewals.length) return undefined;
  const hash = hashSession(sessionId);
  const { sealed } = renewals.findLast(({ sent, sealed }) => sealed && sent === hash) ?? {};
  if (!sealed) return undefined;
  return loadSeal()
    .then(({ open }) => open(sealed, sessionId))
    .catch(() => undefined);
}

/** Whether the server has put the one session in the place of the other, in one step or several. */
export function hasGivenWay(sessionId: string, received: string) {
  const goal = hashSession(received);
  let hash = hashSession(sessionId);
  return readAll().some((renewal) => {
    if (renewal.sent !== hash) return false;
    hash = renewal.received;
    return hash === goal;
  });
}

export function forgetKeptRenewals(sessionId: string) {
  const hash = hashSession(sessionId);
  const renewals = readAll();
  const others = renewals.filter(({ received }) => received !== hash);
  if (others.length < renewals.length) appKeyValueStore.set(RENEWALS, others);
}

/** In the order in which the sessions have followed each other. */
function put(renewal: KeptRenewal) {
  const renewals = readAll();
  const known = renewals.find(({ received }) => received === renewal.received);
  const next = known ? renewals.map((kept) => (kept === known ? renewal : kept)) : [...renewals, renewal];
  appKeyValueStore.set(RENEWALS, next.slice(-MOST));
}
