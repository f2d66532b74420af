/** Neither number is padded: the seventh day of 2025 is "2025-7". */
export type DayKey = `${number}-${number}`;

/** Where the store keeps a day, or the pay period around it: under the day that was asked for. */
export function buildDayKey(year: number, dayOfTheYear: number): DayKey {
  return `${year}-${dayOfTheYear}`;
}
