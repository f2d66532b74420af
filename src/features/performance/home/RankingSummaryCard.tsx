/*
 * Sums up the leaderboard on one card: the worker's own rank with its trend on one side, the names
 * behind ranks 1 to 3 on the other, and a link to the full ranking.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import type { ScoreCard } from '../api/rewardsRecords';
import { groupByRank } from '../leaderboard/groupByRank';
import { useGroupName } from '../leaderboard/useGroupName';
import { BigFigure, Caption, Card, CardLink, CardTitle } from '../parts/cards';
import { findRankTrend } from '../parts/findRankTrend';
import { TrendIcon } from '../parts/TrendIcon';
import { EprRoute } from '../root/EprRoute';

/** The worker's rank beside the best three. */
export function RankingSummaryCard({ scoreCard }: { scoreCard: ScoreCard }) {
  const { t } = useTexts('em');
  const nameGroup = useGroupName();
  // The limit is on the rank itself, not on the number of groups: with ranks 1, 1, 3 and 4 the
  // list has two entries, 1 and 3. The check for a rank must come first, because null counts as 0
  // in a comparison and would pass as at most 3.
  const best = groupByRank(scoreCard.employeeScorecards).filter(({ rank }) => rank && rank <= 3);
  return (
    <Card>
      <CardTitle>{t('ranking-board')}</CardTitle>
      <Columns>
        <Own>
          <BigFigure>
            {scoreCard.rank || t('global:not-available-short')}
            <TrendIcon trend={findRankTrend(scoreCard)} />
          </BigFigure>
          <Caption>{t('my-ranking')}</Caption>
        </Own>
        <Best>
          {best.map((group) => (
            <li key={group.rank}>
              <b>{group.rank}</b> {nameGroup(group)}
            </li>
          ))}
        </Best>
      </Columns>
      <CardLink to={EprRoute.Leaderboard}>{t('dashboard:worker-assessment.view-ranking-detail')}</CardLink>
    </Card>
  );
}

const Columns = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 16,
  marginTop: 12,
});

/**
 * Grows at half the rate of the names beside it and never shrinks below nine characters.
 */
const Own = styled.div({ flex: '1 0 9ch', textAlign: 'center' });

const Best = styled.ol({
  flex: '2 1 18ch',
  display: 'grid',
  gap: 8,
  margin: 0,
  padding: 0,
  listStyle: 'none',
  fontSize: '0.875rem',
  overflowWrap: 'anywhere',
  '& b': { marginInlineEnd: 8 },
});
