import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { refuse, rest } from '../../../../dev/api/rest';
import { openLoginApp } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { getApiBase } from '../../../core/rest/apiBase';

/**
 * The session lets the page open at all: without one it redirects to the login page.
 */
const hostOptions = { sessionId: '2'.repeat(32), needsProfileInfo: true };

/**
 * Takes two taps on Continue: the first one searches for the name, the second one confirms the
 * company in the dialog.
 */
async function chooseDockside() {
  await userEvent.fill(page.getByPlaceholder('Company name'), 'dockside');
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
  await userEvent.click(page.getByRole('dialog').getByRole('button', { name: 'Continue' }));
}

test('the employer of the last sign-in is none to add, and the back button leads to the profile', async () => {
  // Stored values are JSON, hence the quotes inside the string. If this name counted as the new
  // employer, the page would skip the search and the placeholder below would never show.
  localStorage.setItem('selectedEnterprise', '"harborlane"');
  const leave = vi.fn();
  onTestFinished(listenToEvents({ 'login:unmount': leave }));
  await openLoginApp({ defaultRoute: '/add-employment' }, { hostOptions });
  await expect.element(page.getByPlaceholder('Company name')).toBeVisible();
  dispatchIntegrationEvent('global:back');
  expect(leave).toHaveBeenCalledWith(expect.objectContaining({ toPage: 'profile' }));
});

test('whoever leaves without the new employer goes on with the old one, in its data centre', async () => {
  const leave = vi.fn();
  onTestFinished(listenToEvents({ 'login:unmount': leave }));
  const { api } = await openLoginApp(
    { defaultRoute: '/add-employment', selectedEnterpriseName: 'harborlane' },
    { hostOptions },
  );
  // The appURL puts dockside in another data centre, so its profile is asked for under 2/tavrin,
  // while the base address for other calls has to remain /tavrin/.
  const found = { enterpriseName: 'dockside', appURL: '/tavrin/2/tavrin' };
  api.override(rest.get('url-discover/customer/:name', () => HttpResponse.json({ records: [found] })));
  await chooseDockside();
  await expect.element(page.getByPlaceholder('Employee ID')).toBeVisible();
  const profileCall = 'business/queryBasicEnterpriseProfile/dockside';
  expect(api.requests.map(({ path }) => path)).toContain(`2/tavrin/${profileCall}`);
  // Somebody may close the page at any time: the app's other screens stay where the session is.
  expect(getApiBase()).toBe('/tavrin/');
  dispatchIntegrationEvent('global:back');
  // The record belongs to the old employer, so the event must not carry the profile of dockside
  // that was loaded in between.
  const { enterprise: enterpriseProfile } = api.records;
  expect(leave).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({
      sessionId: hostOptions.sessionId,
      enterpriseProfile,
      enterpriseMetaData: null,
    }),
  );
});

test('a request whose answer got lost has arrived when the employer knows of it', async () => {
  const { api } = await openLoginApp({ defaultRoute: '/add-employment' }, { hostOptions });
  const goOn = page.getByRole('button', { name: 'Continue' });
  // The page asks for the status when it opens. A late answer would find the request, and spare the second tap.
  api.override(rest.get('user/engagement/status', () => HttpResponse.json({ records: [] })));
  await chooseDockside();
  await userEvent.fill(page.getByPlaceholder('Employee ID'), '4711');
  // This request reaches no answer, so the form can't know whether it has arrived and remembers
  // that.
  api.conditions = ['lost@requestEmployerAccess'];
  await userEvent.click(goOn);
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  api.conditions = [];
  // On its own this refusal would be shown as an error. After a lost answer it means that the
  // first request got through, so the waiting page opens.
  api.override(rest.post('engagement/requestEmployerAccess', () => refuse('ENGAGEMENTEXISTS')));
  await userEvent.click(goOn);
  await expect.element(page.getByText('Please open the activation link')).toBeVisible();
});

test('whoever comes back from the inbox to a page that the app had closed goes on waiting, or asks another employer', async () => {
  // The last click lies ten seconds back, which is within the countdown, so Resend has to be
  // disabled as soon as the page shows.
  const { api } = await openLoginApp(
    { defaultRoute: '/add-employment', lastResendButtonClickTime: Date.now() - 10_000 },
    { hostOptions },
  );
  const status = { approvalStatus: 'Pending', addEngagementVerificationStatus: 'PendingVerification' };
  api.override(rest.get('user/engagement/status', () => HttpResponse.json({ records: [status] })));
  await chooseDockside();
  await expect.element(page.getByText('Please open the activation link')).toBeVisible();
  await expect.element(page.getByRole('button', { name: 'Resend' })).toBeDisabled();
  // The way to another employer has to stay open during the wait, and it must lead to an empty
  // search instead of bouncing back.
  await userEvent.click(page.getByRole('button', { name: /^Not Dockside/ }));
  await expect.element(page.getByPlaceholder('Company name')).toBeVisible();
});
