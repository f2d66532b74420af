import type { ApiClient } from '../../../core/rest/ApiClient';
import { TIMEOUT_MS } from '../../../core/rest/apiBase';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { openPersonStore } from '../../../core/storage/openPersonStore';
import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import { getPunchTime } from '../clocks/shiftRuns';
import { type PunchAnswers, sendFollowUps, sendOwed } from './followUps';

/** Punches that go out together, and what the worker has answered before. */
export interface SentPunches {
  workerId: string;
  punches: ClockRecord[];
  /** The worker's last punch before these. */
  last?: ClockRecord;
  given: PunchAnswers;
  /** In milliseconds. */
  sentAt: number;
}

interface UnsettledPunch extends SentPunches {
  /** Until when they may still arrive, in milliseconds. Absent once the server has answered, whatever it said. */
  onItsWayUntil?: number;
}

/** How long a server may go on with a punch after the connection to the phone has gone. */
export const LONGEST_WORK_MS = 10_000;

/** How long a punch may take whose web view the app has closed: nobody hears there that the connection has gone. */
export const LONGEST_WAY_MS = TIMEOUT_MS + LONGEST_WORK_MS;

/**
 * Whoever opens the same screen so soon after a punch wants to know what has become of it. Later, they want another.
 */
const TELL_MS = 60_000;

/**
 * A punch that the server dates farther from when ours was sent is another one, perhaps made at a terminal the next
 * day. The clocks of phones are wrong by minutes.
 */
const SAME_PUNCH_MS = 60 * 60_000;

const isWithin = (time: number, periodMs: number) => Math.abs(Date.now() - time) <= periodMs;

const UNSETTLED = 'unsettledPunch';
const SETTLED_AT = 'punchSettledAt';

/**
 * Keeps a punch until its worker knows what has become of it, also when the web view closes before. It may still arrive
 * for `wayMs`.
 */
export function keepUnsettled(sent: SentPunches, wayMs?: number) {
  const onItsWayUntil = wayMs && Date.now() + wayMs;
  openPersonStore(sent.workerId).set(UNSETTLED, { ...sent, onItsWayUntil } satisfies UnsettledPunch);
  forgetEarlier(sent.workerId);
}

export function forgetUnsettled(workerId: string) {
  forgetEarlier(workerId);
  const store = openPersonStore(workerId);
  store.remove(UNSETTLED);
  store.set(SETTLED_AT, Date.now());
}

/** Whether the worker may have punched since a time in milliseconds, here or in another web view. */
export const mayHavePunchedSince = (workerId: string, time: number) =>
  Boolean(readUnsettled(workerId)) || (openPersonStore(workerId).get<number>(SETTLED_AT) ?? 0) > time;

export const readUnsettled = (workerId: string) =>
  openPersonStore(workerId).get<UnsettledPunch>(UNSETTLED) ?? readEarlier(workerId);

/**
 * Pages of earlier releases keep the last punch of the phone, whoever made it. It is read where it stands, not moved: the
 * page that has sent it may be open still, and removes it once it has the answer.
 */
function readEarlier(workerId: string): UnsettledPunch | undefined {
  const earlier = appKeyValueStore.get<SentPunches>(UNSETTLED);
  // Without a time, its answers have gone out.
  const isOpen = earlier?.workerId === workerId && earlier.sentAt && earlier.punches;
  return isOpen ? { ...earlier, onItsWayUntil: earlier.sentAt + LONGEST_WAY_MS } : undefined;
}

function forgetEarlier(workerId: string) {
  if (readEarlier(workerId)) appKeyValueStore.remove(UNSETTLED);
}

/** Whether a punch without an answer may still arrive. If it went out again meanwhile, it could count twice. */
export const isOnItsWay = ({ onItsWayUntil = 0 }: UnsettledPunch) =>
  Date.now() < onItsWayUntil && isWithin(onItsWayUntil, LONGEST_WAY_MS);

/** Sends what was answered before a punch that the server has, under the id that it has there. */
export function sendAnswers(api: ApiClient, sent: SentPunches, punchId: string | null) {
  // Another web view may have found the punch before its answer came, and kept the worker's next one since.
  if (readUnsettled(sent.workerId)?.sentAt === sent.sentAt) {
    keepUnsettled({ ...sent, given: { consents: [] } });
  }
  return sendFollowUps(api, sent.given, punchId);
}

type Place = Pick<ClockRecord, 'clockType' | 'clockInLocation' | 'workerRole'>;

/** Punches to look for, which may not have been sent yet, and the last one that the worker had made before. */
interface Expected extends Pick<SentPunches, 'last'> {
  punches: Place[];
}

/** The punches that have followed the `last` one. */
function findNew({ last }: Expected, records: ClockRecord[]) {
  const isLast = ({ clockInRecordId, clockTime }: ClockRecord) =>
    last?.clockInRecordId ? clockInRecordId === last.clockInRecordId : clockTime === last?.clockTime;
  return records.slice(records.findLastIndex(isLast) + 1);
}

/** The worker's newest punches, if they are the ones to look for. */
export function findArrived(sent: Expected, records: ClockRecord[]) {
  const newest = findNew(sent, records).slice(-sent.punches.length);
  return saySame(newest, sent.punches) ? newest : undefined;
}

/** Whether punches have the same types, places and roles. One that names no place or role fits any. */
export const saySame = (punches: Place[], others: Place[]) =>
  punches.length === others.length &&
  punches.every((punch, index) =>
    (['clockType', 'clockInLocation', 'workerRole'] as const).every((field) => {
      const other = others[index]?.[field];
      return !punch[field] || !other || punch[field] === other;
    }),
  );

/**
 * Whether punches of these types, which the worker has just sent, have arrived without their knowing. It says so once.
 */
export function tellArrived(workerId = '', records: ClockRecord[], types: ClockType[]) {
  const unsettled = readUnsettled(workerId);
  const isAsked = unsettled?.punches.map(({ clockType }) => clockType).join() === types.join();
  const hasArrived =
    unsettled && isAsked && isWithin(unsettled.sentAt, TELL_MS) && findArrived(unsettled, records);
  if (hasArrived) forgetUnsettled(workerId);
  return Boolean(hasArrived);
}

/** Sends the answers from before earlier punches that haven't arrived. `records` tell the ids of those punches. */
export async function sendLeftAnswers(api: ApiClient, workerId: string, records: ClockRecord[]) {
  const unsettled = readUnsettled(workerId);
  if (unsettled) {
    // Others may have followed at a terminal.
    const later = findNew(unsettled, records).filter(
      (record) => Math.abs(getPunchTime(record).diff(unsettled.sentAt)) <= SAME_PUNCH_MS,
    );
    const stored = later.find((_, index) =>
      saySame(later.slice(index, index + unsettled.punches.length), unsettled.punches),
    );
    if (stored) await sendAnswers(api, unsettled, stored.clockInRecordId ?? null);
  }
  await sendOwed(api, workerId);
}
