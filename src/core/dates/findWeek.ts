interface Calendar {
  timeZone?: string;
  /** Counts from 1 for Sunday. */
  firstDayOfWeek?: number;
}

/**
 * When the present week of a business began, and when the next one will: as the date library says it, for calls that are
 * sent before the library is there.
 */
export function findWeek({ timeZone, firstDayOfWeek = 1 }: Calendar): [start: string, nextStart: string] {
  // One for all: making it takes a phone longer than all else here. Swedes write their dates as computers do.
  const format = new Intl.DateTimeFormat('sv-SE', { ...WALL_CLOCK, timeZone });
  /** What the clock on the wall shows, as if it stood in Greenwich. */
  const readWallClock = (time: number) => Date.parse(`${format.format(time).replace(' ', 'T')}Z`);

  const today = new Date(readWallClock(Date.now()));
  const firstDay = today.getUTCDate() - ((today.getUTCDay() - firstDayOfWeek + 8) % 7);
  const findMidnight = (day: number) => {
    const midnight = Date.UTC(today.getUTCFullYear(), today.getUTCMonth(), day);
    // The clock may have been changed since: what counts is how far it was off around that midnight.
    const nearby = midnight - (readWallClock(midnight) - midnight);
    return new Date(midnight - (readWallClock(nearby) - nearby)).toISOString();
  };
  return [findMidnight(firstDay), findMidnight(firstDay + 7)];
}

const WALL_CLOCK = { dateStyle: 'short', timeStyle: 'medium' } as const;
