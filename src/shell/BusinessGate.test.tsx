/*
 * Signs somebody out of an open page that needs a business, and checks that `BusinessGate` lets
 * the sign-in through although no business will load for it.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openLoginApp } from '../../dev/features/login/openLoginApp';
import { people } from '../../dev/records/people';
import { dispatchIntegrationEvent } from '../core/bridge/bridge';

test('whoever signs out of a page that has needed their business finds the sign-in, not an empty page', async () => {
  const hostOptions = { sessionId: people[1]?.sessionId, locationId: 'loc-pier', requiresBusiness: true };
  const { outcomes } = await openLoginApp(
    { defaultRoute: '/feature-enablement/RereruzIda' },
    { hostOptions: { ...hostOptions, needsSession: true } },
  );
  // The page has to be drawn before the event, so that the sign-out meets an open screen.
  await expect.element(page.getByRole('button', { name: 'Not now' })).toBeVisible();
  dispatchIntegrationEvent('login:takeoverFailure');
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
  expect(outcomes).toEqual(['signed out']);
});
