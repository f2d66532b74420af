import { useEffect, useEffectEvent } from 'react';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import type { Position } from '../api/clockinCalls';
import { useClopeningConsentCheck } from '../checks/useClopeningConsentCheck';
import { useGeofenceValidation } from '../checks/useGeofenceValidation';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useScheduleChangeConsentCheck } from '../checks/useScheduleChangeConsentCheck';
import { useClockStatus } from '../clocks/useClockStatus';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { requestPosition } from '../punch/requestPosition';
import { useAttempt } from '../punch/useAttempt';
import { useCurrentPosition, useSetCurrentPosition } from '../punch/useCurrentPosition';
import { usePunch } from '../punch/usePunch';
import type { PunchBase } from '../punch/useSubmitClockRecord';

interface ClockInPlan {
  base: PunchBase;
  /** The worker has chosen to clock in despite a warning. */
  clockInAnyway?: boolean;
  setLocationRequired: (isRequired: boolean) => void;
  onDone: () => void;
  /** Opens the question or warning that comes first, and leads back here. */
  goTo: (route: ClockInRoute) => void;
}

/** The road from the worker's yes to the stored punch. A screen that was left for a question goes on by itself. */
export function useClockIn({ base, clockInAnyway, setLocationRequired, onDone, goTo }: ClockInPlan) {
  const businessId = base.clockInLocation;
  const { enforceClockInsideGeofenceRadius: isFenced } = useLocationTAConfig(businessId);
  const { isPending } = useClockStatus();
  const currentPosition = toPosition(useCurrentPosition());
  const setCurrentPosition = useSetCurrentPosition();
  const geofence = useGeofenceValidation(businessId);
  const findQuestion = useFindQuestion(businessId);
  const { punch, isPrepared } = usePunch('ShiftBegin', base);
  const attempt = useAttempt(onDone);

  const send = async (position: Position) => {
    await punch(isFenced ? position : undefined, { withAnswers: !clockInAnyway });
    return true;
  };

  const confirm = () =>
    attempt.start(async (isWanted) => {
      let position = currentPosition;
      if (isFenced) {
        const answer = await requestPosition(() => setLocationRequired(true));
        setCurrentPosition(answer);
        position = answer;
      }
      const isNear = !isFenced || (await geofence.submit(position)).valid;
      const route = isNear ? await findQuestion() : ClockInRoute.WarningTooFar;
      if (!isWanted()) return false;
      if (!route) return send(position);
      goTo(route);
      return false;
    });

  const goOn = useEffectEvent(() => {
    // Somebody whose first punch had no answer opens the screen again: it has arrived, and a second must not follow.
    if (!isPending) attempt.start(async () => true);
    else if (clockInAnyway || isPrepared) attempt.start(() => send(currentPosition));
  });
  useEffect(() => goOn(), []);

  return { ...attempt, confirm };
}

/** Finds the first screen that comes before the punch. All checks run: each keeps what the later screens need. */
function useFindQuestion(businessId: string) {
  const needsScheduleConsent = useScheduleChangeConsentCheck(businessId, 'ShiftBegin');
  const needsClopeningConsent = useClopeningConsentCheck(businessId);
  const questionnaire = useQuestionnaireAssociations(businessId, 'ShiftBegin');
  return async () => {
    const changesSchedule = needsScheduleConsent();
    const isClopening = await needsClopeningConsent();
    if (questionnaire.needsReview) return ClockInRoute.QuestionnaireWarning;
    if (changesSchedule) return ClockInRoute.ScheduleChangeConsent;
    if (isClopening) return ClockInRoute.ClopeningConsent;
    return questionnaire.isEmpty ? undefined : ClockInRoute.Questionnaire;
  };
}

const toPosition = ({ lat, lng }: { lat: number | null; lng: number | null }): Position =>
  lat === null || lng === null ? {} : { lat, lng };
