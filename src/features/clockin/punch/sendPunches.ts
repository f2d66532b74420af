import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { shareRequest } from '../../../core/rest/shareRequest';
import type { AppContextValue } from '../../../core/session/AppContext';
import { type ClockRecord, nextClockTypes } from '../../timekeeping/shared/clockRecords';
import { fetchMyClocks, postClockRecords } from '../api/clockinCalls';
import type { PunchAnswers } from './followUps';
import { findArrived, findNew, forgetUnsettled, keepUnsettled, readUnsettled } from './unsettledPunch';
import { describeLastPunch } from './WorkerError';

/** How long a server may go on with a punch after its connection has gone. */
const LONGEST_WORK_MS = 10_000;
const ASK_AGAIN_MS = 1000;

type App = Pick<AppContextValue, 'api' | 'setAppError'>;

/** Punches that belong together. */
export interface PunchesToSend {
  workerId: string;
  punches: ClockRecord[];
  /** The worker's last punch from before. */
  last?: ClockRecord;
  given: PunchAnswers;
}

/**
 * Stores punches, once. Gives them as the server has them, and as they were sent: an earlier try may have arrived although
 * its answer got lost. Then the server's own records say so, and nothing goes out anew before that is known. Fails as the
 * call does.
 */
export function sendPunches(app: App, sent: PunchesToSend) {
  const name = sent.punches.map(({ clockType }) => clockType).join();
  return shareRequest(app.api, name, async () => {
    const earlier = readUnsettled(sent.workerId);
    const arrived = earlier && (await awaitArrival(app, sent));
    return arrived
      ? { records: arrived, punches: earlier.punches }
      : { records: await post(app, sent), punches: sent.punches };
  });
}

/**
 * Looks for punches that are still on their way: one that arrives after its repetition would count twice. Fails when another
 * has arrived in their place, such as one with the role that was chosen first.
 */
async function awaitArrival(app: App, sent: PunchesToSend) {
  const { sentAt = 0 } = readUnsettled(sent.workerId) ?? {};
  for (;;) {
    const records = await fetchRecords(app);
    const arrived = findArrived(sent, records);
    if (arrived) return arrived;
    const last = findNew(sent, records).at(-1);
    const [next] = sent.punches;
    if (last && next && !nextClockTypes[last.clockType].includes(next.clockType))
      throw describeLastPunch(last);
    if (Math.abs(Date.now() - sentAt) > LONGEST_WORK_MS) return undefined;
    await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_MS));
  }
}

async function post(app: App, sent: PunchesToSend) {
  keepUnsettled({ ...sent, sentAt: Date.now() });
  try {
    const stored = await postClockRecords(app.api, sent.punches);
    if (!stored.length) throw new Error('The answer holds no punch');
    return stored;
  } catch (error) {
    if (isRefusal(error)) forgetUnsettled();
    else if ((error as Partial<ApiErrorBody>).status) keepUnsettled(sent);
    const records = isRefusal(error) ? [] : await fetchRecords(app).catch(() => []);
    const arrived = findArrived(sent, records);
    if (arrived) return arrived;
    throw error;
  }
}

async function fetchRecords({ api, setAppError }: App) {
  const { records } = await fetchMyClocks(api);
  // What covers the screen for want of a connection has no reason any more.
  setAppError(false);
  return records;
}
