/*
 * Checks how the sign-in of the console theme gets along with the browser: direct addresses,
 * reloads, Back and Forward, a page kept by the browser and a session that has ended. OPTIONS is
 * the query that tests append to the path they open; it has no separator of its own, so the caller
 * writes ? or & before it. Later moves build their address on page.url(), which keeps the host and
 * port of the open page.
 */
import { expect, test } from 'vitest';
import { describeNewcomer } from './describeNewcomer';
import { openPage } from './openPage';

/**
 * The call contains quotes and braces and is encoded so that it stays a single value beside theme.
 */
const OPTIONS = `theme=console&call=${encodeURIComponent('renderLoginPage({"urlEnterpriseName":"harborlane"})')}`;

test('on the console, each page of the sign-in opens at its own address, and again when it is loaded again', async () => {
  const { page, errors } = await openPage(`login/forgot-login-info/enter-reset-code/123456?${OPTIONS}`);
  // The code from the path has to reach the field first; only then is the address checked, which
  // must no longer show it.
  await expect.poll(() => page.getByPlaceholder('Password reset code').inputValue()).toBe('123456');
  expect(page.url()).not.toContain('123456');
  await page.getByPlaceholder('Last name').fill('Ortega');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByPlaceholder('New password', { exact: true }).waitFor();

  await page.goto(new URL(`/login/create-profile?${OPTIONS}`, page.url()).href);
  await page.getByPlaceholder('First name*').waitFor();
  await page.goto(new URL(`/login/verify-email-by-code?code=key&${OPTIONS}`, page.url()).href);
  await page.getByText("You've created your Tavrin profile").waitFor();
  expect(page.url()).not.toContain('code=');
  // After a reload only the address is left, and that must sign nobody in.
  await page.reload();
  // The password field means that the form to sign in is shown, not the profile that was just
  // confirmed.
  await page.getByPlaceholder('Password').waitFor();
  expect(errors).toEqual([]);
});

test('on the console, Back and then Forward cost no second captcha', async () => {
  const { page } = await openPage(`login/create-profile?${OPTIONS}`);
  await describeNewcomer(page);
  await page.getByRole('checkbox', { name: 'I am not a robot' }).check();
  await page.getByRole('button', { name: 'Create Tavrin profile' }).click();
  await page.getByTestId('tos-text').waitFor();
  await page.goBack();
  await page.getByPlaceholder('First name*').waitFor();
  await page.goForward();
  // From here to "Almost there!" the test never touches the captcha, so being asked for it again
  // would stop the test.
  await page.getByTestId('tos-text').evaluate((text) => text.scrollTo(0, text.scrollHeight));
  await page.getByRole('button', { name: 'Agree' }).click();
  await page.getByText('Almost there!').waitFor();
});

test('on the console, a captcha that expires while somebody reads the terms is solved anew beside them', async () => {
  const { page, api } = await openPage(`login/create-profile?${OPTIONS}`);
  await describeNewcomer(page);
  const captcha = page.getByRole('checkbox', { name: 'I am not a robot' });
  await captcha.check();
  await page.getByRole('button', { name: 'Create Tavrin profile' }).click();
  await page.getByTestId('tos-text').evaluate((text) => text.scrollTo(0, text.scrollHeight));
  // Set only after the form was accepted, so that the refusal comes at the Agree step, with the
  // terms already open.
  api.conditions = ['400@recaptcha/validate'];
  await page.getByRole('button', { name: 'Agree' }).click();
  await page.getByText('Please complete the security check.').waitFor();
  api.conditions = [];
  // The locator is looked up anew and now means the checkbox that is shown beside the terms.
  await captcha.check();
  await page.getByRole('button', { name: 'Agree' }).click();
  await page.getByText('Almost there!').waitFor();
});

test('on the console, a page that the browser has kept starts anew after a step back', async () => {
  const { page } = await openPage(`login/login?${OPTIONS}`);
  await page.getByPlaceholder('Password').fill('croissant');
  // A browser sends pageshow with persisted set when it brings back a kept page; here the event is
  // made by hand. Waiting for load starts before it is sent, or a quick reload could be missed.
  await Promise.all([
    page.waitForEvent('load'),
    page.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))),
  ]);
  await expect.poll(() => page.getByPlaceholder('Password').inputValue()).toBe('');
});

test('a console that draws the sign-in itself shows the form to whoever has an ended session', async () => {
  const call = encodeURIComponent(
    'renderIntoContainer("#app", "LoginApp", {"selectedEnterpriseName":"harborlane"})',
  );
  const { page, api } = await openPage(`login/notification-center?theme=console&call=${call}`);
  await page.getByPlaceholder('Password').waitFor();
  api.conditions = ['401@relogin'];
  // The storage belongs to the origin and the tab, so a page has to be open already, and the value
  // survives the goto below. Its inner quotes make it a JSON string.
  await page.evaluate(() => sessionStorage.setItem('tavrinUiAuthToken', '"ended"'));
  await page.goto(new URL(`/login/notification-center?theme=console&call=${call}`, page.url()).href);
  await page.getByPlaceholder('Password').waitFor();
});
