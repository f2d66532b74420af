import { useTexts } from '../../../i18n/useTexts';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useClockInWorker } from '../clocks/useClockStore';
import { StartShiftButton } from '../punch/StartShiftButton';
import { useFindPlace } from '../punch/useFindPlace';
import { useClockIn } from './useClockIn';
import { useClockInWindow } from './useClockInWindow';

/** The button that clocks in to a shift, and what becomes of it. Too early or too late, only managers have one. */
export function ScheduledClockInButton({ shift }: { shift: Partial<Shift> }) {
  const { t } = useTexts('clockIn');
  const { canClockInOther } = useClockInWorker();
  const { isTooEarly, isTooLate } = useClockInWindow(shift);
  const isBlocked = isTooEarly || isTooLate;
  const findPlace = useFindPlace();
  const { phase, confirm } = useClockIn({
    businessId: shift.businessId,
    workRoleName: shift.role ?? undefined,
    shift,
    findPlace: ({ shift: next }) => ({ ...findPlace(next), workerShiftId: next.shiftId ?? '' }),
  });

  // An attempt that has begun in time stays in sight when the time is over.
  if (isBlocked && !canClockInOther && phase === 'idle')
    return t('confirmation-message-request-manager-approval');
  return (
    <StartShiftButton variant={isBlocked ? 'outlined' : 'contained'} onClick={confirm}>
      {isBlocked ? t('button-label-clock-in-anyway') : t('button-label-confirm')}
    </StartShiftButton>
  );
}
