import { useTexts } from '../../../i18n/useTexts';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useClockInWorker } from '../clocks/useClockStore';
import { StartShiftButton } from '../punch/StartShiftButton';
import { type ClockInFlow, useClockIn } from './useClockIn';
import { useClockInWindow } from './useClockInWindow';

/** The button that clocks in to a shift, and what becomes of it. Out of hours only managers have one. */
export function ScheduledClockInButton({ shift, ...flow }: ClockInFlow & { shift: Partial<Shift> }) {
  const { t } = useTexts('clockIn');
  const { workerId = '', canClockInOther } = useClockInWorker();
  const { isTooEarly, isTooLate } = useClockInWindow(shift);
  const isBlocked = isTooEarly || isTooLate;
  const base = {
    clockInLocation: shift.businessId ?? '',
    workerId,
    workerRole: shift.role ?? '',
    workerShiftId: shift.shiftId ?? '',
    initiatorId: workerId,
  };
  const attempt = useClockIn(base, flow);

  // An attempt that has begun in time stays in sight when the time is over.
  if (isBlocked && !canClockInOther && attempt.phase === 'idle')
    return t('confirmation-message-request-manager-approval');
  return (
    <StartShiftButton attempt={attempt} variant={isBlocked ? 'outlined' : 'contained'}>
      {isBlocked ? t('button-label-clock-in-anyway') : t('button-label-confirm')}
    </StartShiftButton>
  );
}
