import { isNoConnection, isRefusal } from '../../../core/rest/createApiClient';
import { readReason } from '../../../core/rest/readReason';
import { CONNECTION_LOST } from '../../../core/session/appErrors';
import { i18n } from '../../../i18n/i18n';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import type { Clocks, PunchPlan } from './PunchPlan';
import { findArrived, isOnItsWay, mayHavePunchedSince, readUnsettled } from './unsettledPunch';
import { describeLastPunch, WorkerError } from './WorkerError';

/** How long an answer of the server counts. Later, the worker may have been at a terminal, or the next shift be due. */
export const FRESH_MS = 60_000;
const ASK_AGAIN_MS = 1000;

/** What the worker sees, and the way to ask what is true by now. */
export interface KnownClocks {
  shown: Clocks;
  /** When `shown` was true, in milliseconds. */
  knownAt: number;
  /** Fails when there is no answer. */
  askServer: () => Promise<Clocks>;
}

/**
 * Looks where the worker is by now, before a punch goes out. Drawers stay open for hours, and an earlier try may have
 * arrived although its answer got lost: then `arrived` holds its punches. Fails, with words for the worker, when the
 * punch can't follow their last one, or wouldn't be the one that they have confirmed.
 */
export async function lookAgain(plan: PunchPlan, known: KnownClocks) {
  const clocks = await findClocks(known);
  const arrived = findArrivedPunches(plan, known.shown, clocks);
  if (arrived) return { clocks, arrived };
  const punches = plan.build(known.shown);
  if (!clocks.canPunch(punches[0].clockType)) throw describeLastPunch(clocks.records.at(-1));
  if (!isDeepEqual(plan.build(clocks), punches))
    throw new WorkerError(i18n.t('clockIn:error-message-shift-changed'));
  return { clocks };
}

/** Waits for an earlier try that is still on its way: sent again before that arrives, the punch would count twice. */
async function findClocks({ shown, knownAt, askServer }: KnownClocks) {
  const { workerId = '' } = shown.worker;
  if (Date.now() - knownAt < FRESH_MS && !mayHavePunchedSince(workerId, knownAt)) return shown;
  for (;;) {
    const clocks = await askServer();
    const unsettled = readUnsettled(workerId);
    if (!unsettled || !isOnItsWay(unsettled) || findArrived(unsettled, clocks.records)) return clocks;
    await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_MS));
  }
}

/** The punches of a plan, if the server has them already and the worker doesn't see them yet. */
const findArrivedPunches = (plan: PunchPlan, shown: Clocks, { records }: Clocks) =>
  findArrived({ punches: plan.build(shown), last: shown.records.at(-1) }, records);

/**
 * Sends the punches of a plan. Without an answer, it looks whether they have arrived. Fails with words for the worker.
 */
export async function sendPlan(
  plan: PunchPlan,
  { shown, askServer }: KnownClocks,
  send: () => Promise<unknown>,
) {
  try {
    await send();
  } catch (error) {
    if (error instanceof WorkerError) throw error;
    const clocks = isRefusal(error) ? undefined : await askServer().catch(() => undefined);
    if (clocks && findArrivedPunches(plan, shown, clocks)) return;
    throw new WorkerError(isNoConnection(error) ? i18n.t(CONNECTION_LOST) : readReason(error));
  }
}
