/*
 * Shows the running break as a clock beside the button that ends it. Where the rules set a minimum
 * for this kind of break, the clock gets the end time and a countdown label; otherwise it gets the
 * start time and a label that names the break. The same end time keeps the button off, but only
 * where the duration is enforced and the worker is bound by it.
 */
import { useTexts } from '../../../i18n/useTexts';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useBreakTimer } from '../clocks/useBreakTimer';
import { useClockInWorker } from '../clocks/useClockStore';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { useRules } from '../clocks/useRules';
import { ResumeIcon } from '../parts/clockIcons';
import { ClockLabel } from '../time/ClockLabel';
import { LiveClockTime } from '../time/LiveClockTime';
import { useTickingNow } from '../time/useTickingNow';
import { StatusButton } from './StatusButton';
import { StatusRow } from './statusLayout';

/** How long the break lasts, and the button that ends it. Some locations keep that off until the break is over. */
export function OnBreakPanel({ onResumeShift }: { onResumeShift: () => void }) {
  const { t } = useTexts('clockIn');
  const { businessId } = useCurrentShift();
  const { canClockInOther } = useClockInWorker();
  const { timeZone } = useBusinessById(businessId);
  const config = useRules(businessId);
  const { minRestDurationMins, minMealDurationMins } = config;
  // Both minimums go in, because the kind of break is known only from the result.
  const { isRestBreak, startTime, endTime } = useBreakTimer({
    minRestBreakDuration: minRestDurationMins,
    minMealBreakDuration: minMealDurationMins,
  });
  const isEnforced = isRestBreak ? config.enforceRestBreaksDuration : config.enforceMealBreaksDuration;
  // Workers who can clock in others are exempt unless the rules bind managers too: with
  // canClockInOther true and enforceClockRestrictionsForManagers false, the button is on from the
  // start.
  const bindsWorker = !canClockInOther || config.enforceClockRestrictionsForManagers;
  // Holds minutes and is used as a yes or no, so 0 or no value means no countdown.
  const isCountedDown = isRestBreak ? minRestDurationMins : minMealDurationMins;
  const startLabel = isRestBreak ? t('label-on-rest-break') : t('label-on-meal-break');
  return (
    <StatusRow>
      <div>
        <ClockLabel>{isCountedDown ? t('label-break-ends-in') : startLabel}</ClockLabel>
        <LiveClockTime timeZone={timeZone} {...(isCountedDown ? { endTime } : { startTime })} />
      </div>
      <ResumeButton closedUntil={isEnforced && bindsWorker ? endTime : null} onClick={onResumeShift} />
    </StatusRow>
  );
}

/** A component of its own, so that each second draws only the button anew. */
function ResumeButton({ closedUntil, onClick }: { closedUntil: string | null; onClick: () => void }) {
  const { t } = useTexts('clockIn');
  // At the exact end time the button is still off; the first later tick turns it on.
  const now = useTickingNow();
  return (
    <StatusButton
      icon={ResumeIcon}
      caption={t('button-label-below-resume-shift')}
      disabled={Boolean(closedUntil && now <= closedUntil)}
      onClick={onClick}
    />
  );
}
