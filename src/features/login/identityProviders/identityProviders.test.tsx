/*
 * Drives the sign-in app through its Google and Apple buttons and plays the host by dispatching
 * the events with which it answers. The tests then look at what is shown, at the requests that the
 * mock API has noted, and at `outcomes`, which gathers the session ids that the app ends with and
 * the entries `signed out`. The console test puts stubs in place of the providers' libraries
 * instead. `addProfile` prepares the cases in which somebody is signed in already.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { holdBack } from '../../../../dev/api/holdBack';
import { rest } from '../../../../dev/api/rest';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { describeLogin, people } from '../../../../dev/records/people';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';

test('Google signs in whom it knows, and a cancelled attempt changes nothing', async () => {
  const { outcomes } = await openLoginApp();
  await userEvent.click(page.getByRole('button', { name: 'Google' }));
  // The mark of an attempt in progress is shared, so pressing Google locks Apple as well.
  await expect.element(page.getByRole('button', { name: 'Apple' })).toBeDisabled();
  dispatchIntegrationEvent('login:onCancelIdpSignIn');
  // The second press can work only because the cancellation has cleared that mark.
  await userEvent.click(page.getByRole('button', { name: 'Google' }));
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Google' });
  // Exactly one session follows `signed out`, so the cancelled attempt has left no entry of its
  // own.
  await expect.poll(() => outcomes).toEqual(['signed out', people[1]?.sessionId]);
});

test('an app that never answers keeps nobody from trying again', async () => {
  await openLoginApp();
  const google = page.getByRole('button', { name: 'Google' });
  await expect.element(google).toBeEnabled();
  // Only the interval is faked, so the other timers that waiting may rely on keep running. This
  // must come before the press, since an interval started on the real clock wouldn't move with the
  // fake one.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  await userEvent.click(google);
  // Waiting for the disabled button makes sure that the attempt has begun before the clock is
  // moved.
  await expect.element(google).toBeDisabled();
  // This is just as long as `PATIENCE_MS`, so the interval is due and clears the mark.
  vi.advanceTimersByTime(30_000);
  await expect.element(google).toBeEnabled();
});

// Both answers arrive with status 200, one with an empty user and one with none, so the failure
// has to be seen from the body.
test.each([{ user: {} }, {}])('a sign-in through Google that answers %j is a failure', async (answer) => {
  const { api } = await openLoginApp();
  api.override(rest.post('authentication/user/socialLogin', () => HttpResponse.json(answer)));
  await userEvent.click(page.getByRole('button', { name: 'Google' }));
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Google' });
  await expect.element(page.getByText("We couldn't sign you in with Google.")).toBeVisible();
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
});

test('whoever goes back while Google signs in is not signed in later', async () => {
  const { api, outcomes } = await openLoginApp({});
  // The answer stays pending until `release` is called, which lets the test go back in the middle
  // of the sign-in.
  const { held, release } = holdBack();
  api.override(rest.post('authentication/user/socialLogin', () => held));
  await userEvent.click(page.getByRole('button', { name: 'Sign in to your Tavrin profile' }));
  await userEvent.click(page.getByRole('button', { name: 'Google' }));
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Google' });
  // Going back before the request is out would test nothing, so the test waits until the API has
  // noted it.
  await expect.poll(() => api.requests.at(-1)?.path).toBe('authentication/user/socialLogin');
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByPlaceholder('Company name')).toBeVisible();
  // The answer of Google arrives only now, when its page has been left.
  release();
  await userEvent.click(page.getByRole('button', { name: 'Sign in to your Tavrin profile' }));
  await signIn('dana');
  // Had the late answer counted, a session other than that of `dana` would be in the list.
  await expect.poll(() => outcomes).toEqual(['signed out', 'signed out', people[0]?.sessionId]);
});

test("a Google window that somebody has left open doesn't join their profile to that of the next person", async () => {
  const { api, outcomes } = await openLoginApp();
  const { held, release } = holdBack();
  await userEvent.click(page.getByRole('button', { name: 'Google' }));
  // Cancelling unlocks the buttons, but the listener still takes a success that comes later, as
  // from a window left open.
  dispatchIntegrationEvent('login:onCancelIdpSignIn');
  // Holding back the legal documents stops the sign-in with the password halfway, so that the
  // answer of Google falls into it.
  api.override(rest.get('legaldocument/', () => held));
  await signIn('dana');
  await expect.poll(() => api.requests.at(-1)?.path).toBe('legaldocument/');
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Google' });
  // The late code is in fact sent to the server; what must not follow is checked at the end.
  await expect.poll(() => api.requests.at(-1)?.path).toBe('authentication/user/socialLogin');
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
  release();
  await expect.poll(() => outcomes).toEqual(['signed out', people[0]?.sessionId]);
  // The outcome alone wouldn't show a join that kept the session of `dana`, so the test also makes
  // sure that the joining call was never made.
  expect(api.requests.map(({ path }) => path)).not.toContain('authentication/authWithTavrinProfile');
});

// The first two errors are real failures and give one message. `popup_closed_by_user` is among the
// `CANCELLED` answers, so it gives none.
test.each([
  { name: 'Google', error: 'server_error', shown: 1 },
  { name: 'Apple', error: 'popup_blocked_by_browser', shown: 1 },
  { name: 'Apple', error: 'popup_closed_by_user', shown: 0 },
])('on the console, the answer $error of $name shows $shown messages', async ({ name, error, shown }) => {
  type Options = { callback: (answer: object) => void };
  const initCodeClient = (options: object) => ({
    requestCode: () => (options as Options).callback({ error }),
  });
  // Both stubs must be there before the app opens: the library is prepared as soon as the client
  // id is known, and a script is added only where `window` lacks the library.
  vi.stubGlobal('google', { accounts: { oauth2: { initCodeClient } } });
  // Apple reports errors by rejecting the promise, while Google hands them to a callback, so the
  // stubs differ in the same way.
  vi.stubGlobal('AppleID', { auth: { init: () => {}, signIn: () => Promise.reject({ error }) } });
  onTestFinished(() => void vi.unstubAllGlobals());
  await openLoginApp(undefined, { hostOptions: { themeName: 'console' } });
  await userEvent.click(page.getByRole('button', { name }));
  // Submitting the empty form brings a message of its own. Once that is visible, the provider's
  // answer has had its time, so finding 0 messages isn't just a matter of looking too early.
  await userEvent.click(page.getByRole('button', { name: 'Sign in', exact: true }));
  await expect.element(page.getByText('Please enter your password.')).toBeVisible();
  await expect
    .poll(() => page.getByText(`We couldn't sign you in with ${name}.`).elements())
    .toHaveLength(shown);
});

test('a failure that the app names by its provider alone is told in words', async () => {
  await openLoginApp();
  await userEvent.click(page.getByRole('button', { name: 'Apple' }));
  // The detail is `Apple` alone, which `describeProviderFailure` finds among its keys. Words that
  // it doesn't know would be shown as they are.
  dispatchIntegrationEvent('login:onIdpSignInError', 'Apple');
  await expect.element(page.getByText("We couldn't sign you in with Apple.")).toBeVisible();
  await expect.element(page.getByRole('button', { name: 'Apple' })).toBeEnabled();
});

test('Apple introduces somebody new, who accepts the terms and already works at the chosen company', async () => {
  const { api, outcomes } = await openLoginApp({});
  const terms = { objectId: 'terms-2027', content: '<p>Be kind.</p>' };
  // `expect.unreachable` throws, so a missing record fails the test here, and the type loses its
  // `undefined`.
  const worker = people[1] ?? expect.unreachable();
  // The new session is described as that of somebody who works at the company already.
  api.override(rest.get('authentication/relogin', () => HttpResponse.json(describeLogin(worker))));
  api.override(rest.get('legaldocument/initial', () => HttpResponse.json({ records: [terms] })));
  await userEvent.click(page.getByRole('button', { name: 'Sign in to your Tavrin profile' }));
  await userEvent.click(page.getByRole('button', { name: 'Apple' }));
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Apple' });
  await userEvent.fill(page.getByPlaceholder('Company name'), 'harborlane');
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
  await userEvent.click(page.getByRole('dialog').getByRole('button', { name: 'Continue' }));
  await userEvent.click(page.getByRole('button', { name: 'Agree' }));
  // The setup request must still carry what Apple told at the start, after the steps for company
  // and terms in between.
  await expect
    .poll(() => api.requests.findLast(({ path }) => path === 'user/v3/setupTavrinProfile')?.body)
    .toMatchObject({ userProfileApi: { idpType: 'Apple', subscriberId: 'apple-ada' } });
  // The server creates the profile once it has noted the call.
  await expect.poll(() => outcomes.at(-1) === api.records.people.at(-1)?.sessionId).toBe(true);
});

test('whoever goes back from the terms after Apple can sign in another way', async () => {
  const { outcomes } = await openLoginApp();
  await userEvent.click(page.getByRole('button', { name: 'Apple' }));
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Apple' });
  await expect.element(page.getByTestId('tos-text')).toBeVisible();
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
  // No session has been added: the answer of Apple signs nobody in before the terms are accepted.
  expect(outcomes).toEqual(['signed out']);
});

/**
 * These are the first three records, in this order. Their types allow `undefined`, hence the `?.`
 * further down.
 */
