/*
 * Hands the chosen location and role to `useClockIn` and shows either the button or a request to
 * see a manager.
 */
import { useTexts } from '../../../i18n/useTexts';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockInWorker } from '../clocks/useClockStore';
import { StartShiftButton } from '../punch/StartShiftButton';
import { useClockIn } from './useClockIn';

interface UnscheduledClockInButtonProps {
  locationId?: string;
  workRoleName?: string;
}

/** The button that clocks in without a shift, and what becomes of it. */
export function UnscheduledClockInButton({ locationId, workRoleName }: UnscheduledClockInButtonProps) {
  const { t } = useTexts('clockIn');
  const { canClockInOther } = useClockInWorker();
  const { isReady, allowClockInWithoutShift, enableCaptureWorkRole } = useLocationTAConfig(locationId);
  const { phase, confirm } = useClockIn({
    businessId: locationId,
    workRoleName,
    // There is no shift to take the place from, so the choices themselves are the place, with null
    // for no role.
    findPlace: () => ({ clockInLocation: locationId ?? '', workerRole: workRoleName ?? null }),
  });

  // The text waits for the settings to be ready, and it doesn't replace an attempt that has
  // already left 'idle'.
  if (isReady && !allowClockInWithoutShift && !canClockInOther && phase === 'idle')
    return t('confirmation-message-request-manager-approval');
  return (
    <StartShiftButton disabled={!locationId || (enableCaptureWorkRole && !workRoleName)} onClick={confirm} />
  );
}
