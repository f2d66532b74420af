import { useTexts } from '../../../i18n/useTexts';
import { formatViewedWeek, splitDeviceTime, type WidgetPayload } from './widgetPayload';

/**
 * What the chart of a week says of time: the week below it, and above the mark of today when the hours were counted.
 */
export function useChartTimes(payload?: WidgetPayload) {
  const { t } = useTexts('global');
  if (!payload) return {};
  const { startOfWeek, today, lastUpdatedTime } = payload;
  return {
    bottomLabel: formatViewedWeek(startOfWeek),
    upperLabel: lastUpdatedTime ? t('last-refresh-time', splitDeviceTime(lastUpdatedTime)) : undefined,
    selectedColumn: today,
  };
}
