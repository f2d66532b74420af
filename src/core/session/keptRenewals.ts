import { appKeyValueStore } from '../storage/keyValueStores';
import { hashSession } from './hashSession';

/** A session that the server has renewed. It is stored for the app's other web views, which still have the old one. */
interface KeptRenewal {
  /** The hash of the old session. */
  sent: string;
  received: string;
  /** The hash of the first session of this sign-in. */
  signIn: string;
  /** The new session, encrypted with the old one: whoever reads the storage must not get in. */
  sealed?: number[];
}

const RENEWALS = 'renewals';
/** How many renewals are stored. A web view that has slept through more of them has to sign in again. */
const MOST = 50;

/** Renewals are rare, so no page waits for this code. */
const loadSeal = () => import('./sealSession');

const readAll = () => appKeyValueStore.get<KeptRenewal[]>(RENEWALS) ?? [];

/** A name for a sign-in that may be stored. It stays the same when the server renews the session. */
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
    // Whoever has signed out meanwhile has removed the renewal: it must not come back.
    if (readAll().some((kept) => kept.received === renewal.received)) put({ ...renewal, sealed });
  } catch {
    // A page that isn't secure can't encrypt. Web views that the app opens from now on get the new session from it.
  }
}

/** The session that has replaced this one, if a web view of the app has stored it. */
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
