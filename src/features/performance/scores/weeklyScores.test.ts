/*
 * Checks how days are cut into weeks and how a week's total is rounded.
 */
import { expect, test } from 'vitest';
import { groupByWeek } from './weeklyScores';

const listDays = (count: number, rewards?: number, infractions = 0) =>
  Array.from({ length: count }, (_, index) => {
    // Days past the 31st roll over: index 4 asks for December 32 and gets Jan 1, 2025.
    const day = new Date(Date.UTC(2024, 11, 28 + index));
    const year = day.getUTCFullYear();
    // Day 0 of January is December 31, so January 1 counts as 1.
    const dayOfTheYear = (day.getTime() - Date.UTC(year, 0, 0)) / 86_400_000;
    return { year, dayOfTheYear, rewards, infractions };
  });

test('ten days are a week and three days, also over New Year', () => {
  const weeks = groupByWeek(listDays(10, 1));
  expect(weeks.map(({ period, scores }) => [period, scores.length])).toEqual([
    ['Dec 28, 2024 - Jan 3, 2025', 7],
    ['Jan 4, 2025 - Jan 6, 2025', 3],
  ]);
});

// Halves round upwards: 8.75 becomes 8.8, but 8.75 - 14 = -5.25 becomes -5.2.
test.each([
  { rewards: 1.25, infractions: 0, total: 8.8 },
  { rewards: 1.25, infractions: 2, total: -5.2 },
  { rewards: undefined, infractions: 2, total: undefined },
])('a week of $rewards a day less $infractions makes $total', ({ rewards, infractions, total }) => {
  expect(groupByWeek(listDays(7, rewards, infractions))[0]?.total).toBe(total);
});
