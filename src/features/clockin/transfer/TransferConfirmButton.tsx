/*
 * Fits a transfer into the shared confirmation flow. useConfirmation gets the question to ask
 * first, the sending and the test for arrival, and returns the attempt that StartShiftButton works
 * with.
 */
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useMissedMealWaiverCheck } from '../checks/useMissedMealWaiverCheck';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useScheduleChangeConsentCheck } from '../checks/useScheduleChangeConsentCheck';
import { useClockStore } from '../clocks/useClockStore';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { StartShiftButton } from '../punch/StartShiftButton';
import { settleArrived } from '../punch/unsettledPunch';
import { type ConfirmationFlow, useConfirmation } from '../punch/useConfirmation';
import { useTransfer } from './useTransfer';

interface TransferConfirmButtonProps extends ConfirmationFlow {
  /** Where the worker comes from. */
  shift: Partial<Shift>;
  /** Where they go to. */
  locationId?: string;
  workRoleName?: string;
}

/** The button that moves the worker, and what becomes of it. */
export function TransferConfirmButton({
  shift,
  locationId,
  workRoleName,
  ...flow
}: TransferConfirmButtonProps) {
  const { enableCaptureWorkRole } = useLocationTAConfig(locationId);
  const { records, worker } = useClockStore();
  const { workerId = '' } = worker;
  const person = { workerId, initiatorId: workerId };
  // The order counts: first the place and role that are left, then those that are entered. A
  // missing location becomes an empty text, but the button is disabled without a locationId.
  const transfer = useTransfer(
    { clockInLocation: shift.businessId ?? '', workerRole: shift.role ?? null, ...person },
    { clockInLocation: locationId ?? '', workerRole: workRoleName ?? null, ...person },
  );
  // The clock type is that of the shift that ends, while the location is the one the worker goes
  // to.
  const attempt = useConfirmation({
    ...flow,
    clockType: 'ShiftEnd',
    businessId: locationId,
    findQuestion: useFindQuestion(locationId),
    async send(position) {
      // A transfer that throws never gets to the true below; its error goes on to useConfirmation.
      await transfer(position);
      return true;
    },
    // A transfer consists of two punches, so both types are named.
    hasArrived: () => settleArrived(workerId, records, ['ShiftEnd', 'ShiftBegin']),
  });

  // A role is demanded only where the config of the new location captures it.
  return (
    <StartShiftButton attempt={attempt} disabled={!locationId || (enableCaptureWorkRole && !workRoleName)} />
  );
}

/** Finds the first screen that comes before a transfer, which ends one shift and begins another. */
function useFindQuestion(businessId?: string) {
  const needsConsent = useScheduleChangeConsentCheck(businessId);
  const needsWaiver = useMissedMealWaiverCheck(businessId, 'ShiftEnd');
  const questionnaire = useQuestionnaireAssociations(businessId);
  // The checks are asked when this function is called, and only the first that applies is
  // returned: consent, then waiver, then questionnaire. Undefined means that nothing comes before
  // the transfer.
  return () => {
    if (needsConsent()) return ClockInRoute.ScheduleChangeConsent;
    if (needsWaiver()) return ClockInRoute.MealWaiver;
    return questionnaire.isEmpty ? undefined : ClockInRoute.Questionnaire;
  };
}
