import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';

/** "12 pts"; a dash for somebody without a score. */
export function usePointsText() {
  const { t } = useTexts('em');
  return (points?: number | null) =>
    typeof points === 'number' ? t('points', { points: formatLimitPrecision(points) }) : '-';
}
