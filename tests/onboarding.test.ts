import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../dev/api/rest';
import { openPage } from './openPage';

/**
 * `call` is encoded because it may hold quotes and braces: `renderRereruzIda({})` travels as
 * `renderRereruzIda(%7B%7D)`. `more` is added as it is, since it brings its own `&` and `=`, so a
 * value in it that needs encoding must arrive encoded.
 */
const open = (call: string, more = '') =>
  openPage(`feature-enablement.html?session=theo${more}&call=${encodeURIComponent(call)}`);

test('a new worker is led from feature to feature, enrols for instant pay, and agrees to notifications', async () => {
  const { page, api, events, errors } = await open('renderFeatureEnablement()', '&theme=console');
  // The whole name has to match, and exactly one button may have it: Playwright throws if two do.
  // The click waits until the button is there and enabled, which is why the steps below need no
  // pauses.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.getByText('has enabled Tavrin Time & Attendance for you').waitFor();
  await press('Show: PIN');
  await page.getByText('4711').waitFor();
  await press('Continue');

  await page.getByText('Need cash before payday?').waitFor();
  await press('Continue');
  await page.getByRole('checkbox').check();
  await press('Edit: State');
  await page.getByRole('combobox', { name: 'State' }).click();
  await page.getByRole('option', { name: 'Texas' }).click();
  await press('Update');
  await press('Agree and go to Stream');
  await press('Send code');
  // Only the first box is focused here; the digits then come as single key presses. The page
  // itself has to move the focus on, or 2 to 6 would not reach their boxes.
  await page.getByLabel('1/6').pressSequentially('123456');

  // A message from anywhere else than the partner's page must not end the step.
  const partner = page.frameLocator('iframe');
  // The partner's page must be showing before the foreign message is sent, or the message could
  // come too early to prove anything.
  await partner.getByText('Welcome to your pay').waitFor();
  await page.evaluate("window.postMessage({ action: 'unmount' }, '*')");
  // This click is also the check on the message above: if that had ended the step, the button
  // would be gone and the click would time out.
  await partner.getByRole('button', { name: 'All done' }).click();

  await page.getByRole('switch', { name: 'Open shifts' }).check();
  await press('Allow Notifications');
  await press('Accept');
  await expect.poll(() => events.map(({ name }) => name)).toContain('login:unmount');
  // Keeps the order of the calls, and the comparison below is exact: one call too many, too few or
  // out of turn fails the test. Reading calls and those under `user/` are left out.
  const listChanges = () =>
    api.requests
      .filter(({ method, path }) => method !== 'GET' && !path.startsWith('user/'))
      .map(({ path }) => path);
  // Polled, for the app may close the page before the last call has arrived.
  await expect
    .poll(listChanges)
    .toEqual([
      'worker/dynamicOnboard',
      ...['otp/send', 'otp/verification', 'worker/dynamicOnboard'],
      ...['sso/idp/auth/generateToken/instant-pay-app', 'sso/idp/auth/me/instant-pay-app'],
      ...['communicationcenter', 'legaldocument/notifications-2026/acknowledge', 'notificationConsent'],
      'worker/dynamicOnboard',
    ]);
  // The app may hear of no secret but the session, which it has to store.
  const told = JSON.stringify(events, (key, value) => (key === 'sessionId' ? undefined : value));
  // The PIN is matched as a whole word: the time of a call may hold its digits.
  expect(told).not.toMatch(/partner-token|8{32}|\b4711\b/);
  expect(errors).toEqual([]);
});

