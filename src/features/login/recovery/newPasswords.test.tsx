import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { refuse, rest } from '../../../../dev/api/rest';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';

const continueButton = page.getByRole('button', { name: 'Continue' });
const newPassword = page.getByPlaceholder('New password', { exact: true });

async function choosePassword(text: string) {
  await userEvent.fill(newPassword, text);
  await userEvent.fill(page.getByPlaceholder('Repeat new password'), text);
  await userEvent.click(continueButton);
}

test('the code of a mailed link leaves the address at once, and a refused new password says why', async () => {
  const { href } = location;
  onTestFinished(() => history.replaceState(null, '', href));
  history.replaceState(null, '', '/login/forgot-login-info/enter-reset-code/123456');
  const identify = vi.fn();
  window.pendo = { initialize: vi.fn(), identify };
  onTestFinished(() => {
    delete window.pendo;
  });
  const { api } = await openLoginApp({}, { hostOptions: { themeName: 'console' } });
  await expect.element(page.getByPlaceholder('Password reset code')).toHaveValue('123456');
  expect(location.pathname).toBe('/login/forgot-login-info/enter-reset-code');
  expect(identify).toHaveBeenCalled();
  expect(JSON.stringify(identify.mock.calls)).not.toContain('123456');

  await userEvent.fill(page.getByPlaceholder('Last name'), 'Ortega');
  await userEvent.click(continueButton);
  const errorMessage = 'You have used this password before.';
  const refusals = [refuse('PasswordReused', 400, { errorMessage })];
  api.override(rest.post('user/password/reset', () => refusals.pop() ?? HttpResponse.json({})));
  await choosePassword('Croissant1');
  await expect.element(page.getByText(errorMessage)).toBeVisible();
  await expect.element(newPassword).toHaveValue('Croissant1');
  expect(JSON.stringify([history.state, sessionStorage, localStorage])).not.toMatch(/123456|Croissant1/);

  await choosePassword('Croissant2');
  await expect.element(page.getByText('Your password has been changed')).toBeVisible();
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
});

test.each(['offline', 'lost'] as const)(
  'an expired password is changed on the way in, also after "%s"',
  async (trouble) => {
    const { api, outcomes } = await openLoginApp();
    await signIn('eve');
    api.conditions = [`${trouble}@changePassword`];
    await choosePassword('Croissant1');
    await expect.element(page.getByText("We couldn't change your password.")).toBeVisible();
    api.conditions = [];
    await userEvent.click(continueButton);
    await expect.element(page.getByText('Your password has been changed')).toBeVisible();
    await userEvent.click(continueButton);
    await expect.poll(() => outcomes).toEqual(['signed out', '7'.repeat(32)]);
  },
);
