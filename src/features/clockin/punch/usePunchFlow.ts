import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useIsShown } from '../../../core/platform/useIsShown';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { Position } from '../api/clockinCalls';
import { useFreshClocks } from '../clocks/useFreshClocks';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { clearAnswers } from '../state/clearAnswers';
import { FRESH_MS, lookAgain, sendPlan } from './lookAgain';
import type { Clocks, PunchPlan } from './PunchPlan';
import { requestPosition } from './requestPosition';
import { forgetUnsettled } from './unsettledPunch';
import { useSetCurrentPosition } from './useCurrentPosition';
import { useKnownClocks } from './useKnownClocks';
import { type FollowingStep, usePunchAttempt } from './usePunchAttempt';
import { useQuestions } from './useQuestions';
import { useStorePunches } from './useStorePunches';

/** What the app does for a punch. */
export interface HostSteps {
  setLocationRequired: (isRequired: boolean) => void;
  onDone: () => void;
}

interface ConfirmedPunch {
  plan: PunchPlan;
  position?: Position;
  /** The questions that the worker has answered. */
  asked: ClockInRoute[];
  /** When nothing else was left to ask, in milliseconds. */
  foundAt: number;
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
  const [confirmed, setConfirmed] = useState<ConfirmedPunch>();

  useFreshClocks();

  const confirm = (plan: PunchPlan) =>
    start(async () => {
      const confirmedAt = Date.now();
      const { arrived, clocks: latest } = await lookAgain(plan, known);
      if (arrived) return follow(plan);
      // Answers from before belong to another punch, which was refused.
      dispatch(clearAnswers());
      const position = plan.checkPosition && (await requestPosition(() => setLocationRequired(true)));
      if (!isShown()) return undefined;
      if (position) setCurrentPosition(position);
      if (position && !(await plan.checkPosition?.(position))?.valid) {
        open(ClockInRoute.WarningTooFar, plan);
        return undefined;
      }
      const foundAt = Date.now();
      const asked = await plan.findQuestions(latest);
      if (!(await ask(asked, plan))) return undefined;
      const punch = { plan, position, asked, foundAt };
      if (!plan.tellTips) return send(punch, asked.length ? Date.now() : confirmedAt);
      setConfirmed(punch);
      return undefined;
    });

  /** The punch counts from `confirmedAt`, in milliseconds: a weak signal may take its time from then on. */
  async function send(
    punch: ConfirmedPunch,
    confirmedAt: number,
    cashTipAmount?: number,
  ): Promise<FollowingStep | undefined> {
    const { plan, asked } = punch;
    const { arrived, clocks } = await lookAgain(plan, known);
    const foundAt = Date.now();
    const more = arrived ? [] : await findMoreQuestions(punch, clocks);
    if (!isShown() || !(await ask(more, plan))) return undefined;
    if (more.length)
      return send({ ...punch, asked: [...asked, ...more], foundAt }, Date.now(), cashTipAmount);
    if (!arrived) await store(punch, confirmedAt, cashTipAmount);
    const counted = Number(arrived?.[0]?.cashTipAmount ?? 0);
    if (arrived && counted !== (cashTipAmount ?? 0)) plan.tellTips?.(counted);
    return follow(plan);
  }

  async function store({ plan, position }: ConfirmedPunch, confirmedAt: number, cashTipAmount?: number) {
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
    sendWithTips: confirmed && ((amount?: number) => start(() => send(confirmed, Date.now(), amount))),
    /** For a screen that finds its punch made already. */
    tellArrived: (plan: PunchPlan) => start(async () => follow(plan)),
    answer,
  };
}

/** Whoever has pocketed their phone before the last answer may be so late by now that there is more to ask. */
async function findMoreQuestions({ plan, asked, foundAt }: ConfirmedPunch, clocks: Clocks) {
  if (Date.now() - foundAt < FRESH_MS) return [];
  return (await plan.findQuestions(clocks)).filter((question) => !asked.includes(question));
}
