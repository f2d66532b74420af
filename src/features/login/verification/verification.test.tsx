/*
 * Runs the login app in a browser against the test API and checks how an address gets confirmed:
 * on the page that waits and can send the link again, and on the page that the link itself opens.
 * The tests steer the server through api.conditions, where an entry such as
 * 500@resendVerificationEmail names a status and the call that fails with it, and clear the list
 * to let the call through. What was sent is read back from api.requests, and what the app has
 * reported to its host from outcomes.
 */
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import type { Condition } from '../../../../dev/api/conditions';
import { holdBack } from '../../../../dev/api/holdBack';
import { rest } from '../../../../dev/api/rest';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { people } from '../../../../dev/records/people';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { readCookie } from '../../../core/storage/cookies';

const sessionId = people[1]?.sessionId;
const resendButton = page.getByRole('button', { name: 'Resend' });
const emailField = page.getByTestId('email');

/** Luis waits for the confirmation of his address. */
const openWaiting = () =>
  openLoginApp(
    { defaultRoute: '/verify-email' },
    {
      hostOptions: { sessionId },
      // Everybody is unconfirmed here, not only Luis: a test that signs in somebody else
      // afterwards has to make that account active first.
      prepare: ({ records }) => {
        for (const person of records.people) person.account = 'emailUnconfirmed';
      },
    },
  );

test('the link goes out again, and a failure to send it isn’t counted as sent', async () => {
  const { api } = await openWaiting();
  api.conditions = ['500@resendVerificationEmail'];
  await userEvent.click(resendButton);
  await expect.element(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  // Had the failure been counted as sent, the button would now be disabled for the countdown, as
  // it is after the second click.
  await expect.element(resendButton).toBeEnabled();
  api.conditions = [];
  await userEvent.click(resendButton);
  await expect.element(page.getByTestId('seconds-to-resend')).toBeVisible();
  await expect.element(resendButton).toBeDisabled();
});

test('a mistyped address can be corrected; one that is refused leaves the old one in force', async () => {
  const { api } = await openWaiting();
  await userEvent.click(page.getByRole('button', { name: 'Edit' }));
  await userEvent.fill(emailField, 'dana@harborlane.example');
  // A refused captcha says nothing about the address.
  api.conditions = ['400@recaptcha/validate'];
  await userEvent.click(page.getByRole('button', { name: 'Save' }));
  await expect.element(page.getByText("We couldn't complete the security check.")).toBeVisible();
  // query() looks once and doesn't wait, so this proves something only because the captcha message
  // is already on the page.
  expect(page.getByText("We couldn't use this email").query()).toBeNull();
  api.conditions = [];
  await userEvent.click(page.getByRole('button', { name: 'Save' }));
  // No condition is set any more: this time the captcha passes and it is the address itself that
  // is refused.
  await expect.element(page.getByText("We couldn't use this email")).toBeVisible();
  await userEvent.click(resendButton);
  await expect.element(page.getByTestId('seconds-to-resend')).toBeVisible();
  await expect.element(emailField).toHaveValue('luis@harborlane.example');
  // The try with the refused captcha leaves no entry, as it never got as far as this call. What
  // remains is the refused address from the second Save, then the old one from Resend.
  const sent = api.requests.filter(({ path }) => path === 'user/v2/resendVerificationEmail');
  expect(sent.map(({ query }) => query.email)).toEqual([
    'dana@harborlane.example',
    'luis@harborlane.example',
  ]);
});

test('two presses at once ask for one captcha too many, and the next one is still heard', async () => {
  const { api } = await openWaiting();
  api.conditions = ['500@resendVerificationEmail'];
  await userEvent.click(page.getByRole('button', { name: 'Edit' }));
  await userEvent.fill(emailField, 'luis@new.example');
  // The second Enter comes without waiting for anything, so the form is submitted again while the
  // first try is still under way.
  await userEvent.keyboard('{Enter}{Enter}');
  await expect.element(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  api.conditions = [];
  // This click is the one that must still be heard: a page left waiting for the surplus captcha
  // would never start the countdown.
  await userEvent.click(resendButton);
  await expect.element(page.getByTestId('seconds-to-resend')).toBeVisible();
  // Nobody has refused this address.
  await expect.element(emailField).toHaveValue('luis@new.example');
  // Going back leads to the sign-in page, which has to offer the corrected address and not the one
  // from the account.
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByPlaceholder('Email or username')).toHaveValue('luis@new.example');
});

test('whoever signs out while the page asks for news leaves no session to the next person', async () => {
  const { api, outcomes } = await openWaiting();
  await expect.element(resendButton).toBeEnabled();
  // The answer to relogin hangs on this promise, so the test decides that it arrives only after
  // the sign-out.
  const { held, release } = holdBack();
  api.override(rest.get('authentication/relogin', () => held));
  // Only requests after this point count, because a relogin made while the app was opening would
  // satisfy the poll too early.
  const asked = api.requests.length;
  const paths = () => api.requests.slice(asked).map(({ path }) => path);
  // Nothing is clicked here: the page asks by itself, and the long timeout leaves it time to do
  // so.
  await expect.poll(paths, { timeout: 30_000 }).toContain('authentication/relogin');
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
  // The late answer arrives now, when the person it belongs to has already left the page.
  release();
  Object.assign(api.records.people[0] ?? {}, { account: 'active' });
  await signIn('dana');
  await expect.poll(() => outcomes.at(-1)).toBe(people[0]?.sessionId);
  // The cookie is checked apart from the outcome: the late answer could have put the session of
  // Luis there even though Dana was reported last.
  expect(readCookie('tvnctx')).toBe(people[0]?.sessionId);
});

test('whoever looks at a changed address from a running session stays signed in', async () => {
  // Left over from an abandoned sign-up. The field must show the new address of the profile
  // instead, since this person has a running session.
  localStorage.setItem('createAccountData', '{ "email": "luis@given-up.example" }');
  const profile = {
    newEmail: 'luis@new.example',
    emailVerificationStatus: 'ProfileEmailPendingVerification',
  };
  const { outcomes } = await openLoginApp(
    { defaultRoute: '/feature-enablement/RereruzIda' },
    {
      hostOptions: { sessionId, needsProfileInfo: true },
      prepare: ({ records }) => Object.assign(records.people[1] ?? {}, { profile }),
    },
  );
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
  await expect.element(emailField).toHaveValue('luis@new.example');
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByRole('button', { name: 'Not now' })).toBeVisible();
  // An empty list means that going back has reported nothing to the host. It is read only after
  // the previous page is visible again, when the step back is done.
  expect(outcomes).toEqual([]);
});