const [dana, luis, priya] = people;
/**
 * An answer about a profile that exists, that of `priya`. Despite its name it also serves the
 * tests that press Apple.
 */
const google = { ...describeLogin(priya ?? expect.unreachable()), userInfo: { email: priya?.email } };
/**
 * The e-mail address is left out, since each case adds its own, either a free or a taken one.
 */
const introduced = { firstName: 'Luis', lastName: 'Ortega' };

/** Luis, who is here through his employer, asks a provider for a personal profile. */
async function addProfile(answer: object, status = 200) {
  // The answers carry a foreign session id, so the tests notice if the app takes it over instead
  // of keeping that of `luis`.
  const headers = { sessionId: 'of-another-profile' };
  const opened = await openLoginApp(
    { defaultRoute: '/setup-tavrin-profile', workerEngagementInfo: { enterpriseName: 'harborlane' } },
    {
      hostOptions: { sessionId: luis?.sessionId, needsProfileInfo: true },
      prepare: (api) =>
        api.override(
          rest.post('authentication/user/socialLogin', () => HttpResponse.json(answer, { status, headers })),
          rest.post('otp/device/verification', () => HttpResponse.json({}, { headers })),
        ),
    },
  );
  await userEvent.click(page.getByRole('button', { name: 'Apple' }));
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Apple' });
  return opened;
}

