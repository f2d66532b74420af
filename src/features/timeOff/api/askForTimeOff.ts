import type { Session } from '../../../core/session/createSession';
import { whenKnown } from '../../../core/session/whenKnown';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { describeLedgers, describeRequests } from './timeOffPaths';

const LAST_WORKER = 'lastWorkerId';

/** Asks for a worker's balances and requests. */
export async function askForTimeOff(session: Session) {
  const { askEarly } = session;
  const ask = (workerId: string) =>
    Promise.all([askEarly(describeLedgers(workerId)), askEarly(describeRequests(workerId))]);
  // Mostly it is still the worker of the last opening: then nobody waits for the profile first.
  const last = appKeyValueStore.get(LAST_WORKER);
  const guess = last && ask(last);
  const workerId = await whenKnown(session, ({ profile }) => profile?.workerId);
  if (workerId === last) return guess;
  appKeyValueStore.set(LAST_WORKER, workerId);
  return ask(workerId);
}
