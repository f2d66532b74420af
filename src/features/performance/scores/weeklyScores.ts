import { dateOfDay } from '../../../core/dates/dateOfDay';
import type { DayScore } from '../api/rewardsRecords';

export interface WeeklyScores {
  scores: DayScore[];
  /** Rewards less infractions, to one decimal. Absent when the rewards of a day aren't known. */
  total?: number;
  /** "Jan 5, 2025 - Jan 11, 2025". */
  period: string;
}

/** The days in runs of seven, as they come. The last run may be shorter. */
export function groupByWeek(scores: DayScore[]) {
  return Array.from({ length: Math.ceil(scores.length / 7) }, (_, index) =>
    summarize(scores.slice(index * 7, index * 7 + 7)),
  );
}

function summarize(scores: DayScore[]): WeeklyScores {
  // An enterprise may have no infractions, but no day has a total without its rewards.
  const sum = scores.reduce((total, { rewards = NaN, infractions = 0 }) => total + rewards - infractions, 0);
  const ends = [scores[0], scores.at(-1)] as [DayScore, DayScore];
  return {
    scores,
    // The sum of 0.05 and its like may lie a hair below the half.
    total: Number.isNaN(sum) ? undefined : Math.round(Number((sum * 10).toPrecision(12))) / 10,
    period: ends.map(({ year, dayOfTheYear }) => dateOfDay(year, dayOfTheYear).format('lll')).join(' - '),
  };
}
