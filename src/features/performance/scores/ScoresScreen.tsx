/*
 * Loads the days and the summary card of the chosen period and shows them together, the card above
 * the weekly tables. Both requests wait until the period is known.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useTexts } from '../../../i18n/useTexts';
import { useGetDayScoresQuery, useGetScoreCardQuery } from '../api/rewardsApi';
import { NothingYet } from '../parts/NothingYet';
import { RulesLink } from '../parts/RulesLink';
import { PeriodPage } from '../periods/PeriodPage';
import { usePeriodDays } from '../periods/usePeriodDays';
import { useNeededQueries } from '../root/useNeededQueries';
import { ScoreSummaryCard } from './ScoreSummaryCard';
import { WeeklyScoreGroups } from './WeeklyScoreGroups';

/** The points of a period, day by day. */
export function ScoresScreen({ engagementId }: { engagementId?: string }) {
  const { t } = useTexts('em');
  const days = usePeriodDays();
  const scores = useGetDayScoresQuery(days ? { engagementId, ...days } : skipToken);
  const card = useGetScoreCardQuery(days ?? skipToken);
  useNeededQueries(scores, card);
  // Without a period both queries are skipped and would never have data, so the page must not
  // count as loading then; it shows `NothingYet` instead. With one, it waits for both answers.
  const isLoading = Boolean(days) && !(scores.currentData && card.currentData);
  return (
    <PeriodPage title={t('scores')} isLoading={isLoading}>
      {!scores.currentData?.length && <NothingYet />}
      {card.currentData && <ScoreSummaryCard scoreCard={card.currentData} />}
      <RulesLink />
      <WeeklyScoreGroups scores={scores.currentData ?? []} />
    </PeriodPage>
  );
}
