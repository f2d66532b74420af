/** A reward or a skill, as the enterprise defines it. Answers about workers repeat it, often in part. */
export interface Badge {
  /** Its key: others refer to it as `badgeName`. */
  name?: string;
  displayName?: string | null;
  /** In the person's language, like the description below. */
  localizedDisplayName?: string | null;
  description?: string | null;
  localizedDescription?: string | null;
  iconName?: string | null;
  /** Its sign, for `BadgeIcon`. */
  unicode?: string | null;
  hexColorCode?: string | null;
  /** The badge's last day. Without one, or with 0 in either field, the badge never ends. */
  endYear?: number | null;
  endDayOfYear?: number | null;
}

/** A badge in the list of a worker. */
export interface WorkerBadge extends Badge {
  /** The `name` of the badge that it stands for. */
  badgeName?: string | null;
  /** The points that it takes. */
  scoreNeeded?: number | null;
  /** How often the worker has earned it. */
  securedCount?: number | null;
}

export enum BadgeType {
  Skills = 'Skills',
  Rewards = 'Rewards',
}

export const getBadgeDisplayName = ({ localizedDisplayName, displayName, badgeName }: WorkerBadge) =>
  localizedDisplayName || displayName || badgeName || '';

export const getBadgeDescription = ({ localizedDescription, description }: Badge) =>
  localizedDescription || description || '';
