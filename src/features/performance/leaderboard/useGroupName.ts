import { useTexts } from '../../../i18n/useTexts';
import { formatName } from '../../../ui/people/formatName';
import type { RankGroup } from './groupByRank';

/** Who has a rank: the worker, or "Multiple employees". */
export function useGroupName() {
  const { t } = useTexts('em');
  return ({ workers: [worker, ...others] }: RankGroup) =>
    worker && !others.length ? formatName(worker) : t('multiple-employees');
}
