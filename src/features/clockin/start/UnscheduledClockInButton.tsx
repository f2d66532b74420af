import { useTexts } from '../../../i18n/useTexts';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockInWorker } from '../clocks/useClockStore';
import { ActionButton } from '../parts/ActionButton';
import { ClockErrorMessage } from '../parts/ClockErrorMessage';
import { ShiftStartedMessage } from '../parts/ShiftStartedMessage';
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
  const { phase, error, confirm } = useClockIn(base, flow);

  if (phase === 'succeeded') return <ShiftStartedMessage />;
  if (phase === 'failed') return <ClockErrorMessage error={error} />;
  if (isReady && !allowClockInWithoutShift && !canClockInOther && phase === 'idle')
    return t('confirmation-message-request-manager-approval');
  return (
    <ActionButton
      loading={phase === 'busy'}
      disabled={!locationId || (enableCaptureWorkRole && !workRoleName)}
      onClick={confirm}
    >
      {t('button-label-confirm')}
    </ActionButton>
  );
}
