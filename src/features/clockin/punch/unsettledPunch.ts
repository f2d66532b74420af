import type { ApiClient } from '../../../core/rest/ApiClient';
import { TIMEOUT_MS } from '../../../core/rest/apiBase';
import { openPersonStore } from '../../../core/storage/openPersonStore';
import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import { getPunchTime } from '../clocks/shiftRuns';
import { type PunchAnswers, sendFollowUps, sendOwed } from './followUps';

/** Punches that belong together. */
export interface SentPunches {
  workerId: string;
  punches: ClockRecord[];
  /** The worker's last punch from before. */
  last?: ClockRecord;
  given: PunchAnswers;
  /** In milliseconds. */
  sentAt: number;
}

interface UnsettledPunch extends SentPunches {
  /** Until when it may still arrive, in milliseconds. Absent once the server has said that it is through with it. */
  onItsWayUntil?: number;
}

/** How long a server may go on with a punch after its connection has gone. */
export const LONGEST_WORK_MS = 10_000;

/** How long a punch may take whose web view the app has closed: nobody hears there that its connection has gone. */
export const LONGEST_WAY_MS = TIMEOUT_MS + LONGEST_WORK_MS;

/** So soon after a punch, whoever opens its screen again wants to know what has become of it. Later, they want another one. */
const TELL_MS = 60_000;

/**
 * A punch that the server dates farther from when ours was sent is another one, perhaps of the next day at a terminal. The
 * clocks of phones are wrong by minutes.
 */
const SAME_PUNCH_MS = 60 * 60_000;

const isWithin = (time: number, periodMs: number) => Math.abs(Date.now() - time) <= periodMs;

const UNSETTLED = 'unsettledPunch';
const SETTLED_AT = 'punchSettledAt';

/**
 * Keeps a punch until its worker knows what has become of it, also when the web view closes before that. `wayMs` is the time in
 * which it may still arrive.
 */
export const keepUnsettled = (sent: SentPunches, wayMs?: number) =>
  openPersonStore(sent.workerId).set(UNSETTLED, {
    ...sent,
    onItsWayUntil: wayMs && Date.now() + wayMs,
  } satisfies UnsettledPunch);

export function forgetUnsettled(workerId: string) {
  const store = openPersonStore(workerId);
  store.remove(UNSETTLED);
  store.set(SETTLED_AT, Date.now());
}

/** Whether the worker may have punched since a time in milliseconds, here or in another web view. */
export const mayHavePunchedSince = (workerId: string, time: number) =>
  Boolean(readUnsettled(workerId)) || (openPersonStore(workerId).get<number>(SETTLED_AT) ?? 0) > time;

export const readUnsettled = (workerId: string) => openPersonStore(workerId).get<UnsettledPunch>(UNSETTLED);

/** Whether a punch may still arrive that has had no answer. One that goes out meanwhile could count twice. */
export const isOnItsWay = ({ onItsWayUntil = 0 }: UnsettledPunch) =>
  Date.now() < onItsWayUntil && isWithin(onItsWayUntil, LONGEST_WAY_MS);

/** Sends what was answered before a punch that the server has, under the id that it has there. */
export function sendAnswers(api: ApiClient, sent: SentPunches, punchId: string | null) {
  // The worker may have gone on in another web view, which has found the punch before its answer came.
  if (readUnsettled(sent.workerId)?.sentAt === sent.sentAt) {
    keepUnsettled({ ...sent, given: { consents: [] } });
  }
  return sendFollowUps(api, sent.given, punchId);
}

type Place = Pick<ClockRecord, 'clockType' | 'clockInLocation' | 'workerRole'>;

/** Punches, which may not have been sent yet, with the worker's last one that was known then. */
interface Expected extends Pick<SentPunches, 'last'> {
  punches: Place[];
}

/** The punches since those that were known when these were sent. */
function findNew({ last }: Expected, records: ClockRecord[]) {
  const isLast = ({ clockInRecordId, clockTime }: ClockRecord) =>
    last?.clockInRecordId ? clockInRecordId === last.clockInRecordId : clockTime === last?.clockTime;
  return records.slice(records.findLastIndex(isLast) + 1);
}

/** The worker's last punches, when they are new and say the same as those that were sent. */
export function findArrived(sent: Expected, records: ClockRecord[]) {
  const newest = findNew(sent, records).slice(-sent.punches.length);
  return saySame(newest, sent.punches) ? newest : undefined;
}

/** Whether punches are of the same types, at the same places and in the same roles, as far as they tell. */
export const saySame = (punches: Place[], others: Place[]) =>
  punches.length === others.length &&
  punches.every((punch, index) =>
    (['clockType', 'clockInLocation', 'workerRole'] as const).every((field) => {
      const other = others[index]?.[field];
      return !punch[field] || !other || punch[field] === other;
    }),
  );

/** Whether the worker's last punches are ones of these types that they have just sent, and haven't heard of. It says so once. */
export function tellArrived(workerId = '', records: ClockRecord[], types: ClockType[]) {
  const unsettled = readUnsettled(workerId);
  const isAsked = unsettled?.punches.map(({ clockType }) => clockType).join() === types.join();
  const hasArrived =
    unsettled && isAsked && isWithin(unsettled.sentAt, TELL_MS) && findArrived(unsettled, records);
  if (hasArrived) forgetUnsettled(workerId);
  return Boolean(hasArrived);
}

/** Sends what was answered before the worker's earlier punches and hasn't arrived, now that their records are here. */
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
