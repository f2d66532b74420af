import { useTexts } from '../../../i18n/useTexts';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockInWorker } from '../clocks/useClockStore';
import { StartShiftButton } from '../punch/StartShiftButton';
import { type ClockInFlow, useClockIn } from './useClockIn';

interface UnscheduledClockInButtonProps extends ClockInFlow {
  locationId?: string;
  workRoleName?: string;
}

/** The button that clocks in without a shift, and what becomes of it. */
export function UnscheduledClockInButton({
  locationId,
  workRoleName,
  ...flow
}: UnscheduledClockInButtonProps) {
  const { t } = useTexts('clockIn');
  const { workerId = '', canClockInOther } = useClockInWorker();
  const { isReady, allowClockInWithoutShift, enableCaptureWorkRole } = useLocationTAConfig(locationId);
  const base = {
    clockInLocation: locationId ?? '',
    workerId,
    workerRole: workRoleName ?? null,
    initiatorId: workerId,
  };
  const attempt = useClockIn(base, flow);

  if (isReady && !allowClockInWithoutShift && !canClockInOther && attempt.phase === 'idle')
    return t('confirmation-message-request-manager-approval');
  return (
    <StartShiftButton attempt={attempt} disabled={!locationId || (enableCaptureWorkRole && !workRoleName)} />
  );
}
