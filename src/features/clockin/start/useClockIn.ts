import { useClopeningConsentCheck } from '../checks/useClopeningConsentCheck';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useScheduleChangeConsentCheck } from '../checks/useScheduleChangeConsentCheck';
import { useClockStatus } from '../clocks/useClockStatus';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { type ConfirmationFlow, useConfirmation } from '../punch/useConfirmation';
import { type PunchBase, usePunch } from '../punch/usePunch';

export interface ClockInFlow extends ConfirmationFlow {
  /** The worker has chosen to clock in despite a warning. */
  clockInAnyway?: boolean;
}

/** Clocks in, after the questions that the location has. */
export function useClockIn(base: PunchBase, { clockInAnyway, ...flow }: ClockInFlow) {
  const { isPending } = useClockStatus();
  const punch = usePunch('ShiftBegin', base);
  return useConfirmation({
    ...flow,
    clockType: 'ShiftBegin',
    businessId: base.clockInLocation,
    findQuestion: useFindQuestion(base.clockInLocation),
    async send(position) {
      await punch(position, { withAnswers: !clockInAnyway });
      return true;
    },
    hasArrived: () => !isPending,
  });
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
