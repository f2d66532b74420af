import type { Badge, WorkerBadge } from '../shared/badges';

/** The badges that a worker has earned, each with what the enterprise says about it. */
export const joinEarnedBadges = (counts: WorkerBadge[], badges: Badge[]) =>
  counts.map(
    (count): WorkerBadge => ({
      ...count,
      ...badges.find(({ name }) => name && name === count.badgeName),
    }),
  );

/** The badges to earn, described as the enterprise describes them now. */
export const describeBadges = (toEarn: WorkerBadge[], badges: Badge[]) =>
  toEarn.map(
    (badge): WorkerBadge => ({
      ...badge,
      description: badges.find(({ displayName }) => displayName && displayName === badge.displayName)
        ?.description,
    }),
  );
