/*
 * Turns a worker's present and previous rank into an arrow's direction.
 */
import type { ScoreRank } from '../api/rewardsRecords';
import type { Trend } from './TrendIcon';

/** A lower rank is the better one. */
export function findRankTrend({
  rank,
  prevAssessmentRank,
}: Pick<ScoreRank, 'rank' | 'prevAssessmentRank'>): Trend | undefined {
  // A null or 0 on either side gives no trend.
  if (!rank || !prevAssessmentRank || rank === prevAssessmentRank) return undefined;
  return rank < prevAssessmentRank ? 'up' : 'down';
}
