/*
 * Puts together the start screen of the worker's performance from what useEprHome loads. Until
 * both the score card and the badges summary are there, only the title and a loader show, so the
 * cards can rely on complete data. The leaderboard setting decides on both the rank at the
 * portrait and the ranking card, which keeps ranks hidden everywhere here when it is off. The back
 * event is answered by dispatching the unmount event.
 */
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { Loader } from '../../../ui/feedback/Loader';
import { HostTitle } from '../../../ui/layout/HostTitle';
import { RulesLink } from '../parts/RulesLink';
import { Column, Page } from '../periods/PeriodPage';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';
import { ScoreSummaryCard } from '../scores/ScoreSummaryCard';
import { AssessmentStatusCard } from './AssessmentStatusCard';
import { RankingSummaryCard } from './RankingSummaryCard';
import { useEprHome } from './useEprHome';
import { WorkerAssessmentCard } from './WorkerAssessmentCard';

export function EprHome() {
  const { t } = useTexts('em');
  const isConsole = useIsConsole();
  const { config } = usePerformanceRewards();
  const { period, scoreCard, summary } = useEprHome();
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, leave);
  return (
    <Page>
      <HostTitle>{t('my-performance')}</HostTitle>
      {scoreCard && summary ? (
        <>
          <WorkerAssessmentCard summary={summary} showRank={config.leaderboardEnabled} />
          <Column>
            <AssessmentStatusCard period={period} />
            <ScoreSummaryCard scoreCard={scoreCard} period={period} isLinked={!isConsole} />
            {config.leaderboardEnabled && <RankingSummaryCard scoreCard={scoreCard} />}
            <RulesLink />
          </Column>
        </>
      ) : (
        <Loader color="primary" bgColor="#fff" />
      )}
    </Page>
  );
}

/**
 * Lives outside the component, so the handler is the same function on each render. It is read only
 * when EprHome renders, by which time the module has run.
 */
const leave = () => dispatchIntegrationEvent(INTEGRATION_EVENTS.epr.unmount);
