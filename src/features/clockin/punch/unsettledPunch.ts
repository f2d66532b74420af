import type { ApiClient } from '../../../core/rest/ApiClient';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import { sendFollowUps, sendOwed } from './followUps';
import type { PunchesToSend } from './sendPunches';

/** A punch that has had no clear answer yet. It is kept also when the web view closes before there is one. */
const UNSETTLED = 'unsettledPunch';

interface UnsettledPunch extends PunchesToSend {
  /** In milliseconds. Absent once the server has said that it is through with it. */
  sentAt?: number;
  /** In milliseconds. Until then somebody may want to know what has become of a punch whose screen they have left. */
  tellUntil?: number;
}

const TELL_MS = 60_000;

export const keepUnsettled = (punch: UnsettledPunch) => appKeyValueStore.set(UNSETTLED, punch);

/** The server has the punch, and gets what was answered before it. The worker has yet to hear of it. */
const keepAnswered = (punch: UnsettledPunch) =>
  keepUnsettled({ ...punch, sentAt: undefined, given: { consents: [] } });

/** For a punch whose worker has left its screen before the answer: they may be about to send it again. */
export const keepUntold = (punch: PunchesToSend) =>
  keepAnswered({ ...punch, tellUntil: Date.now() + TELL_MS });

export const forgetUnsettled = () => appKeyValueStore.remove(UNSETTLED);

export function readUnsettled(workerId: string) {
  const unsettled = appKeyValueStore.get<UnsettledPunch>(UNSETTLED);
  const isOver = Date.now() > (unsettled?.tellUntil ?? Infinity);
  // One that an earlier version has kept says less.
  return unsettled?.workerId === workerId && unsettled.punches && !isOver ? unsettled : undefined;
}

/** The punches since those that were known when these were sent. */
export function findNew({ last }: PunchesToSend, records: ClockRecord[]) {
  const isLast = ({ clockInRecordId, clockTime }: ClockRecord) =>
    last?.clockInRecordId ? clockInRecordId === last.clockInRecordId : clockTime === last?.clockTime;
  return records.slice(records.findLastIndex(isLast) + 1);
}

/** The worker's last punches, when they are new and say the same as those that were sent. */
export function findArrived(sent: PunchesToSend, records: ClockRecord[]) {
  const { punches } = sent;
  const newest = findNew(sent, records).slice(-punches.length);
  const haveArrived =
    newest.length === punches.length && newest.every((record, index) => saysTheSame(record, punches[index]));
  return haveArrived ? newest : undefined;
}

function saysTheSame(stored: ClockRecord, sent?: ClockRecord) {
  const fields = ['clockType', 'clockInLocation', 'workerRole'] as const;
  return fields.every((field) => !sent?.[field] || !stored[field] || stored[field] === sent[field]);
}

/**
 * Whether the worker's last punches are ones of these types that had no answer when the screen was open before. It says so
 * once: from then on they count as answered.
 */
export function settleArrived(workerId: string, records: ClockRecord[], types: ClockType[]) {
  const unsettled = readUnsettled(workerId);
  const isAsked = unsettled?.punches.map(({ clockType }) => clockType).join() === types.join();
  const hasArrived = Boolean(unsettled && isAsked && findArrived(unsettled, records));
  if (hasArrived) forgetUnsettled();
  return hasArrived;
}

/** Sends what was answered before the worker's earlier punches and hasn't arrived, now that their records are here. */
export async function sendLeftAnswers(api: ApiClient, workerId: string, records: ClockRecord[]) {
  const unsettled = readUnsettled(workerId);
  const arrived = unsettled && findArrived(unsettled, records);
  if (arrived) {
    keepAnswered(unsettled);
    await sendFollowUps(api, unsettled.given, arrived[0]?.clockInRecordId ?? null);
  }
  await sendOwed(api, workerId);
}
