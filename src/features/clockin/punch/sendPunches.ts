import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { shareRequest } from '../../../core/rest/shareRequest';
import type { AppContextValue } from '../../../core/session/AppContext';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import { fetchMyClocks, postClockRecords } from '../api/clockinCalls';

/** Holds a punch that has had no clear answer yet, also when the web view closes before there is one. */
const UNSETTLED = 'unsettledPunch';

interface UnsettledPunch {
  workerId?: string;
  /** The worker's last punch from before. */
  lastId?: string;
  /** In milliseconds. Absent once the server has said that it is through with it. */
  sentAt?: number;
}

/** How long a server may go on with a punch after its connection has gone. */
const LONGEST_WORK_MS = 10_000;
const ASK_AGAIN_MS = 1000;

const readUnsettled = () => appKeyValueStore.get<UnsettledPunch>(UNSETTLED);

type App = Pick<AppContextValue, 'api' | 'setAppError'>;

/**
 * Stores punches that belong together, once, and gives them as the server has them. A punch may arrive although its
 * answer gets lost: then the server's own records say whether it has, and nothing goes out anew before that is known.
 * `known` are the worker's punches from before. Fails as the call does.
 */
export function sendPunches(app: App, punches: ClockRecord[], known: ClockRecord[]) {
  const name = punches.map(({ clockType }) => clockType).join();
  return shareRequest(app.api, name, async () => {
    const isUnsettled = readUnsettled()?.workerId === punches[0]?.workerId;
    const arrived = isUnsettled && (await awaitArrival(app, punches, known));
    const stored = arrived || (await post(app, punches, known));
    appKeyValueStore.remove(UNSETTLED);
    return stored;
  });
}

/** Looks for punches that are still on their way: one that arrives after its repetition would count twice. */
async function awaitArrival(app: App, punches: ClockRecord[], known: ClockRecord[]) {
  const { sentAt = 0 } = readUnsettled() ?? {};
  for (;;) {
    const arrived = await findArrived(app, punches, known);
    if (arrived || Math.abs(Date.now() - sentAt) > LONGEST_WORK_MS) return arrived;
    await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_MS));
  }
}

async function post(app: App, punches: ClockRecord[], known: ClockRecord[]) {
  const unsettled: UnsettledPunch = {
    workerId: punches[0]?.workerId,
    lastId: known.at(-1)?.clockInRecordId,
    sentAt: Date.now(),
  };
  appKeyValueStore.set(UNSETTLED, unsettled);
  try {
    const stored = await postClockRecords(app.api, punches);
    if (!stored.length) throw new Error('The answer holds no punch');
    return stored;
  } catch (error) {
    if (isRefusal(error)) appKeyValueStore.remove(UNSETTLED);
    else if ((error as Partial<ApiErrorBody>).status)
      appKeyValueStore.set(UNSETTLED, { ...unsettled, sentAt: undefined });
    const arrived = !isRefusal(error) && (await findArrived(app, punches, known).catch(() => undefined));
    if (arrived) return arrived;
    throw error;
  }
}

/** The last punches of the server, when they are new and of the same types. */
async function findArrived({ api, setAppError }: App, punches: ClockRecord[], known: ClockRecord[]) {
  const { records } = await fetchMyClocks(api);
  // What covers the screen for want of a connection has no reason any more.
  setAppError(false);
  const last = records.slice(-punches.length);
  const isNew = ({ clockInRecordId }: ClockRecord) =>
    !known.some((record) => record.clockInRecordId === clockInRecordId);
  const haveArrived =
    last.length === punches.length &&
    last.every((record, index) => isNew(record) && record.clockType === punches[index]?.clockType);
  return haveArrived ? last : undefined;
}

/**
 * Whether the worker's last punches are ones of these types that had no answer when the screen was open before. It says so
 * once: from then on they count as answered.
 */
export function settleArrived(workerId: string, records: ClockRecord[], types: ClockType[]) {
  const unsettled = readUnsettled();
  const last = records.slice(-types.length).map(({ clockType }) => clockType);
  const hasArrived =
    unsettled?.workerId === workerId &&
    unsettled.lastId === records.at(-types.length - 1)?.clockInRecordId &&
    last.join() === types.join();
  if (hasArrived) appKeyValueStore.remove(UNSETTLED);
  return hasArrived;
}
