/*
 * Checks which name a badge goes by and how its end is worded, the latter through a small
 * component because the hook needs the app around it.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { getBadgeDisplayName, type WorkerBadge } from './badges';
import { useBadgeExpiration } from './useBadgeExpiration';

// An empty or null name is passed over for the next one, down to an empty text.
test.each<WorkerBadge & { shown: string }>([
  { localizedDisplayName: 'Pünktlich', displayName: 'On time', badgeName: 'OnTime', shown: 'Pünktlich' },
  { localizedDisplayName: '', displayName: null, badgeName: 'OnTime', shown: 'OnTime' },
  { shown: '' },
])('a badge is called "$shown"', ({ shown, ...badge }) => {
  expect(getBadgeDisplayName(badge)).toBe(shown);
});

test('a badge ends on the day that the server counts; without a day it lasts', async () => {
  const { screen } = await renderInApp(<Expirations />);
  await expect.element(screen.getByText('[true Expires on Jan 5, 2025][false ]')).toBeVisible();
});

function Expirations() {
  const { hasExpirationDates, getBadgeExpirationLabel } = useBadgeExpiration();
  // Day 5 gives a date, while 0 stands for no end and so yields `false` and no text.
  const badges = [5, 0].map((endDayOfYear) => ({ endYear: 2025, endDayOfYear }));
  return badges.map((badge) => `[${hasExpirationDates(badge)} ${getBadgeExpirationLabel(badge)}]`);
}
