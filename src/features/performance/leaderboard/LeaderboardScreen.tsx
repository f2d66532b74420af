/*
 * Loads the ranks for the chosen days and hands them, grouped, to the podium and the full list,
 * with the worker's own card above when they are among them. While no days are known, the query is
 * skipped and the page doesn't count as loading.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useGetScoreRanksQuery } from '../api/rewardsApi';
import { NothingYet } from '../parts/NothingYet';
import { PeriodPage } from '../periods/PeriodPage';
import { usePeriodDays } from '../periods/usePeriodDays';
import { useNeededQueries } from '../root/useNeededQueries';
import { groupByRank } from './groupByRank';
import { LeaderboardPodium } from './LeaderboardPodium';
import { MyRankingCard } from './MyRankingCard';
import { RankList } from './RankList';

/** Who has how many points in a period. */
export function LeaderboardScreen() {
  const { t } = useTexts('em');
  const memberId = useCurrentProfile()?.memberId;
  const days = usePeriodDays();
  const answer = useGetScoreRanksQuery(days ?? skipToken);
  useNeededQueries(answer);
  // Reads currentData, so ranks of previously chosen days never show under new ones.
  const ranks = answer.currentData ?? [];
  // The podium drops the group without a rank before taking three; the list below keeps it, sorted
  // last.
  const groups = groupByRank(ranks);
  const me = ranks.find(({ workerId }) => workerId === memberId);
  return (
    <PeriodPage title={t('ranking-board')} isLoading={Boolean(days) && !answer.currentData}>
      {!ranks.length && <NothingYet />}
      {me && <MyRankingCard worker={me} />}
      <LeaderboardPodium groups={groups.filter(({ rank }) => rank).slice(0, 3)} />
      <RankList groups={groups} myId={memberId} />
    </PeriodPage>
  );
}
