/*
 * Sets up the confirmation of a transfer: which question comes first, what is sent, and how to
 * tell that both punches have arrived. The questions and the confirmation go by the location that
 * the worker goes to, while the clock type is that of the shift that ends.
 */
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useMissedMealWaiverCheck } from '../checks/useMissedMealWaiverCheck';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useScheduleChangeConsentCheck } from '../checks/useScheduleChangeConsentCheck';
import { useClockStore } from '../clocks/useClockStore';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { settleArrived } from '../punch/unsettledPunch';
import { type ConfirmationFlow, useConfirmation } from '../punch/useConfirmation';
import { useTransfer } from './useTransfer';

/**
 * What the caller passes beyond the three fields below goes on to `useConfirmation` as it is.
 */
interface TransferPlan extends ConfirmationFlow {
  /** Where the worker comes from. */
  shift: Partial<Shift>;
  /** Where they go to. */
  locationId?: string;
  workRoleName?: string;
}

/** Moves the worker, after the questions that the location has. */
export function useTransferAttempt({ shift, locationId, workRoleName, ...flow }: TransferPlan) {
  const { records, worker } = useClockStore();
  const { workerId = '' } = worker;
  // Workers transfer themselves, so the same ID stands for the worker and for the initiator.
  const person = { workerId, initiatorId: workerId };
  const transfer = useTransfer(
    { clockInLocation: shift.businessId ?? '', workerRole: shift.role ?? null, ...person },
    { clockInLocation: locationId ?? '', workerRole: workRoleName ?? null, ...person },
  );
  // `flow` is spread first, so that the fields after it win over a field of the same name from the
  // caller.
  return useConfirmation({
    ...flow,
    clockType: 'ShiftEnd',
    businessId: locationId,
    findQuestion: useFindQuestion(locationId),
    async send(position) {
      await transfer(position);
      return true;
    },
    hasArrived: () => settleArrived(workerId, records, ['ShiftEnd', 'ShiftBegin']),
  });
}

/** Finds the first screen that comes before a transfer, which ends one shift and begins another. */
function useFindQuestion(businessId?: string) {
  const needsConsent = useScheduleChangeConsentCheck(businessId);
  const needsWaiver = useMissedMealWaiverCheck(businessId, 'ShiftEnd');
  const questionnaire = useQuestionnaireAssociations(businessId);
  // Gives one screen at a time, in the order of the checks: if both consent and the waiver are
  // needed, the answer is consent. Undefined means that no question is left.
  return () => {
    if (needsConsent()) return ClockInRoute.ScheduleChangeConsent;
    if (needsWaiver()) return ClockInRoute.MealWaiver;
    return questionnaire.isEmpty ? undefined : ClockInRoute.Questionnaire;
  };
}
