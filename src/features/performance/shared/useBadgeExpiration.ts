import { dateOfDay } from '../../../core/dates/dateOfDay';
import { useTexts } from '../../../i18n/useTexts';
import type { Badge } from './badges';

const hasExpirationDates = ({ endYear, endDayOfYear }: Badge) => Boolean(endYear && endDayOfYear);

/** Tells whether a badge ends, and when: "Expires on Jan 5, 2025". The text is empty for one that lasts. */
export function useBadgeExpiration() {
  const { t } = useTexts('em');
  const getBadgeExpirationLabel = ({ endYear, endDayOfYear }: Badge) =>
    endYear && endDayOfYear
      ? t('badge-expires-on-x', { date: dateOfDay(endYear, endDayOfYear).format('lll') })
      : '';
  return { hasExpirationDates, getBadgeExpirationLabel };
}
