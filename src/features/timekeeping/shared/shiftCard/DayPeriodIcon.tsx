/*
 * Sorts a time into a part of the day and draws a sun for it: with an arrow up in the morning,
 * whole at noon, and with an arrow down in the afternoon.
 */
import type { Moment } from '../../../../core/dates/moment';
import { Icon } from '../../../../ui/icons/Icon';

export type DayPeriod = 'morning' | 'noon' | 'afternoon';

/**
 * Noon is the one hour from 12:00 to 12:59. There is no night: 00:30 is morning, and 22:00 is
 * afternoon.
 */
export function findDayPeriod(time: Moment): DayPeriod {
  if (time.hour() < 12) return 'morning';
  return time.hour() < 13 ? 'noon' : 'afternoon';
}

const SUNS: Record<DayPeriod, string> = {
  morning: 'M2 18h20M6 18a6 6 0 0 1 12 0M12 3v5M9.5 5.5 12 3l2.5 2.5M4.5 10.5 6 12M19.5 10.5 18 12',
  noon: 'M7.5 12a4.5 4.5 0 1 0 9 0 4.5 4.5 0 1 0-9 0M12 2v2M12 20v2M2 12h2M20 12h2M5 5l1.4 1.4M17.6 17.6 19 19M5 19l1.4-1.4M17.6 6.4 19 5',
  afternoon: 'M2 18h20M6 18a6 6 0 0 1 12 0M12 3v5M9.5 5.5 12 8l2.5-2.5M4.5 10.5 6 12M19.5 10.5 18 12',
};

/** Where the sun stands at the start or the end of a shift. */
export function DayPeriodIcon({ period, isLarge }: { period: DayPeriod; isLarge: boolean }) {
  // Only the afternoon has a large sign. The others keep size 18 even if `isLarge` is set.
  if (isLarge && period === 'afternoon') {
    return (
      <Icon size={32} color="#FF9500">
        <circle cx="12" cy="12" r="2.5" fill="currentColor" />
        <circle cx="12" cy="12" r="6.5" strokeWidth={1.5} />
        <circle cx="12" cy="12" r="10.5" strokeWidth={1} />
      </Icon>
    );
  }
  return (
    <Icon size={18} color="#B36200">
      <path d={SUNS[period]} />
    </Icon>
  );
}
