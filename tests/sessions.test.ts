import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('when a session ends, the app hears it once, nothing more loads, and the next person has to sign in', async () => {
  const { page, api, events } = await openPage('index.html');
  await page.getByText('The new deck oven').waitFor();
  const count401 = () => events.filter(({ name }) => name === 'global:on401').length;

  api.conditions = ['401'];
  await page.evaluate('newsfeedForceRefresh()');
  await page.getByText('Your session has ended. Please sign in again.').waitFor();
  api.conditions = [];
  const requestCount = api.requests.length;
  await page.evaluate("newsfeedChangeLocation('loc-rhein')");
  await page.waitForTimeout(300);
  expect(api.requests).toHaveLength(requestCount);
  expect(count401()).toBe(1);

  await page.evaluate(
    "options = { apiPath: '/tavrin/' }; renderLoginPage({ urlEnterpriseName: 'harborlane' })",
  );
  await page.getByPlaceholder('Password').waitFor();
  expect(events).not.toContainEqual(expect.objectContaining({ name: 'login:unmount' }));
});
