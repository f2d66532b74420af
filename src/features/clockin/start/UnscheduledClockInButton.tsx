import { useTexts } from '../../../i18n/useTexts';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockInWorker } from '../clocks/useClockStore';
import { StartShiftButton } from '../punch/StartShiftButton';
import type { useClockIn } from './useClockIn';

interface UnscheduledClockInButtonProps {
  attempt: ReturnType<typeof useClockIn>;
  locationId?: string;
  workRoleName?: string;
}

/** The button that clocks in without a shift, and what becomes of it. */
export function UnscheduledClockInButton(props: UnscheduledClockInButtonProps) {
  const { attempt, locationId, workRoleName } = props;
  const { t } = useTexts('clockIn');
  const { canClockInOther } = useClockInWorker();
  const { isReady, allowClockInWithoutShift, enableCaptureWorkRole } = useLocationTAConfig(locationId);

  if (isReady && !allowClockInWithoutShift && !canClockInOther && attempt.phase === 'idle')
    return t('confirmation-message-request-manager-approval');
  return (
    <StartShiftButton attempt={attempt} disabled={!locationId || (enableCaptureWorkRole && !workRoleName)} />
  );
}
