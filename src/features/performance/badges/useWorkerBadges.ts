/*
 * Gathers the badges of the current worker from four queries and joins them once all four have
 * answered. The period and the profile decide whether the queries run at all; the results then
 * pass through the join helpers.
 */
import { useAppState, useCurrentProfile } from '../../../core/session/AppContext';
import {
  useGetBadgesSummaryQuery,
  useGetRewardBadgesQuery,
  useGetScoreCardQuery,
  useGetWorkerBadgeCountsQuery,
} from '../api/rewardsApi';
import { usePerformanceRewards } from '../root/PerformanceRewardsContext';
import { useNeededQueries } from '../root/useNeededQueries';
import { describeBadges, joinEarnedBadges } from './joinBadges';

/** The badges of a worker as of the current period, once all that belongs to them is there. */
export function useWorkerBadges() {
  const { currentPeriod } = usePerformanceRewards();
  // The enterprise's id falls back to the one in `enterpriseData`, which has to be unpacked first
  // for the default to read it.
  const { enterpriseData, enterpriseId = enterpriseData?.enterpriseId } = useAppState();
  const { memberId = '' } = useCurrentProfile() ?? {};
  const { startDate, endDate, periodStartYear, periodStartDayOfYear } = currentPeriod ?? {};
  // The member id goes into the summary's path, which the check for missing parameters doesn't
  // cover, so an empty one must be stopped here.
  const options = { skip: !currentPeriod || !memberId };
  const summary = useGetBadgesSummaryQuery(
    { memberId, year: periodStartYear, dayOfYear: periodStartDayOfYear },
    options,
  );
  const card = useGetScoreCardQuery({ fromDate: startDate, toDate: endDate }, options);
  const badges = useGetRewardBadgesQuery({ enterpriseId }, options);
  const counts = useGetWorkerBadgeCountsQuery({ workerId: memberId }, options);
  useNeededQueries(summary, card, badges, counts);

  // Unlike `data`, `currentData` is empty after a change of arguments until the new answer comes,
  // so badges of another period are never mixed in.
  const { currentData: ofPeriod } = summary;
  const { currentData: score } = card;
  const { currentData: known } = badges;
  const { currentData: counted } = counts;
  const isLoaded = ofPeriod && score && known && counted;
  return {
    isLoading: !options.skip && !isLoaded,
    badges: isLoaded && {
      earned: joinEarnedBadges(counted, known),
      toEarn: describeBadges(ofPeriod.rewardBadgesList, known),
      currentScore: score.totalScore ?? 0,
    },
  };
}
