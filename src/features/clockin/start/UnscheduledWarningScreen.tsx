/*
 * Decides from the worker's hire date and the location's rules whether somebody without a shift
 * may go on to clock in. A blocked worker sees only a reason in the bottom bar; anybody else gets
 * a button that leads to the details step. Nothing is punched here, the button only navigates.
 */
import { useNavigate } from 'react-router';
import { useAppState } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockInWorker } from '../clocks/useClockStore';
import { ClockInRoute } from '../confirmation/ClockInRoute';
import { ActionButton } from '../parts/ActionButton';
import { BottomActionBar } from '../parts/BottomActionBar';
import { Divider } from '../parts/Divider';
import { ScreenTitle } from '../parts/ScreenTitle';
import { WarningSign } from '../parts/WarningSign';
import { CurrentTimeDisplay } from '../time/CurrentTimeDisplay';

/** Tells somebody that no shift is planned for them, and lets them go on where the location allows it. */
export function UnscheduledWarningScreen() {
  const { t } = useTexts('clockIn');
  const navigate = useNavigate();
  // Without a business `timeZone` is undefined, and the time display gets no zone.
  const { timeZone } = useAppState().business ?? {};
  const { allowClockInWithoutShift, skipScheduleValidations } = useCurrentLocationTAConfig();
  const { dateHired = 0 } = useClockInWorker();
  // A missing hire date counts as 0, the start of 1970, so it never blocks. The clock is read at
  // each render.
  const isBeforeHire = dateHired > Date.now();
  // Either setting alone lifts the block for a missing shift, but neither helps before the hire
  // date: with `allowClockInWithoutShift` on and a hire date of tomorrow this is still true.
  const isBlocked = isBeforeHire || (!allowClockInWithoutShift && !skipScheduleValidations);
  const reason = isBeforeHire ? t('before-hire-date') : t('confirmation-message-request-manager-approval');
  return (
    <>
      <ScreenTitle icon={<WarningSign />}>
        {isBlocked
          ? t('confirmation-title-warning-unscheduled-blocked')
          : t('confirmation-title-warning-unscheduled')}
      </ScreenTitle>
      <Divider />
      <div style={{ padding: 16 }}>
        <CurrentTimeDisplay timeZone={timeZone} />
      </div>
      <BottomActionBar>
        {isBlocked ? (
          reason
        ) : (
          <ActionButton variant="outlined" onClick={() => navigate(ClockInRoute.StartUnscheduledDetails)}>
            {t('button-label-clock-in-anyway')}
          </ActionButton>
        )}
      </BottomActionBar>
    </>
  );
}
