import { useEffect, useEffectEvent } from 'react';
import { useNavigationType } from 'react-router';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import type { Position } from '../api/clockinCalls';
import { useGeofenceValidation } from '../checks/useGeofenceValidation';
import { useClockStore } from '../clocks/useClockStore';
import { ClockInRoute, type ClockInRouteState } from '../confirmation/ClockInRoute';
import { clearAnswers } from '../state/clearAnswers';
import { requestPosition } from './requestPosition';
import { useCallState } from './useCallState';
import { toPosition, useCurrentPosition, useSetCurrentPosition } from './useCurrentPosition';
import { usePunchAttempt } from './usePunchAttempt';
import { describeLastPunch } from './WorkerError';

/** Where a confirm button leads besides its punch. */
export interface ConfirmationFlow {
  setLocationRequired: (isRequired: boolean) => void;
  onDone: () => void;
  /** Opens the question or warning that comes first, and leads back here. */
  goTo: (route: ClockInRoute) => void;
}

interface ConfirmationPlan extends ConfirmationFlow {
  /** Its first punch. */
  clockType: ClockType;
  /** The location of the punch. Its rules have to be there. */
  businessId?: string;
  /** Finds the first screen that comes before the punch. */
  findQuestion: () => Promise<ClockInRoute | undefined> | ClockInRoute | undefined;
  /** Stores the punch, with the position where the location asks for it. False: the screen asks for more first. */
  send: (position?: Position) => Promise<boolean>;
  /** The worker has opened the screen again after a punch without an answer, which the server has after all. */
  hasArrived: () => boolean;
}

/** The road from the worker's yes to the stored punch. */
export function useConfirmation(plan: ConfirmationPlan) {
  const { clockType, businessId, findQuestion, send, hasArrived } = plan;
  const { setLocationRequired, onDone, goTo } = plan;
  const { enforceClockInsideGeofenceRadius: isFenced } = useLocationTAConfig(businessId);
  const currentPosition = toPosition(useCurrentPosition());
  const setCurrentPosition = useSetCurrentPosition();
  const geofence = useGeofenceValidation(businessId);
  const attempt = usePunchAttempt(onDone);
  const call = useCallState((position?: Position, sendIt: typeof send = send) =>
    sendIt(isFenced ? position : undefined),
  );
  const { canPunch, records } = useClockStore();
  const dispatch = useStoreDispatch();
  const { isAnswered } = useRouteState<ClockInRouteState>();
  // Back from a list, the worker sees the state of then once more.
  const comesFromQuestion = useNavigationType() === 'PUSH' && isAnswered;

  const confirm = () =>
    attempt.start(async (isWanted) => {
      if (!canPunch(clockType)) throw describeLastPunch(records.at(-1));
      // What was answered before a punch that was refused belongs to that one.
      dispatch(clearAnswers());
      let position = currentPosition;
      if (isFenced) {
        const answer = await requestPosition(() => setLocationRequired(true));
        if (!isWanted()) return false;
        setCurrentPosition(answer);
        position = answer;
      }
      const isNear = !isFenced || (await geofence.submit(position)).valid;
      const route = isNear ? await findQuestion() : ClockInRoute.WarningTooFar;
      if (!isWanted()) return false;
      if (!route) return call.submit(position);
      goTo(route);
      return false;
    });

  /** Sends without asking anything again. */
  const sendNow = (sendIt = send) => attempt.start(() => call.submit(currentPosition, sendIt));

  const tellArrived = useEffectEvent(() => {
    if (hasArrived()) attempt.start(async () => true);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it may arrive only now.
  useEffect(() => tellArrived(), [records.length]);
  const goOn = useEffectEvent(() => {
    if (comesFromQuestion) sendNow();
  });
  useEffect(() => goOn(), []);

  return {
    ...attempt,
    /** The punch is on its way or stored: another choice would come too late for it. */
    isSent: call.isLoading || attempt.phase === 'succeeded',
    confirm,
    sendNow,
  };
}
