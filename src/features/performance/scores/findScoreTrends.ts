import type { ScoreCard } from '../api/rewardsRecords';
import type { Trend } from '../parts/TrendIcon';

/** How the points compare with those of the period before; the first period has nothing but 0 to compare with. */
export function findScoreTrends(card: ScoreCard, isFirstPeriod: boolean) {
  const compare = (now?: number | null, before?: number | null): Trend | undefined => {
    const previous = before ?? 0;
    if ((now ?? previous) === previous) return undefined;
    return Number(now) > (isFirstPeriod ? 0 : previous) ? 'up' : 'down';
  };
  const infractions = compare(card.infractionPoint, card.prevAssessmentInfractionPoint);
  return {
    total: compare(card.totalScore, card.prevAssessmentTotalScore),
    rewards: compare(card.rewardsPoint, card.prevAssessmentRewardsPoint),
    // More infractions are worse.
    infractions: infractions && OPPOSITE[infractions],
  };
}

const OPPOSITE = { up: 'down', down: 'up' } as const;
