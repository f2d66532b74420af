import { useTexts } from '../../../i18n/useTexts';
import type { ScoreRank } from '../api/rewardsRecords';
import type { RankGroup } from './groupByRank';

export const nameWorker = ({ firstName, lastName }: ScoreRank) =>
  [firstName, lastName].filter(Boolean).join(' ');

/** Who has a rank: the worker, or "Multiple employees". */
export function useGroupName() {
  const { t } = useTexts('em');
  return ({ workers: [worker, ...others] }: RankGroup) =>
    worker && !others.length ? nameWorker(worker) : t('multiple-employees');
}
