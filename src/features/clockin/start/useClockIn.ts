/*
 * Describes a clock-in to `usePunch`: the record to build, the question screens that come first,
 * and when the punch has arrived. The checks are prepared by hooks during render, and most of them
 * are run later, with the clocks handed to `findQuestions`.
 */
import { useClopeningConsentCheck } from '../checks/useClopeningConsentCheck';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useScheduleChangeConsentCheck } from '../checks/useScheduleChangeConsentCheck';
import { useClockStatus } from '../clocks/useClockStatus';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import type { Clocks, PunchBase, PunchPlan } from '../punch/PunchPlan';
import { usePunch } from '../punch/usePunch';

interface ClockInPlan extends Pick<PunchPlan, 'businessId' | 'workRoleName' | 'shift'> {
  /** Where, as what and to which shift the worker clocks in. */
  findPlace: (clocks: Clocks) => Omit<PunchBase, 'clockType'>;
}

/** Clocks in, after the questions that the location has. */
export function useClockIn({ findPlace, ...place }: ClockInPlan) {
  const { isPending } = useClockStatus();
  const { businessId } = place;
  const needsScheduleConsent = useScheduleChangeConsentCheck(businessId, 'ShiftBegin');
  const needsClopeningConsent = useClopeningConsentCheck(businessId);
  const questionnaire = useQuestionnaireAssociations(businessId, 'ShiftBegin');
  return usePunch({
    ...place,
    // `findPlace` may not return a `clockType`, by its type, so the spread leaves `ShiftBegin` as
    // it is.
    build: (clocks) => [{ clockType: 'ShiftBegin', ...findPlace(clocks) }],
    // The order of the pushes is the order of the list: a due review and a clopening consent give
    // `[QuestionnaireWarning, ClopeningConsent]`. With nothing to ask it is empty. A check that
    // rejects makes the whole call reject.
    async findQuestions(clocks) {
      const questions: ClockInRoute[] = [];
      if (questionnaire.needsReview) questions.push(ClockInRoute.QuestionnaireWarning);
      if (needsScheduleConsent(clocks)) questions.push(ClockInRoute.ScheduleChangeConsent);
      if (await needsClopeningConsent(clocks)) questions.push(ClockInRoute.ClopeningConsent);
      if (await questionnaire.isDue()) questions.push(ClockInRoute.Questionnaire);
      return questions;
    },
    hasArrived: () => !isPending,
  });
}
