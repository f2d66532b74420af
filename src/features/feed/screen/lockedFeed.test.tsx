import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { Feed } from './Feed';

const POST = 'The new deck oven';

test('a worker off the clock reads nothing while the clock has yet to answer, and nothing counts as seen', async () => {
  const { api, screen } = await renderInApp(<Feed />, 'ben', {}, ({ conditions }) =>
    conditions.push('delay:700@clockStatus'),
  );
  await expect.poll(() => api.requests.map(({ path }) => path)).toContain('worker/clockStatus');
  expect(screen.getByText(POST).query()).toBeNull();
  await expect.element(screen.getByText(POST)).toBeInTheDocument();
  expect(screen.getByText(POST).element().closest('[inert]')).not.toBeNull();
  expect(api.requests.filter(({ path }) => path.endsWith('/seen'))).toEqual([]);
});

test.each([
  { case: 'the clock never answers where nothing is restricted', condition: 'silent@clockStatus' as const },
  { case: 'the preferences fail', condition: '500@preferences' as const },
])('posts show when $case', async ({ condition }) => {
  const { screen } = await renderInApp(<Feed />, 'luis', {}, ({ conditions }) => conditions.push(condition));
  await expect.element(screen.getByText(POST)).toBeVisible();
  expect(screen.getByText(POST).element().closest('[inert]')).toBeNull();
});
