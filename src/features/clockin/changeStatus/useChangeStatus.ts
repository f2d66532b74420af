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
import { type ConfirmationFlow, useConfirmation } from '../punch/useConfirmation';
import { usePunch } from '../punch/usePunch';

interface ChangeStatusPlan extends ConfirmationFlow {
  clockType: ClockType;
  shift: Partial<Shift>;
  /** Shows the field for the tips, which come before the punch. */
  askForTips: () => void;
}

/** Begins and ends breaks, and clocks out, after the questions that the location has. */
export function useChangeStatus({ clockType, shift, askForTips, ...flow }: ChangeStatusPlan) {
  const { businessId = '', role } = shift;
  const { workerId = '' } = useClockInWorker();
  const { lastRecord } = useClockStore();
  const hasTips = useHasTips(clockType, shift);
  const workerRole = role ?? '';
  const base = { clockInLocation: businessId, workerId, workerRole, initiatorId: workerId };
  const punch = usePunch(clockType, base);
  const tellTips = useTellTips();
  const confirmation = useConfirmation({
    ...flow,
    clockType,
    businessId,
    findQuestion: useFindQuestion(businessId, clockType),
    async send(position) {
      if (hasTips) askForTips();
      else await punch(position);
      return !hasTips;
    },
    hasArrived: () => lastRecord?.clockType === clockType,
  });
  const sendWithTips = (cashTipAmount?: number) =>
    confirmation.sendNow(async (position) => {
      const [counted] = await punch(position, { cashTipAmount });
      if (counted?.cashTipAmount !== cashTipAmount) tellTips(counted?.cashTipAmount);
      return true;
    });
  return { ...confirmation, sendWithTips };
}

/** Other tips than those of a punch that has arrived come too late for it: only a manager can correct them. */
function useTellTips() {
  const { t } = useTexts('clockIn');
  const formatCurrency = useCurrencyFormatter();
  const showMessage = useSnackbarMessage();
  return (amount = 0) => {
    const tips = `${formatCurrency(amount, 2)} ${t('placeholder-tips-entered')}`;
    showMessage('error', `${tips}. ${t('cancelled-message')}`);
  };
}

function useHasTips(clockType: ClockType, { businessId, role }: Partial<Shift>) {
  const { promptEmployeeTips, tipType } = useLocationTAConfig(businessId);
  const { addTips } = useClockInWorker();
  const { dictionary } = useLocationWorkerRoles(businessId);
  const allowTips = role && Object.hasOwn(dictionary, role) && dictionary[role]?.allowTips;
  return Boolean(
    clockType === 'ShiftEnd' && promptEmployeeTips && allowTips && addTips && tipType !== 'Credit',
  );
}

/** Finds the first screen that comes before the punch. Both checks run: each keeps what the later screens need. */
function useFindQuestion(businessId: string, clockType: ClockType) {
  const needsConsent = useScheduleChangeConsentCheck(businessId, clockType);
  const needsWaiver = useMissedMealWaiverCheck(businessId, clockType);
  const questionnaire = useQuestionnaireAssociations(businessId, clockType);
  return () => {
    const changesSchedule = needsConsent();
    const missedMeal = needsWaiver();
    if (changesSchedule) return ClockInRoute.ScheduleChangeConsent;
    if (missedMeal) return ClockInRoute.MealWaiver;
    return questionnaire.isEmpty ? undefined : ClockInRoute.Questionnaire;
  };
}
