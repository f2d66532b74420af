import { useAppContext } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { useClockStore } from '../clocks/useClockStore';
import { selectClocks } from '../state/clocksSlice';
import type { PunchPlan } from './PunchPlan';
import { findArrived, isOnItsWay, readUnsettled } from './unsettledPunch';
import { describeLastPunch, WorkerError } from './WorkerError';

/** After this time, the worker may have been at a terminal, or the next shift may be due. */
const FRESH_MS = 60_000;
const ASK_AGAIN_MS = 1000;

/**
 * Looks where the worker is by now, before anything goes out for what the calling screen shows. Drawers stay open for hours,
 * and an earlier try may have arrived although its answer got lost. Fails, with words for the worker, when the punch can't
 * follow their last one, or would be another one than they have confirmed.
 */
export function useLookAgain() {
  const { t } = useTexts('clockIn');
  const { setAppError } = useAppContext();
  const { reload, ...shown } = useClockStore();
  const { knownAt } = useStoreSelector(selectClocks);
  const { workerId = '' } = shown.worker;

  async function askServer() {
    const clocks = await reload();
    if (clocks.hasFailed) throw new Error('The clocks did not load');
    // There is an answer: the punch that had none may have covered the screen.
    setAppError(false);
    return clocks;
  }

  /** Waits for an earlier try that is still on its way: arriving after its repetition, it would count twice. */
  async function findClocks() {
    if (!readUnsettled(workerId) && Date.now() - knownAt < FRESH_MS) return shown;
    for (;;) {
      const clocks = await askServer();
      const unsettled = readUnsettled(workerId);
      if (!unsettled || !isOnItsWay(unsettled) || findArrived(unsettled, clocks.records)) return clocks;
      await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_MS));
    }
  }

  /** The punches of a plan, when they are among those that the screen knows nothing of yet. */
  const findArrivedPunches = (plan: PunchPlan, { records }: typeof shown) =>
    findArrived({ punches: plan.build(shown), last: shown.records.at(-1) }, records);

  return {
    async lookAgain(plan: PunchPlan) {
      const clocks = await findClocks();
      const arrived = findArrivedPunches(plan, clocks);
      if (arrived) return { clocks, arrived };
      const punches = plan.build(shown);
      if (!clocks.canPunch(punches[0].clockType)) throw describeLastPunch(clocks.records.at(-1));
      if (!isDeepEqual(plan.build(clocks), punches)) throw new WorkerError(t('error-message-shift-changed'));
      return { clocks };
    },
    /** After a punch without an answer: the server may have it all the same. */
    findLost: async (plan: PunchPlan) => findArrivedPunches(plan, await askServer()),
  };
}