test('a confirmed address no longer stands in for the next one', async () => {
  localStorage.setItem('createAccountData', '{ "email": "luis@old.example" }');
  const { outcomes } = await openLoginApp(
    { defaultRoute: '/process-email-verification' },
    { hostOptions: { sessionId } },
  );
  // The whole list is compared, so a second report of the same session would fail the test as
  // well.
  await expect.poll(() => outcomes).toEqual([sessionId]);
  expect(localStorage.getItem('createAccountData')).toBeNull();
});

test('the address of a sign-up that was given up isn’t the one to confirm', async () => {
  // The app opens without a session, and the account and the stored address are changed only
  // afterwards. The sign-in below therefore meets both: the stored address is the mistyped one,
  // and the field has to show the one of the account.
  const { api } = await openLoginApp();
  Object.assign(api.records.people[1] ?? {}, { account: 'emailUnconfirmed' });
  localStorage.setItem('createAccountData', '{ "email": "luis@mistyped.example" }');
  await signIn('luis');
  await expect.element(emailField).toHaveValue('luis@harborlane.example');
});

// Undefined opens the page with no session at all, the other value with an id that no longer leads
// to a profile. Both must end at the sign-in page with the same cautious message.
test.each([undefined, 'ended'])(
  'with the session %s, nobody can tell whether an address is verified',
  async (id) => {
    await openLoginApp({ defaultRoute: '/process-email-verification' }, { hostOptions: { sessionId: id } });
    await expect
      .element(page.getByText("We'll tell you if your email still needs to be verified."))
      .toBeVisible();
    await expect.element(page.getByPlaceholder('Password')).toBeVisible();
  },
);

// The code goes into the address unescaped, so the second row adds a parameter of its own: the
// page gets the code "key" and, beside it, the status of a changed address. The row with the empty
// code expects no call at all. The three rows with trouble differ in what the failure proves:
// offline and 500 leave the code open, 400 settles it.
test.each<{ code: string; trouble?: Condition; shows: string }>([
  { code: 'key', shows: "You've created your Tavrin profile" },
  {
    code: 'key&emailVerificationStatus=ProfileEmailPendingVerification',
    shows: 'Your email has been verified',
  },
  { code: 'expired', shows: 'This verification link has expired.' },
  { code: '', shows: 'Forgot username or password?' },
  { code: 'key', trouble: 'offline@verifyEmail', shows: 'Please check your internet connection' },
  { code: 'key', trouble: '500@verifyEmail', shows: 'Something went wrong' },
  { code: 'key', trouble: '400@verifyEmail', shows: "We couldn't verify your email" },
])('the link with the code $code leads to "$shows"', async ({ code, trouble, shows }) => {
  const address = location.href;
  // The test changes the address of the very page it runs in. Registered before that change, this
  // puts the address back even when an expectation fails, so the next row doesn't start with two
  // codes.
  onTestFinished(() => history.replaceState(null, '', address));
  const url = new URL(address);
  // An address without a query gets "?code=key", one that has a query gets "&code=key" at its end.
  url.search += `${url.search ? '&' : '?'}code=${code}`;
  history.replaceState(null, '', url);
  const { api } = await openLoginApp(
    { defaultRoute: '/verify-email-by-code' },
    { prepare: (api) => trouble && api.conditions.push(trouble) },
  );
  await expect.element(page.getByText(shows)).toBeVisible();
  // Loading the page again has to ask again until the server has answered.
  expect(new URL(location.href).searchParams.get('code') ?? '').toBe(
    ['offline@verifyEmail', '500@verifyEmail'].includes(trouble ?? '') ? code : '',
  );
  // Exactly one call for a code: a second one would use up a key that serves once and turn a
  // success into a refusal.
  expect(api.requests.filter(({ path }) => path === 'user/verifyEmail')).toHaveLength(code ? 1 : 0);
  // Only the offline row goes on, with a second try after the connection is back.
  if (!trouble?.startsWith('offline')) return;

  // The answer may have been lost on its way, and a code serves once.
  api.conditions = ['400@verifyEmail'];
  // The hook still holds the failure of the first try, so the refusal now gives the outcome
  // "unknown" instead of the error message: the sign-in page appears, and nobody is told that the
  // confirmation failed.
  await userEvent.click(page.getByRole('button', { name: 'Refresh' }));
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
  expect(page.getByText("We couldn't verify your email").query()).toBeNull();
});
