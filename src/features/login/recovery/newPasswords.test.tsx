import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { holdBack } from '../../../../dev/api/holdBack';
import { refuse, rest } from '../../../../dev/api/rest';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';

const continueButton = page.getByRole('button', { name: 'Continue' });
/**
 * `exact` is needed because "Repeat new password" contains the same words, and a loose match would
 * find both fields.
 */
const newPassword = page.getByPlaceholder('New password', { exact: true });

async function choosePassword(text: string) {
  await userEvent.fill(newPassword, text);
  await userEvent.fill(page.getByPlaceholder('Repeat new password'), text);
  await userEvent.click(continueButton);
}

/**
 * Goes from the sign-in page to the new password form. The code is typed with a space, as people
 * may copy it.
 */
async function enterResetCode() {
  await userEvent.click(page.getByRole('button', { name: 'Forgot username or password?' }));
  await userEvent.fill(page.getByPlaceholder('Last name'), 'Ortega');
  await userEvent.fill(page.getByPlaceholder('Email'), 'luis@harborlane.example');
  await userEvent.click(continueButton);
  await userEvent.fill(page.getByPlaceholder('Password reset code'), '123 456');
  await userEvent.click(continueButton);
}

test('the code of a mailed link leaves the address at once, and a refused new password says why', async () => {
  const { href } = location;
  // The test changes the real address of the browser page, so the next test needs the old one
  // back.
  onTestFinished(() => history.replaceState(null, '', href));
  history.replaceState(null, '', '/login/forgot-login-info/enter-reset-code/123456');
  const identify = vi.fn();
  // Set before the app opens, so that the calls made while it starts are caught too.
  window.pendo = { initialize: vi.fn(), identify };
  onTestFinished(() => {
    delete window.pendo;
  });
  const { api } = await openLoginApp({}, { hostOptions: { themeName: 'console' } });
  await expect.element(page.getByPlaceholder('Password reset code')).toHaveValue('123456');
  expect(location.pathname).toBe('/login/forgot-login-info/enter-reset-code');
  // Without this, the next line would also pass if nothing had been reported.
  expect(identify).toHaveBeenCalled();
  expect(JSON.stringify(identify.mock.calls)).not.toContain('123456');

  await userEvent.fill(page.getByPlaceholder('Last name'), 'Ortega');
  await userEvent.click(continueButton);
  const errorMessage = 'You have used this password before.';
  // The list holds one refusal. The first request takes it, and the second finds the list empty
  // and succeeds.
  const refusals = [refuse('PasswordReused', 400, { errorMessage })];
  api.override(rest.post('user/password/reset', () => refusals.pop() ?? HttpResponse.json({})));
  await choosePassword('Croissant1');
  await expect.element(page.getByText(errorMessage)).toBeVisible();
  await expect.element(newPassword).toHaveValue('Croissant1');
  // Neither the code nor the password may outlive the page in the history entry or in browser
  // storage.
  expect(JSON.stringify([history.state, sessionStorage, localStorage])).not.toMatch(/123456|Croissant1/);

  await choosePassword('Croissant2');
  await expect.element(page.getByText('Your password has been changed')).toBeVisible();
  // The reset form was replaced in the history, so this step back ends at the sign-in and not at
  // the used code.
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
    await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
    api.conditions = [];
    // Sends the same password again, still in the form after the failure. That is what lets the
    // page recognise a repeated attempt.
    await userEvent.click(continueButton);
    await expect.element(page.getByText('Your password has been changed')).toBeVisible();
    // The same locator now finds the button of the success page, as it searches anew on each use.
    await userEvent.click(continueButton);
    await expect.poll(() => outcomes).toEqual(['signed out', '7'.repeat(32)]);
  },
);

test('whoever chooses a new password after the server has forgotten the sign-in starts over', async () => {
  const { api } = await openLoginApp();
  await signIn('eve');
  // A 401 is the status on which `PasswordExpiredPage` starts over.
  api.override(rest.post('user/changePassword', () => refuse('SessionExpired', 401)));
  await choosePassword('Croissant1');
  await expect.element(page.getByText('Your session has ended')).toBeVisible();
  // Shows that the login page is usable again, and for someone else too.
  await signIn('luis');
});

test('a session that the server renews with the password is the one to go on with', async () => {
  const { api, outcomes } = await openLoginApp();
  await signIn('eve');
  // The new session id travels in a response header, and the last line expects it in place of the
  // 32 sevens that the test above ends with.
  const renewal = { headers: { sessionId: 'renewed' } };
  api.override(rest.post('user/changePassword', () => HttpResponse.json({}, renewal)));
  await choosePassword('Croissant1');
  await expect.element(page.getByText('Your password has been changed')).toBeVisible();
  await userEvent.click(continueButton);
  await expect.poll(() => outcomes).toEqual(['signed out', 'renewed']);
});

test('whoever goes back after a lost answer hears that the new password may count', async () => {
  const { api } = await openLoginApp();
  await signIn('eve');
  api.conditions = ['lost@changePassword'];
  await choosePassword('Croissant1');
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  // Leaves with the attempt unsettled, so the warning has to come up outside the form.
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByText('Your password may already have been changed.')).toBeVisible();
});

test('whoever resets a password hears that it may count already, or that it does', async () => {
  const { api } = await openLoginApp();
  await enterResetCode();
  api.conditions = ['lost@password/reset'];
  await choosePassword('Croissant1');
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  // The same password is now refused. As the earlier answer was lost, the page goes to the sign-in
  // and doesn't blame the code.
  api.conditions = ['400@password/reset'];
  await userEvent.click(continueButton);
  await expect.element(page.getByText('Your password may already have been changed.')).toBeVisible();
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();

  // The move to the sign-in kept the form in the history and the code in the state, so one step
  // back allows another try.
  dispatchIntegrationEvent('global:back');
  const { held, release } = holdBack();
  api.conditions = [];
  api.override(rest.post('user/password/reset', () => held));
  await choosePassword('Croissant1');
  // The request has to be on its way before the step back, or there would be no late answer to
  // test.
  await expect.poll(() => api.requests.at(-1)?.path).toBe('user/password/reset');
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByPlaceholder('Password reset code')).toBeVisible();
  // The answer arrives when the form is no longer on screen, and the success page must still
  // appear.
  release();
  await expect.element(page.getByText('Your password has been changed')).toBeVisible();
});

test('a step back from the sign-in leads to no code that has served', async () => {
  const { outcomes } = await openLoginApp();
  await enterResetCode();
  await choosePassword('Croissant1');
  await userEvent.click(page.getByRole('button', { name: 'Close' }));
  await expect.element(page.getByPlaceholder('Email or username')).toBeVisible();
  dispatchIntegrationEvent('global:back');
  // One step back from the sign-in leaves the login with no one signed in, so no recovery page was
  // left behind it.
  await expect.poll(() => outcomes).toEqual(['signed out', 'nobody']);
});
