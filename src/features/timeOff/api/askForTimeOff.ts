import { askAsLastTime } from '../../../core/session/askAsLastTime';
import type { Session } from '../../../core/session/createSession';
import { whenKnown } from '../../../core/session/whenKnown';
import { describeLedgers, describeRequests } from './timeOffPaths';

/** Asks for a worker's balances and requests, and for the switches, which say what the page is called and offers. */
export const askForTimeOff = (session: Session) =>
  Promise.all([
    askAsLastTime(
      session,
      'lastWorkerId',
      whenKnown(session, ({ profile }) => profile?.workerId),
      (workerId) => [describeLedgers(workerId), describeRequests(workerId)],
    ),
    session.askEarly('business/switches'),
  ]);
