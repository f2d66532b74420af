import { buildQuery } from '../../../core/rest/buildQuery';
import type { Session } from '../../../core/session/createSession';
import { whenKnown } from '../../../core/session/whenKnown';
import { describeLedgers, describeRequests } from './timeOffPaths';

/** Asks for a worker's balances and requests as soon as the worker is known. */
export async function askForTimeOff(session: Session) {
  const workerId = await whenKnown(session, ({ profile }) => profile?.workerId);
  const { url, params } = describeRequests(workerId);
  await Promise.all([
    session.askEarly(describeLedgers(workerId)),
    session.askEarly(`${url}?${buildQuery(params)}`),
  ]);
}
