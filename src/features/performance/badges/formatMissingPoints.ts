import { formatExactDecimals } from '../../../i18n/numberFormats';

/** How many points a worker still needs for a badge: "7.65", or "0.00" when there are enough. */
export function formatMissingPoints(scoreNeeded?: number | null, currentScore?: number | null) {
  const missing = Math.max(0, (scoreNeeded ?? 0) - (currentScore ?? 0));
  // 0.3 - 0.1 is a little less than 0.2, and its decimals are cut.
  return formatExactDecimals(Number(missing.toFixed(8)), 2);
}
