/*
 * Puts the performance screens together: shared data outermost, then the router, then one route
 * for each screen. `engagementId` is handed only to the rules and the scores.
 */
import { Navigate, Route, Routes } from 'react-router';
import { BadgesScreen } from '../badges/BadgesScreen';
import { EprHome } from '../home/EprHome';
import { LeaderboardScreen } from '../leaderboard/LeaderboardScreen';
import { RulesScreen } from '../rules/RulesScreen';
import { ScoresScreen } from '../scores/ScoresScreen';
import { EprRoute } from './EprRoute';
import { EprRouter } from './EprRouter';
import { PerformanceRewardsProvider } from './PerformanceRewardsProvider';

/** How a worker is doing: score, rank, badges, and what they are given for. */
export function MobileEPR({ engagementId }: { engagementId?: string }) {
  // The provider stands outside the router, so a chosen period survives a change of screen. An
  // unknown address leads home with `replace`, so "back" doesn't return to it.
  return (
    <PerformanceRewardsProvider>
      <EprRouter>
        <Routes>
          <Route path={EprRoute.Home} element={<EprHome />} />
          <Route path={EprRoute.Rules} element={<RulesScreen engagementId={engagementId} />} />
          <Route path={EprRoute.Badges} element={<BadgesScreen />} />
          <Route path={EprRoute.Leaderboard} element={<LeaderboardScreen />} />
          <Route path={EprRoute.Scores} element={<ScoresScreen engagementId={engagementId} />} />
          <Route path="*" element={<Navigate to={EprRoute.Home} replace />} />
        </Routes>
      </EprRouter>
    </PerformanceRewardsProvider>
  );
}
