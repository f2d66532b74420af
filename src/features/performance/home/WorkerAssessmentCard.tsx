/*
 * Lays out up to three columns from one badges summary: earned badges or a placeholder, the
 * greeting, then badges still to earn or praise for having them all. The lengths of the two badge
 * lists alone decide which columns appear, and with both empty only the greeting is left. Consoles
 * add the assessment period, step dots and further links.
 */
import styled from '@emotion/styled';
import { formatDateRange } from '../../../core/dates/formatDates';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { BadgesSummary } from '../api/rewardsRecords';
import { ScreenLink } from '../parts/cards';
import { EprRoute } from '../root/EprRoute';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';
import { BadgeCarousel } from './BadgeCarousel';
import { WorkerGreeting } from './WorkerGreeting';

interface WorkerAssessmentCardProps {
  summary: BadgesSummary;
  showRank?: boolean;
}

/** The worker, between the badges that they have earned and those that they could earn. */
export function WorkerAssessmentCard({ summary, showRank }: WorkerAssessmentCardProps) {
  const { t } = useTexts('dashboard');
  const isConsole = useIsConsole();
  // With two earned and none left to earn, the columns are carousel, greeting and praise. With
  // none earned and three to earn, they are question mark, greeting and carousel. Only the second
  // carousel gets totalScore, which is what switches it to progress rings.
  const { workerBadgeApiList: earned, rewardBadgesList: couldEarn, totalScore } = summary;
  // Shared by several columns. On phones the earned column leaves it out, because the last column
  // already shows it whenever there is any badge.
  const detailsLink = <ScreenLink to={EprRoute.Badges}>{t('worker-assessment.view-detail')}</ScreenLink>;
  return (
    <Summary>
      {isConsole && <CurrentPeriod {...summary.assessmentPeriod} />}
      <Columns>
        {earned.length > 0 && (
          <Column>
            <BadgeCarousel
              badges={earned}
              label={t('worker-assessment.rewarded-badges')}
              showStepperDots={isConsole}
            />
            {isConsole && detailsLink}
          </Column>
        )}
        {!earned.length && couldEarn.length > 0 && (
          <Column>
            <NoBadge aria-hidden>?</NoBadge>
            {t('worker-assessment.no-reward-badge')}
            {isConsole && (
              <ScreenLink to={EprRoute.Badges}>{t('worker-assessment.how-to-earn-badge')}</ScreenLink>
            )}
          </Column>
        )}
        <Column>
          <WorkerGreeting summary={summary} showRank={showRank} />
        </Column>
        {couldEarn.length > 0 && (
          <Column>
            <BadgeCarousel
              badges={couldEarn}
              label={t('worker-assessment.badges-could-earn')}
              totalScore={totalScore}
              showStepperDots={isConsole}
            />
            {detailsLink}
          </Column>
        )}
        {!couldEarn.length && earned.length > 0 && (
          <Column>
            <b>{t('worker-assessment.good-job')}</b>
            {t('worker-assessment.earned-all-badges')}
            {detailsLink}
          </Column>
        )}
      </Columns>
    </Summary>
  );
}

/**
 * The summary's period is spread into the props, so without one both dates are undefined: the
 * title still shows and the date range is dropped.
 */
function CurrentPeriod({ startDate, endDate }: NonNullable<BadgesSummary['assessmentPeriod']>) {
  const { t } = useTexts('dashboard');
  const { isCustom, text } = usePerformanceRewards().labels.assessmentPeriodMessage;
  return (
    <>
      <PeriodTitle>
        {t(
          isCustom
            ? 'worker-assessment.current-assessment-window-custom'
            : 'worker-assessment.current-assessment-window',
          { customLabel: text },
        )}
      </PeriodTitle>
      {startDate && formatDateRange(startDate, endDate)}
    </>
  );
}

const Summary = styled.section(({ theme }) => ({
  padding: theme.isConsole ? 16 : '24px 10px 8px',
  background: theme.isConsole ? theme.colors.bgMain : 'radial-gradient(120% 90% at 50% 0, #dce4fc, #f5f5f9)',
  fontSize: '0.8125rem',
}));

const PeriodTitle = styled.h2(({ theme }) => ({
  margin: 0,
  color: theme.colors.tmDashboard.title,
  fontSize: '1rem',
  fontWeight: 500,
}));

/** Side by side for as long as the letters leave room. */
const Columns = styled.div({ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 8 });

/**
 * The half-width limit keeps a column that wraps onto its own line from stretching across the
 * card. Centred items shrink to their content, so the carousel's outer div needs the full width
 * set for its slides to have a width to fill.
 */
const Column = styled.div({
  flex: '1 1 12ch',
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 4,
  // The badges stand side by side in a column, and must not widen it.
  minWidth: 0,
  maxWidth: '50%',
  textAlign: 'center',
  '& > div': { width: '100%' },
});

/**
 * As large as the badge icons in the carousel, 56 pixels, so the column looks alike with or
 * without a badge.
 */
const NoBadge = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  width: 56,
  height: 56,
  borderRadius: '50%',
  background: theme.colors.badgePlaceholder,
  color: '#fff',
  fontSize: '1.75rem',
}));
