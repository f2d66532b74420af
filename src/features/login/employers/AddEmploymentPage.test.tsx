import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { openLoginApp } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';

test('the employer of the last sign-in is none to add, and the back button leads to the profile', async () => {
  localStorage.setItem('selectedEnterprise', '"harborlane"');
  const leave = vi.fn();
  onTestFinished(listenToEvents({ 'login:unmount': leave }));
  const hostOptions = { sessionId: '2'.repeat(32), needsProfileInfo: true };
  await openLoginApp({ defaultRoute: '/add-employment' }, { hostOptions });
  await expect.element(page.getByPlaceholder('Company name')).toBeVisible();
  dispatchIntegrationEvent('global:back');
  expect(leave).toHaveBeenCalledWith(expect.objectContaining({ toPage: 'profile' }));
});
