/*
 * Runs buildFeatureRows and estimateMinutes over one table: which features are listed, which one
 * is current and how long the open ones take.
 */
import { expect, test } from 'vitest';
import { buildFeatureRows, estimateMinutes } from './featureRows';

const pending = (name: string) => ({ name, requiresOnboarding: true });
const done = (name: string) => ({ name, onboarded: true });

// In the second row, 1 + 2 + 1 minutes are open, which gives "3-4". In the third, Schedule is
// pending but stands before the first finished feature, so the next one is
// NotificationPreferences.
test.each([
  { items: undefined, rows: ['NotificationPreferences'], next: 'NotificationPreferences', minutes: '<1' },
  {
    items: [done('Schedule'), pending('TimeAttendance'), pending('RereruzIda')],
    rows: ['Schedule', 'TimeAttendance', 'RereruzIda', 'NotificationPreferences'],
    next: 'TimeAttendance',
    minutes: '3-4',
  },
  {
    items: [pending('Schedule'), done('TimeAttendance')],
    rows: ['Schedule', 'TimeAttendance', 'NotificationPreferences'],
    next: 'NotificationPreferences',
    minutes: '2-3',
  },
  {
    items: [done('RereruzIda'), done('NotificationPreferences')],
    rows: ['RereruzIda', 'NotificationPreferences'],
    next: 'RereruzIda',
    minutes: '<1',
  },
  {
    items: [pending('Communication'), pending('FrontlineCommunications'), { name: 'Schedule' }],
    rows: ['NotificationPreferences'],
    next: 'NotificationPreferences',
    minutes: '<1',
  },
])('$items leads to $next in $minutes minutes', ({ items, rows, next, minutes }) => {
  const built = buildFeatureRows(items);
  expect(built.map(({ name }) => name)).toEqual(rows);
  // Comparing with a list of one also proves that no second row is current.
  expect(built.filter(({ current }) => current).map(({ name }) => name)).toEqual([next]);
  expect(estimateMinutes(built)).toBe(minutes);
});
