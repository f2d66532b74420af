import type { ScoreRank } from '../api/rewardsRecords';

export interface RankGroup {
  /** Null for those who have none. */
  rank: number | null;
  workers: ScoreRank[];
}

/** Puts those who share a rank together, the best first and those without a rank last. */
export function groupByRank(workers: ScoreRank[]) {
  const groups = new Map<number | null, RankGroup>();
  for (const worker of workers) {
    const rank = worker.rank || null;
    const group = groups.get(rank) ?? { rank, workers: [] };
    group.workers.push(worker);
    groups.set(rank, group);
  }
  const placeOf = ({ rank }: RankGroup) => rank ?? Number.POSITIVE_INFINITY;
  return [...groups.values()].sort((one, other) => placeOf(one) - placeOf(other));
}
