import styled from '@emotion/styled';
import { formatLimitPrecision } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { ChevronRightIcon } from '../../../ui/icons/ChevronIcons';
import type { ScoreCard } from '../api/rewardsRecords';
import { BigFigure, Caption, Card, CardLink, CardTitle, CentredLink } from '../parts/cards';
import { type Trend, TrendIcon } from '../parts/TrendIcon';
import { findPeriodStatus, isSamePeriod, type PeriodDays } from '../periods/periodList';
import { EprRoute } from '../root/EprRoute';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';
import { findScoreTrends } from './findScoreTrends';

interface ScoreSummaryCardProps {
  scoreCard: ScoreCard;
  /** With a period, its points are compared with those of the one before, once it has ended. */
  period?: PeriodDays;
  /** Leads to the points of each day. */
  isLinked?: boolean;
}

/** The worker's points and what they are made of. While there are none, only the link is left. */
export function ScoreSummaryCard({ scoreCard, period, isLinked }: ScoreSummaryCardProps) {
  const { t } = useTexts('em');
  const { config, labels, periods } = usePerformanceRewards();
  const { totalScore, rewardsPoint, infractionPoint } = scoreCard;
  const detailsText = t('dashboard:worker-assessment.view-scores-detail');
  if (typeof totalScore !== 'number') {
    // A period that has just begun must not hide the points of the one before.
    return isLinked ? <CentredLink to={EprRoute.Scores}>{detailsText}</CentredLink> : null;
  }
  const isComparable = period && !findPeriodStatus(period).isNow;
  const trends = isComparable ? findScoreTrends(scoreCard, isSamePeriod(periods[0], period)) : undefined;
  return (
    <Card>
      <CardTitle>{t('your-score')}</CardTitle>
      <Figures>
        <Figure value={totalScore} trend={trends?.total} caption={t('global:total')} />
        <ChevronRightIcon />
        <Figure value={rewardsPoint} trend={trends?.rewards} caption={labels.rewardsPointsMessage.text} />
        {config.isInfractionPointEnabled && (
          <Figure
            value={infractionPoint}
            trend={trends?.infractions}
            caption={labels.infractionPointsMessage.text}
          />
        )}
      </Figures>
      {isLinked && <CardLink to={EprRoute.Scores}>{detailsText}</CardLink>}
    </Card>
  );
}

function Figure({ value, trend, caption }: { value?: number; trend?: Trend; caption: string }) {
  return (
    <div>
      <BigFigure>
        {formatLimitPrecision(value)}
        <TrendIcon trend={trend} />
      </BigFigure>
      <Caption>{caption}</Caption>
    </div>
  );
}

const Figures = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-around',
  gap: 8,
  marginTop: 12,
  textAlign: 'center',
});