// The argument can decide the way out: `renderOnboardSuccess(true)` leads on to enrolment,
// `renderOnboardSuccess(false)` ends the login.
test.each([
  {
    call: 'renderFeatureEnablement()',
    press: ['Easily track your time'],
    event: 'featureEnablement:unmount',
  },
  {
    call: 'renderFeatureEnablement("TimeAttendance")',
    press: ['Continue'],
    event: 'featureInformation:unmount',
  },
  {
    call: 'renderRereruzIdaWithIntro({})',
    press: ['Not now', 'Yes, exit'],
    event: 'featureInformation:cancel',
  },
  {
    call: 'renderOnboardNotificationsCenter(true)',
    press: ['Maybe Later'],
    event: 'notificationsCenter:unmount',
  },
  { call: 'renderOnboardSuccess(true)', press: ['Sign up'], event: 'rereruzIda:goToRereruzIda' },
  { call: 'renderOnboardSuccess(false)', press: ['Go to dashboard'], event: 'login:unmount' },
])('$call ends with $event on a phone', async ({ call, press, event }) => {
  const { page, events, errors } = await open(call);
  // One after the other, as "Yes, exit" can only be pressed once "Not now" has asked for it.
  // Without `exact`, a part of the button's name is enough.
  for (const name of press) await page.getByRole('button', { name }).click();
  await expect.poll(() => events.map(({ name }) => name)).toContain(event);
  expect(errors).toEqual([]);
});

test('whoever comes back to the first steps finds the one done that they have done elsewhere', async () => {
  const { page, api } = await open('renderFeatureEnablement()');
  const nextStep = page.getByRole('button', { name: 'Instantly access your earned wages' });
  // The state before the change has to be seen first; otherwise a button that was enabled from the
  // start would pass as well.
  await expect.poll(() => nextStep.isDisabled()).toBe(true);
  const theo = api.records.people.find(({ userName }) => userName === 'theo');
  Object.assign(theo?.onboarding?.[1] ?? {}, { requiresOnboarding: false, onboarded: true });
  // Renders again in the same document, so the page has to ask the server anew instead of relying
  // on what it learned the first time.
  await page.evaluate('renderFeatureEnablement()');
  await expect.poll(() => nextStep.isEnabled()).toBe(true);
});

test('nobody agrees to share their details while it is not known with whom', async () => {
  const { page, api } = await open('renderRereruzIda({})', '&api=500@getQellWorkerInfo');
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await refresh.waitFor();
  // The failure has to be lifted before the button is pressed, or the second attempt would fail
  // like the first.
  api.conditions = [];
  await refresh.click();
  await page.getByRole('button', { name: 'Agree and go to Stream' }).waitFor();
  await page.getByText('Harbor Savings').waitFor();
});

test('a feature is explained to a worker whose enterprise the server leaves out', async () => {
  const { page, api, errors } = await open('renderFeatureEnablement("TimeAttendance")');
  // The page has already loaded with the full answer. Only the reload below meets this one, which
  // names a worker but no enterprise.
  api.override(
    rest.get('authentication/relogin', () => HttpResponse.json({ user: { workerId: 'worker-8' } })),
  );
  await page.reload();
  await page.getByText('You can easily clock in and out').waitFor();
  expect(errors).toEqual([]);
});

test.each([
  { call: 'renderOnboardSuccess(true)', button: 'Sign up', event: 'rereruzIda:goToRereruzIda' },
  {
    call: 'renderOnboardNotificationsCenter(true)',
    button: 'Maybe Later',
    event: 'notificationsCenter:unmount',
  },
])('two quick taps on $button end the onboarding once', async ({ call, button, event }) => {
  const { page, api, events } = await open(call, '&api=silent@dynamicOnboard');
  // Both clicks go out without any wait between them, so the page can't count on the button having
  // been disabled or removed in time.
  await page.getByRole('button', { name: button }).dblclick();
  await expect.poll(() => events.map(({ name }) => name)).toContain(event);
  await expect.poll(() => api.requests.map(({ path }) => path)).toContain('worker/dynamicOnboard');
  // Counted after both polls, since an earlier count might find nothing yet. A second tap that got
  // through would make it two.
  expect(events.filter(({ name }) => name === event)).toHaveLength(1);
  expect(api.requests.filter(({ path }) => path === 'worker/dynamicOnboard')).toHaveLength(1);
});
