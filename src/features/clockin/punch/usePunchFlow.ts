import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useIsShown } from '../../../core/platform/useIsShown';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { Position } from '../api/clockinCalls';
import { useFreshClocks } from '../clocks/useFreshClocks';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { clearAnswers } from '../state/clearAnswers';
import { lookAgain, sendPlan } from './lookAgain';
import type { PunchPlan } from './PunchPlan';
import { requestPosition } from './requestPosition';
import { forgetUnsettled } from './unsettledPunch';
import { useSetCurrentPosition } from './useCurrentPosition';
import { useKnownClocks } from './useKnownClocks';
import { usePunchAttempt } from './usePunchAttempt';
import { useQuestions } from './useQuestions';
import { useStorePunches } from './useStorePunches';

/** What the app does for a punch. */
export interface HostSteps {
  setLocationRequired: (isRequired: boolean) => void;
  onDone: () => void;
}

/** The road from a worker's yes to the stored punch. */
export function usePunchFlow({ setLocationRequired, onDone }: HostSteps) {
  const navigate = useNavigate();
  const dispatch = useStoreDispatch();
  const isShown = useIsShown();
  const setCurrentPosition = useSetCurrentPosition();
  const known = useKnownClocks();
  const { ask, answer, open } = useQuestions();
  const storePunches = useStorePunches();
  const { start, ...attempt } = usePunchAttempt();
  /** What the worker has confirmed, while they are asked for their tips. */
  const [confirmed, setConfirmed] = useState<{ plan: PunchPlan; position?: Position }>();

  useFreshClocks();

  const confirm = (plan: PunchPlan) =>
    start(async () => {
      const confirmedAt = Date.now();
      const { arrived, clocks: latest } = await lookAgain(plan, known);
      if (arrived) return follow(plan);
      // What was answered before a punch that was refused belongs to that one.
      dispatch(clearAnswers());
      const position = plan.checkPosition && (await requestPosition(() => setLocationRequired(true)));
      if (!isShown()) return undefined;
      if (position) setCurrentPosition(position);
      if (position && !(await plan.checkPosition?.(position))?.valid) {
        open(ClockInRoute.WarningTooFar, plan);
        return undefined;
      }
      const questions = await plan.findQuestions(latest);
      if (!(await ask(questions, plan))) return undefined;
      if (!plan.tellTips) return send(plan, questions.length ? Date.now() : confirmedAt, position);
      setConfirmed({ plan, position });
      return undefined;
    });

  /** The punch counts from `confirmedAt`, in milliseconds: a weak signal may take its time from then on. */
  async function send(plan: PunchPlan, confirmedAt: number, position?: Position, cashTipAmount?: number) {
    // The questions may have taken the worker a while.
    const { arrived } = await lookAgain(plan, known);
    if (!isShown()) return undefined;
    if (!arrived) await store(plan, confirmedAt, position, cashTipAmount);
    const counted = Number(arrived?.[0]?.cashTipAmount ?? 0);
    if (arrived && counted !== (cashTipAmount ?? 0)) plan.tellTips?.(counted);
    return follow(plan);
  }

  async function store(plan: PunchPlan, confirmedAt: number, position?: Position, cashTipAmount?: number) {
    const { workerId = '' } = known.shown.worker;
    const person = { workerId, initiatorId: workerId };
    const punches = plan
      .build(known.shown)
      .map((punch, index) => ({ ...punch, clockTime: confirmedAt + index, ...person, ...position }));
    await sendPlan(plan, known, () => storePunches(punches, cashTipAmount));
  }

  /** The worker hears that the server has their punch: nothing is left to tell when they open the clock again. */
  function follow({ summary }: PunchPlan) {
    if (isShown()) forgetUnsettled(known.shown.worker.workerId ?? '');
    return () => (summary ? navigate(summary) : onDone());
  }

  return {
    ...attempt,
    confirm,
    /** Given while the worker is asked for their tips, which come last. */
    sendWithTips:
      confirmed &&
      ((amount?: number) => start(() => send(confirmed.plan, Date.now(), confirmed.position, amount))),
    /** For a screen that finds its punch made already. */
    tellArrived: (plan: PunchPlan) => start(async () => follow(plan)),
    answer,
  };
}