// The cases cover a new person, a known profile, and a known profile that needs a code, with and
// without a session in its answer.
test.each([
  { whom: 'somebody new', answer: { userInfo: { ...introduced, email: 'luis@mail.example' } } },
  { whom: 'a profile that there is', answer: google },
  { whom: 'a profile that asks for a code', answer: { ...google, isOtpSentForTrustedDevice: true } },
  {
    whom: 'a profile that asks for a code and has no session yet',
    answer: { ...google, user: { ...google.user, sessionId: undefined }, isOtpSentForTrustedDevice: true },
  },
])('whoever is signed in stays so when Apple knows $whom', async ({ answer }) => {
  const { api, outcomes } = await addProfile(answer);
  // Only the cases with this flag show the six boxes for the code. The whole code is typed into
  // the first.
  if ('isOtpSentForTrustedDevice' in answer) {
    await userEvent.type(page.getByRole('textbox', { name: '1/6' }), '123456');
  }
  await expect.element(page.getByText("You've created your Tavrin profile")).toBeVisible();
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
  // No `signed out` precedes the session, so `luis` was signed in from beginning to end.
  await expect.poll(() => outcomes).toEqual([luis?.sessionId]);
  // The pattern accepts the call that joins a known profile as well as the one that sets up a new
  // one.
  const joined = api.requests.find(({ path }) => /authWithTavrinProfile|setupTavrinProfile/.test(path));
  // The call must go out under the session of `luis`, not under `of-another-profile` from the
  // answers. Header names are noted in lower case.
  expect(joined?.headers.sessionid).toBe(luis?.sessionId);
});

test.each([
  {
    why: 'the address is taken',
    answer: { userInfo: { ...introduced, email: dana?.email } },
    shows: 'This email already has a Tavrin profile. Sign in or recover',
  },
  { why: 'the code is refused', answer: {}, status: 401, shows: "We couldn't sign you in with Apple." },
])('whoever is signed in is back at the form when $why', async ({ answer, status, shows }) => {
  // Where a case names no `status`, `undefined` lets the default of 200 apply, so the taken
  // address is recognised from the answer's content alone.
  const { outcomes } = await addProfile(answer, status);
  await expect.element(page.getByText(shows)).toBeVisible();
  await expect.element(page.getByTestId('confirm-password')).toBeVisible();
  // Leaving the form after the failure must still end with the session that was there before.
  dispatchIntegrationEvent('global:back');
  await expect.poll(() => outcomes).toEqual([luis?.sessionId]);
});

test('a profile that can’t be set up isn’t said to be created', async () => {
  const enterprise = { enterpriseName: 'harborlane', mobileSsoURL: 'https://harborlane.example/sso' };
  // The choice of a company is stored before the app opens, so that it starts with it. Values are
  // stored as JSON, which is why the plain name has quotes of its own.
  localStorage.setItem('enterpriseMetaData', JSON.stringify(enterprise));
  localStorage.setItem('selectedEnterprise', '"harborlane"');
  const { api } = await openLoginApp({ defaultRoute: '/login' });
  // Lets only the setup call fail with status 500, after the provider's code has been accepted.
  api.conditions = ['500@setupTavrinProfileForEmployeeSSO'];
  await userEvent.click(page.getByRole('button', { name: 'Apple' }));
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Apple' });
  await expect.element(page.getByText("We couldn't sign you in with Apple.")).toBeVisible();
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
  api.conditions = [];
  // The same answer is sent again without another press, since the listener doesn't ask whether an
  // attempt is in progress.
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Apple' });
  await expect.element(page.getByText("You've created your Tavrin profile")).toBeVisible();
});
