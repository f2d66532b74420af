/*
 * Turns a flat list of days into one card a week, each with its total and a table of
 * `DayScoreRow`. `groupByWeek` does the cutting and adding up; an empty list gives no cards.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { DayScore } from '../api/rewardsRecords';
import { Card, CardTitle } from '../parts/cards';
import { usePointsText } from '../parts/usePointsText';
import { WideTable } from '../parts/WideTable';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';
import { DayScoreRow } from './DayScoreRow';
import { groupByWeek } from './weeklyScores';

/** The points of each day, a week a card. */
export function WeeklyScoreGroups({ scores }: { scores: DayScore[] }) {
  const { t } = useTexts('em');
  const showPoints = usePointsText();
  const { config, labels } = usePerformanceRewards();
  // Decides both the header cell and the column count below. `DayScoreRow` reads the same setting
  // for its own cell, so header and rows stay in step.
  const hasInfractions = config.isInfractionPointEnabled;
  // Weeks are runs of seven entries by position, so the order of `scores` decides what lands
  // together. An unknown total goes to `showPoints` as it is and counts as 0 only for the colour.
  return groupByWeek(scores).map(({ scores: days, total, period }) => (
    <Card key={period}>
      <Head>
        <CardTitle>{period}</CardTitle>
        <Total isNegative={(total ?? 0) < 0}>{showPoints(total)}</Total>
      </Head>
      <WideTable>
        <thead>
          <tr>
            <td />
            <th scope="col">{labels.rewardsPointsMessage.text}</th>
            {hasInfractions && <th scope="col">{labels.infractionPointsMessage.text}</th>}
            <th scope="col">{t('notes')}</th>
          </tr>
        </thead>
        <tbody>
          <ListItems
            items={days}
            keyOf={({ year, dayOfTheYear }) => `${year}-${dayOfTheYear}`}
            columns={hasInfractions ? 4 : 3}
          >
            {(day) => <DayScoreRow score={day} />}
          </ListItems>
        </tbody>
      </WideTable>
    </Card>
  ));
}

const Head = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  gap: 8,
  paddingBottom: 12,
  borderBottom: '1px solid #e0e1ea',
});

/**
 * Only totals below 0 are red; 0 and an unknown total are green.
 */
const Total = styled.b<{ isNegative: boolean }>(({ isNegative }) => ({
  color: isNegative ? '#fb4e4e' : '#219f54',
  fontWeight: 500,
}));
