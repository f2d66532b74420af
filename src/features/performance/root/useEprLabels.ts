/*
 * Picks the words for periods, infractions and rewards: the enterprise's own or the translated
 * ones.
 */
import { useTexts } from '../../../i18n/useTexts';
import type { EprText } from '../api/rewardsRecords';
import type { EprLabel, EprLabelName } from './PerformanceRewardsContext';

/** The words that an enterprise may replace: its own where it has some. */
export function useEprLabels(texts: EprText[] = []): Record<EprLabelName, EprLabel> {
  const { t } = useTexts('em');
  // A custom text that equals the default doesn't count as custom, so the translation is used. The
  // same goes for an empty one or a name that isn't in the list.
  const findLabel = (name: EprLabelName, text: string) => {
    const { customText, defaultText } = texts.find((one) => one.name === name) ?? {};
    return customText && customText !== defaultText
      ? { text: customText, isCustom: true }
      : { text, isCustom: false };
  };
  return {
    assessmentPeriodMessage: findLabel('assessmentPeriodMessage', t('global:assessment-window')),
    infractionPointsMessage: findLabel('infractionPointsMessage', t('infractions')),
    rewardsPointsMessage: findLabel('rewardsPointsMessage', t('rewards')),
  };
}
