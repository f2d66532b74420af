import { addDays, findToday } from './workDays';

export const PERIOD_DAYS = 14;

/**
 * The present period began on the Sunday of last week, and all others lie around it: whoever looks, on whatever day, finds a
 * week of work in it.
 */
export function findPeriodStart(date: Date) {
  const today = findToday();
  const presentStart = addDays(today, -7 - today.getUTCDay());
  const days = Math.round((date.getTime() - presentStart.getTime()) / 86_400_000);
  return addDays(date, -(((days % PERIOD_DAYS) + PERIOD_DAYS) % PERIOD_DAYS));
}

export const estimatePay = (minutes: number) => (minutes * 21.5) / 60;

export const describeWork = (minutes: number) => ({
  totalMinutes: minutes,
  totalHours: minutes / 60,
  estimatedPay: estimatePay(minutes),
});

/** A manager looks through the days within a week, and sends back the first Tuesday of each period. */
export function findStatus(date: Date) {
  if (Date.now() - date.getTime() < 7 * 86_400_000) return 'Pending';
  return addDays(findPeriodStart(date), 2).getTime() === date.getTime() ? 'Rejected' : 'Approved';
}
