import { addDays, toDate } from './workDays';

export const PERIOD_DAYS = 14;
/** A Sunday. Every second New Year falls into one of the periods that are counted from it. */
const FIRST_DAY = toDate({ year: 2024, dayOfTheYear: 357 });

export function findPeriodStart(date: Date) {
  const days = Math.round((date.getTime() - FIRST_DAY.getTime()) / 86_400_000);
  return addDays(date, -(((days % PERIOD_DAYS) + PERIOD_DAYS) % PERIOD_DAYS));
}

export const estimatePay = (minutes: number) => (minutes * 21.5) / 60;

export const describeWork = (minutes: number) => ({
  totalMinutes: minutes,
  totalHours: minutes / 60,
  estimatedPay: estimatePay(minutes),
});

/** A manager looks through the days within a week. */
export function findStatus(date: Date) {
  if (Date.now() - date.getTime() < 7 * 86_400_000) return 'Pending';
  return date.getUTCDate() === 15 ? 'Rejected' : 'Approved';
}
