import type { WorkerBadge } from '../shared/badges';

/** What the enterprise has switched on. */
export interface EprConfig {
  leaderboardEnabled?: boolean;
  /** Periods of several weeks, of which the screens show one week at a time. */
  isRollingAssessmentPeriod?: boolean;
  isInfractionPointEnabled?: boolean;
}

/** A word of these screens that the enterprise may have replaced by its own. */
export interface EprText {
  name?: string;
  customText?: string | null;
  defaultText?: string | null;
}

export interface AssessmentPeriod {
  /** Days: "2025-01-05". */
  startDate: string;
  endDate: string;
  periodStartYear?: number | null;
  periodStartDayOfYear?: number | null;
  assessmentPeriodType?: 'Rolling Assessment Period' | 'Fixed Assessment Period';
  /** The days of the whole period, where this is only a week of it. */
  originalStartDate?: string;
  originalEndDate?: string;
}

/** The badges that the worker has earned in a period, and those that they could earn. */
export interface BadgesSummary {
  workerBadgeApiList: WorkerBadge[];
  rewardBadgesList: WorkerBadge[];
  /** Absent where it isn't known. */
  totalScore?: number;
  /** 0 without a rank. */
  rankingInAssessmentPeriod: number;
  assessmentPeriod?: { startDate?: string; endDate?: string } | null;
}

/** The worker's points in a period, and in the one before. */
export interface ScoreCard {
  /** Absent while there is no score yet. */
  totalScore?: number | null;
  rewardsPoint?: number;
  infractionPoint?: number;
  rank?: number | null;
  prevAssessmentTotalScore?: number | null;
  prevAssessmentRewardsPoint?: number | null;
  prevAssessmentInfractionPoint?: number | null;
  prevAssessmentRank?: number | null;
  /** The ranks of colleagues. */
  employeeScorecards: ScoreRank[];
}

/** A worker on the leaderboard. */
export interface ScoreRank {
  /** The `memberId` of the worker's profile. */
  workerId?: string;
  /** 1 is the best. Some have none. */
  rank?: number | null;
  prevAssessmentRank?: number | null;
  firstName?: string;
  lastName?: string;
  pictureUrl?: string | null;
  totalScore?: number | null;
}

export interface DayScore {
  year: number;
  dayOfTheYear: number;
  rewards?: number;
  infractions?: number;
  /** Why somebody has changed them. */
  editReason?: string | null;
}

/** How one activity is scored. */
export interface ScoreRule {
  enabled?: boolean;
  activityType?: string;
  activityGroup?: string | null;
  activityDisplayName?: string;
  activityDescription?: string;
  /** "Mins", "Yes/No", or a count of anything else. */
  activityUnit?: string;
  rules?: ScoreRuleRange[] | null;
  advancedScoringRules?: AdvancedScoringRules | null;
}

export interface AdvancedScoringRules {
  ruleType?: 'Simple' | 'Advanced';
  calculationType?: string;
  selectedChannelType?: string | null;
  formulaDescription?: string | null;
  advancedFormula?: string | null;
  rules?: ScoreRuleRange[] | null;
}

/** The points for a value between `min` and `max`. */
export interface ScoreRuleRange {
  min?: number | null;
  max?: number | null;
  pointType?: 'REWARDS' | 'INFRACTION';
  points?: number;
}
