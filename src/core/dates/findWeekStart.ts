interface Calendar {
  timeZone?: string;
  /** Counts from 1 for Sunday. */
  firstDayOfWeek?: number;
}

/**
 * When the present week of a business began, or one so many weeks later will: as the date library says it, for calls
 * that are sent before the library is there.
 */
export function findWeekStart({ timeZone, firstDayOfWeek = 1 }: Calendar, weeksLater = 0) {
  /** What the clock on the wall shows, as if it stood in Greenwich. Swedes write their dates as computers do. */
  const readWallClock = (time: number) =>
    Date.parse(`${new Date(time).toLocaleString('sv-SE', { timeZone }).replace(' ', 'T')}Z`);
  const today = new Date(readWallClock(Date.now()));
  const day = today.getUTCDate() - ((today.getUTCDay() - firstDayOfWeek + 8) % 7) + 7 * weeksLater;
  const midnight = Date.UTC(today.getUTCFullYear(), today.getUTCMonth(), day);
  // The clock may have been changed since: what counts is how far it was off around that midnight.
  const nearby = midnight - (readWallClock(midnight) - midnight);
  return new Date(midnight - (readWallClock(nearby) - nearby)).toISOString();
}
