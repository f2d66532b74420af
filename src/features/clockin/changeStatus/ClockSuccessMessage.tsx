/*
 * Picks the sentence that follows a successful punch. For the begin of a break it can name the
 * time when the break is over, which comes from the break timer and is written in the time zone of
 * the business.
 */
import { formatTime } from '../../../core/dates/formatDates';
import { useTexts } from '../../../i18n/useTexts';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useBreakTimer } from '../clocks/useBreakTimer';
import { useRules } from '../clocks/useRules';
import { SuccessMessage } from '../parts/SuccessMessage';

/** Says what the punch has changed, and when a break that has just begun is over. */
export function ClockSuccessMessage({
  clockType,
  businessId,
}: {
  clockType: ClockType;
  businessId?: string;
}) {
  const { t } = useTexts('clockIn');
  const { timeZone } = useBusinessById(businessId);
  const { minRestDurationMins, minMealDurationMins } = useRules(businessId);
  // Called for every clock type, since hooks can't depend on a condition, though only the two
  // begins of a break use the time.
  const { endTime } = useBreakTimer({
    minRestBreakDuration: minRestDurationMins,
    minMealBreakDuration: minMealDurationMins,
  });
  const time = formatTime(endTime, timeZone);
  switch (clockType) {
    case 'ShiftEnd':
      return <SuccessMessage>{t('confirmation-message-shift-ended')}</SuccessMessage>;
    // Without a minimum, or with one of 0, there is no end to name, so the sentence leaves the
    // time out. The meal break does the same with its own minimum.
    case 'RestBreakBegin':
      return (
        <SuccessMessage>
          {minRestDurationMins
            ? t('confirmation-message-rest-break-started-see-you-at', { time })
            : t('confirmation-message-rest-break-started')}
        </SuccessMessage>
      );
    case 'MealBreakBegin':
      return (
        <SuccessMessage>
          {minMealDurationMins
            ? t('confirmation-message-meal-break-started-see-you-at', { time })
            : t('confirmation-message-meal-break-started')}
        </SuccessMessage>
      );
    // Both ends of a break land here, as would any other type without a case.
    default:
      return <SuccessMessage>{t('confirmation-message-shift-resumed')}</SuccessMessage>;
  }
}
