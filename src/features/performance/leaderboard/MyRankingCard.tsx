/*
 * Shows the worker's own rank, trend and points on one line above the leaderboard.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import type { ScoreRank } from '../api/rewardsRecords';
import { BigFigure, Card, CardTitle } from '../parts/cards';
import { findRankTrend } from '../parts/findRankTrend';
import { TrendIcon } from '../parts/TrendIcon';
import { usePointsText } from '../parts/usePointsText';

/**
 * A rank that is null or 0 reads as not available.
 */
export function MyRankingCard({ worker }: { worker: ScoreRank }) {
  const { t } = useTexts('em');
  const showPoints = usePointsText();
  return (
    <Line>
      <CardTitle>{t('my-ranking')}</CardTitle>
      <BigFigure>
        {worker.rank || t('global:not-available-short')}
        <TrendIcon trend={findRankTrend(worker)} />
      </BigFigure>
      <span>{showPoints(worker.totalScore)}</span>
    </Line>
  );
}

/**
 * Extends Card, so border and shadow match the other cards; wrapping moves the points down when
 * the line is too narrow.
 */
const Line = styled(Card)({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
});
