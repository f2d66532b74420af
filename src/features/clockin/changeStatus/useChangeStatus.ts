/*
 * Gathers what `usePunch` needs for a break or a clock-out: how to build the record, which
 * questions come first, whether tips play a part and how to tell that the punch has arrived. The
 * hooks read the rules on rendering; `build` and `findQuestions` work on the clocks they are
 * handed when called. The result goes back to the caller as it is.
 */
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import type { ClockType, Shift } from '../../timekeeping/shared/clockRecords';
import { useCurrencyFormatter } from '../../timekeeping/shared/useCurrencyFormatter';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useMissedMealWaiverCheck } from '../checks/useMissedMealWaiverCheck';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useScheduleChangeConsentCheck } from '../checks/useScheduleChangeConsentCheck';
import { useClockInWorker, useClockStore } from '../clocks/useClockStore';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { useFindPlace } from '../punch/useFindPlace';
import { usePunch } from '../punch/usePunch';

/** Begins and ends breaks, and clocks out, after the questions that the location has. */
export function useChangeStatus(clockType: ClockType, shift: Partial<Shift>) {
  const { businessId, role } = shift;
  const { lastRecord } = useClockStore();
  const findPlace = useFindPlace();
  const needsConsent = useScheduleChangeConsentCheck(businessId, clockType);
  const needsWaiver = useMissedMealWaiverCheck(businessId, clockType);
  const questionnaire = useQuestionnaireAssociations(businessId, clockType);
  const hasTips = useHasTips(clockType, shift);
  const tellTips = useTellTips();
  return usePunch({
    businessId,
    workRoleName: role ?? undefined,
    shift,
    // Makes a single record. Its place comes from the open shift, and from the other shift of the
    // clocks only if none is open.
    build: (clocks) => [{ clockType, ...findPlace(clocks.openShift ?? clocks.shift) }],
    // The list keeps a fixed order: consent, waiver, questionnaire. Only the last has to be
    // awaited. With nothing due, the list is empty.
    async findQuestions(clocks) {
      const questions: ClockInRoute[] = [];
      if (needsConsent(clocks)) questions.push(ClockInRoute.ScheduleChangeConsent);
      if (needsWaiver(clocks)) questions.push(ClockInRoute.MealWaiver);
      if (await questionnaire.isDue()) questions.push(ClockInRoute.Questionnaire);
      return questions;
    },
    tellTips: hasTips ? tellTips : undefined,
    summary: clockType === 'ShiftEnd' ? ClockInRoute.Summary : undefined,
    // Compares types only: if a rest break is to begin and the last record is already a
    // RestBreakBegin, the punch counts as arrived. Without a last record it doesn't.
    hasArrived: () => lastRecord?.clockType === clockType,
  });
}

/** Says which tips count when the worker corrects them after the clock-out has arrived: only a manager can do so. */
function useTellTips() {
  const { t } = useTexts('clockIn');
  const formatCurrency = useCurrencyFormatter();
  const showMessage = useSnackbarMessage();
  return (amount: number) =>
    showMessage('error', t('tips-already-recorded', { amount: formatCurrency(amount, 2) }));
}

/**
 * Tips need everything at once: the end of the shift, a location that prompts for them, a role and
 * a worker that allow them, and a tip type other than Credit. Anything absent counts as no.
 */
function useHasTips(clockType: ClockType, { businessId, role }: Partial<Shift>) {
  const { promptEmployeeTips, tipType } = useLocationTAConfig(businessId);
  const { addTips } = useClockInWorker();
  const { dictionary } = useLocationWorkerRoles(businessId);
  // The own-property test keeps a role named like an inherited member, such as "constructor", from
  // finding something that isn't a role.
  const allowTips = role && Object.hasOwn(dictionary, role) && dictionary[role]?.allowTips;
  return Boolean(
    clockType === 'ShiftEnd' && promptEmployeeTips && allowTips && addTips && tipType !== 'Credit',
  );
}
