/*
 * Chooses the heading by the clock-in window: a warning outside of it, the usual request to
 * confirm within.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ClockInIcon } from '../../timekeeping/shared/ClockInIcon';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { IconBadge, ScreenTitle } from '../parts/ScreenTitle';
import { WarningSign } from '../parts/WarningSign';
import { useClockInWindow } from './useClockInWindow';

/** Asks for the clock-in, or says why the location doesn't want it now. */
export function ClockInTitle({ shift }: { shift: Partial<Shift> }) {
  const { t } = useTexts('clockIn');
  const { isTooEarly, isTooLate } = useClockInWindow(shift);
  // Being merely early or late doesn't change the title; `ClockInTimingNotice` tells that further
  // down the screen. If both flags were set, the early text would win.
  if (isTooEarly || isTooLate) {
    return (
      <ScreenTitle icon={<WarningSign />}>
        {isTooEarly
          ? t('confirmation-title-warning-early-clock-in')
          : t('confirmation-title-warning-late-clock-in')}
      </ScreenTitle>
    );
  }
  const icon = (
    <IconBadge>
      <ClockInIcon />
    </IconBadge>
  );
  return <ScreenTitle icon={icon}>{t('confirmation-title-confirm-clock-in')}</ScreenTitle>;
}
