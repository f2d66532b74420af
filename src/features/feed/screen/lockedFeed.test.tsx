/*
 * Draws the whole feed for a worker and checks when posts appear, whether they can be used, and
 * which calls go out while the clock or the preferences answer late, badly or not at all.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { Feed } from './Feed';

const POST = 'The new deck oven';

test('a worker off the clock reads nothing while the clock has yet to answer, and nothing counts as seen or read', async () => {
  const { api, screen } = await renderInApp(<Feed />, 'ben', {}, ({ conditions }) =>
    conditions.push('delay:700@clockStatus'),
  );
  // Once the call is out, its delayed answer is still to come. Without this wait, the posts could
  // be missing just because nothing was drawn yet.
  await expect.poll(() => api.requests.map(({ path }) => path)).toContain('worker/clockStatus');
  expect(screen.getByText(POST).query()).toBeNull();
  await expect.element(screen.getByText(POST)).toBeInTheDocument();
  expect(screen.getByText(POST).element().closest('[inert]')).not.toBeNull();

  api.records.messaging.clockStatus.isOnClock = true;
  dispatchIntegrationEvent('global:reload');
  const marks = () => api.requests.map(({ path }) => path).filter((path) => /clock|seen|read$/.test(path));
  await expect.poll(marks).toContain('v1/newsfeed/read');
  // A post marked as seen or read under the lock would stand between the two clock calls, at index
  // 1.
  expect(marks().slice(0, 2)).toEqual(['worker/clockStatus', 'worker/clockStatus']);
});

test.each([
  { case: 'the clock never answers where nothing is restricted', condition: 'silent@clockStatus' as const },
  { case: 'the preferences fail', condition: '500@preferences' as const },
])('posts show when $case', async ({ condition }) => {
  const { screen } = await renderInApp(<Feed />, 'luis', {}, ({ conditions }) => conditions.push(condition));
  await expect.element(screen.getByText(POST)).toBeVisible();
  expect(screen.getByText(POST).element().closest('[inert]')).toBeNull();
});
