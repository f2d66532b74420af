/*
 * Builds a transfer as two clock records, the end of one shift and the beginning of the next, and
 * hands them to `usePunch` with the screens to pass first. The place left comes from the clocks,
 * and the place joined from the arguments.
 */
import { useMissedMealWaiverCheck } from '../checks/useMissedMealWaiverCheck';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useScheduleChangeConsentCheck } from '../checks/useScheduleChangeConsentCheck';
import { useClockStore } from '../clocks/useClockStore';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { tellArrived } from '../punch/unsettledPunch';
import { useFindPlace } from '../punch/useFindPlace';
import { usePunch } from '../punch/usePunch';

/** Has the worker leave one place or role and join the next, after the questions that the new location has. */
export function useTransfer(businessId?: string, workRoleName?: string) {
  const { records, worker, openShift } = useClockStore();
  const findPlace = useFindPlace();
  const needsConsent = useScheduleChangeConsentCheck(businessId);
  const needsWaiver = useMissedMealWaiverCheck(businessId, 'ShiftEnd');
  const questionnaire = useQuestionnaireAssociations(businessId);
  return usePunch({
    businessId,
    workRoleName,
    shift: openShift ?? undefined,
    build(clocks) {
      // An open shift comes first, and `shift` stands in when there is none.
      const left = clocks.openShift ?? clocks.shift;
      // The end comes before the beginning. A missing location becomes an empty string, and a
      // missing role becomes null.
      return [
        { clockType: 'ShiftEnd', ...findPlace(left), workerRole: left.role ?? null },
        { clockType: 'ShiftBegin', clockInLocation: businessId ?? '', workerRole: workRoleName ?? null },
      ];
    },
    // Consent rules out the waiver, but neither rules out the questionnaire. If all three are due,
    // the result is `ScheduleChangeConsent`, then `Questionnaire`. If none is, the list is empty.
    async findQuestions(clocks) {
      const questions: ClockInRoute[] = [];
      if (needsConsent(clocks)) questions.push(ClockInRoute.ScheduleChangeConsent);
      else if (needsWaiver(clocks)) questions.push(ClockInRoute.MealWaiver);
      if (await questionnaire.isDue()) questions.push(ClockInRoute.Questionnaire);
      return questions;
    },
    summary: ClockInRoute.TransferSummary,
    hasArrived: () => tellArrived(worker.workerId, records, ['ShiftEnd', 'ShiftBegin']),
  });
}
