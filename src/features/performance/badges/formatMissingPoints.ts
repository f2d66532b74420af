import { formatExactDecimals } from '../../../i18n/numberFormats';

/** What is still missing to the points that a badge takes: "7.65". Nothing less than 0, also before it is given. */
export function formatMissingPoints(scoreNeeded?: number | null, currentScore?: number | null) {
  const missing = Math.max(0, (scoreNeeded ?? 0) - (currentScore ?? 0));
  // 0.3 - 0.1 is a little less than 0.2, and its decimals are cut.
  return formatExactDecimals(Number(missing.toFixed(8)), 2);
}
