/*
 * Runs the profile setup pages in Vitest's browser mode against a simulated API. Each test opens
 * the login app at a route, acts as the person through clicks and typing, and acts as the host by
 * dispatching integration events. The API is steered through its conditions and overrides, and the
 * checks look at the screen, the recorded requests and the outcomes. An outcome with the session
 * id means that the app was left with that session; an empty list means that it was not left yet.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { rest } from '../../../../dev/api/rest';
import { openLoginApp } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';

const luis = '2'.repeat(32);
const hostOptions = { sessionId: luis, needsProfileInfo: true };
/**
 * A locator searches the page only when it is used, so goOn can be created once, before any test
 * has opened the app.
 */
const field = (testId: string) => page.getByTestId(testId);
const goOn = field('continue');

test('a worker with single sign-on gets a personal profile, but not with somebody else’s address', async () => {
  // Single sign-on, a verified address and no mention of an existing profile or pay enrolment are
  // what isKnown asks for, so the form starts with these data.
  const workerEngagementInfo = {
    isSSO: true,
    emailVerificationStatus: 'EmailVerified',
    enterpriseName: 'harborlane',
    ...{ email: 'dana@harborlane.example', firstName: 'Luis', lastName: 'Ortega', phone: '+12125550100' },
  };
  const props = { defaultRoute: '/setup-tavrin-profile', workerEngagementInfo };
  const { api, outcomes } = await openLoginApp(props, { hostOptions });
  await expect.element(field('firstName')).toHaveValue('Luis');
  await userEvent.fill(field('password'), 'Croissant1');
  await userEvent.fill(field('confirm-password'), 'Croissant1');
  await userEvent.click(page.getByRole('combobox', { name: 'State' }));
  await userEvent.click(page.getByRole('option', { name: 'Texas' }));
  // The address from the enterprise is already taken by another profile, so this first try is
  // refused on purpose.
  await userEvent.click(goOn);
  await expect.element(page.getByText('This email already has a Tavrin profile.')).toBeVisible();
  // The address may belong to a profile of theirs: a look at the sign-in loses nothing that they have typed.
  await userEvent.click(page.getByRole('button', { name: 'Sign in', exact: true }));
  await expect.element(page.getByPlaceholder('Email or username')).toHaveValue('dana@harborlane.example');
  // Back on the setup page, the form is filled from the draft that it stored on leaving. The
  // repeated password proves that the whole draft came back, not just the enterprise's data.
  dispatchIntegrationEvent('global:back');
  await expect.element(field('confirm-password')).toHaveValue('Croissant1');
  await userEvent.fill(field('email'), 'luis@mail.example');
  // Simulates a lost connection for the setup request alone; the empty list further down lets the
  // same form go through.
  api.conditions = ['lost@user/v2/setup'];
  await userEvent.click(goOn);
  await expect.element(page.getByRole('alert')).toHaveTextContent('internet connection');
  api.conditions = [];
  await userEvent.click(goOn);
  await expect.element(page.getByText('Almost there! Please verify your email')).toBeVisible();
  // The message of the first try goes with the second one, long before its own time is up.
  await expect.element(page.getByText('internet connection'), { timeout: 2000 }).not.toBeInTheDocument();
  // Earlier tries went to the same path, so only the last matching request tells what was finally
  // sent. The fallback object makes a missing request fail at the expectation, with a readable
  // message.
  const { body } = api.requests.findLast(({ path }) => path.startsWith('user/v2/setup')) ?? {};
  expect(body).toMatchObject({
    enterpriseName: 'harborlane',
    tavrinProfileApi: { email: 'luis@mail.example', phoneNumber: '+12125550100', state: 'TX' },
    userProfileApi: { passwordPlainText: 'Croissant1' },
  });
  // The session was there before: whoever goes back keeps it.
  dispatchIntegrationEvent('global:back');
  // Leaving takes a moment after the event, hence the polling.
  await expect.poll(() => outcomes).toEqual([luis]);
});

test('whoever asks for a forgotten user name on the way goes on with it there', async () => {
  const props = { defaultRoute: '/merge-sso-and-tavrin-profiles' };
  const { outcomes } = await openLoginApp(props, { hostOptions });
  await userEvent.click(page.getByRole('button', { name: 'Forgot username or password?' }));
  await userEvent.click(page.getByRole('button', { name: 'Forgot your username?' }));
  await userEvent.fill(page.getByPlaceholder('Last name'), 'Ortega');
  await userEvent.fill(page.getByPlaceholder('Email'), 'luis@harborlane.example');
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
  await userEvent.click(page.getByRole('button', { name: 'Close' }));
  // Filling waits for the field, so this line also proves that the way through the recovery pages
  // ends at a sign-in form.
  await userEvent.fill(page.getByPlaceholder('Email or username'), 'luis');
  expect(outcomes).toEqual([]);
});

test('a profile is joined to nobody: whose session has ended signs in first', async () => {
  const props = { defaultRoute: '/merge-sso-and-tavrin-profiles', selectedEnterpriseName: 'harborlane' };
  const { api, outcomes } = await openLoginApp(props, { hostOptions });
  await userEvent.fill(page.getByPlaceholder('Email or username'), 'luis');
  await userEvent.fill(page.getByPlaceholder('Password'), 'croissant');
  // Set only now, so that opening the app still finds a valid session and the sign-in request is
  // the first to learn of its end.
  api.conditions = ['401'];
  await userEvent.click(page.getByRole('button', { name: 'Sign in' }));
  // The heading belongs to the sign-in page of the selected enterprise.
  await expect.element(page.getByRole('heading', { name: 'Harbor Lane Bakeries' })).toBeVisible();
  expect(outcomes).toEqual([]);
});

test('a corrected name changes nothing that the form doesn’t show', async () => {
  const { api, outcomes } = await openLoginApp(
    { defaultRoute: '/edit-profile' },
    {
      hostOptions,
      // Neither value may be changed by saving: the form has no country, and it shows a missing
      // phone number as an empty field.
      prepare: ({ records }) =>
        Object.assign(records.people[1] ?? {}, { profile: { country: 'CA', phoneNumber: null } }),
    },
  );
  await userEvent.fill(field('firstName'), 'Lou');
  await userEvent.click(goOn);
  await expect.poll(() => outcomes).toEqual([luis]);
  const { body } = api.requests.findLast(({ method }) => method === 'PUT') ?? {};
  // An expected null does not match an empty text, so this fails if the untouched phone field is
  // sent along.
  expect(body).toMatchObject({
    record: {
      firstName: 'Lou',
      lastName: 'Ortega',
      country: 'CA',
      email: 'luis@harborlane.example',
      phoneNumber: null,
    },
  });
});

test('whom Apple introduces without an address types one before there is a profile', async () => {
  // Without an address in the answer, email is the one field left to type, and it must not be
  // locked.
  const userInfo = { firstName: 'Ada', lastName: 'Newcomer' };
  await openLoginApp(undefined, {
    prepare: (api) =>
      api.override(rest.post('authentication/user/socialLogin', () => HttpResponse.json({ userInfo }))),
  });
  await userEvent.click(page.getByRole('button', { name: 'Apple' }));
  // The click alone signs nobody in. This event plays the host that comes back with a code, which
  // the app then trades for the user info above.
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'code', provider: 'Apple' });
  await expect.element(field('email')).not.toHaveAttribute('readonly');
});

test('whom Apple introduces without a last name types it, and can still change it later', async () => {
  const userInfo = { email: 'ada@mail.example', firstName: 'Ada' };
  await openLoginApp(undefined, {
    prepare: (api) =>
      api.override(rest.post('authentication/user/socialLogin', () => HttpResponse.json({ userInfo }))),
  });
  const signInWithApple = async () => {
    await userEvent.click(page.getByRole('button', { name: 'Apple' }));
    dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'code', provider: 'Apple' });
  };
  await signInWithApple();
  // Misspelled on purpose, to be corrected after a step back.
  await userEvent.fill(field('lastName'), 'Newcomr');
  await userEvent.click(page.getByRole('combobox', { name: 'State' }));
  await userEvent.click(page.getByRole('option', { name: 'Texas' }));
  await userEvent.click(goOn);
  await expect.element(page.getByTestId('tos-text')).toBeVisible();
  dispatchIntegrationEvent('global:back');
  // By now the user info contains a last name, so judging by missing values alone would lock the
  // field. The stored typedFields still list it, which keeps it open, while the first name from
  // Apple stays read-only.
  await userEvent.fill(field('lastName'), 'Newcomer');
  await expect.element(field('firstName')).toHaveAttribute('readonly');
  dispatchIntegrationEvent('global:back');
  await signInWithApple();
  // The second answer from Apple lacks the last name again, so this value can only come from what
  // the login state has kept.
  await expect.element(field('lastName')).toHaveValue('Newcomer');
});

// The two cases end the session on different pages: the setup form for single sign-on, and the
// form that follows an introduction by Apple.
test.each([
  { whom: 'a worker', isIntroduced: false },
  { whom: 'a worker whom Apple has introduced', isIntroduced: true },
])('$whom whose session ends before there is a profile signs in first', async ({ isIntroduced }) => {
  const props = { defaultRoute: '/setup-tavrin-profile', selectedEnterpriseName: 'harborlane' };
  const { api } = await openLoginApp(props, { hostOptions });
  if (isIntroduced) {
    const userInfo = { email: 'luis@mail.example', firstName: 'Luis' };
    api.override(rest.post('authentication/user/socialLogin', () => HttpResponse.json({ userInfo })));
    await userEvent.click(page.getByRole('button', { name: 'Apple' }));
    dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'code', provider: 'Apple' });
    // The page notes at its first render whether there was a session. Waiting for the locked field
    // makes sure that this has happened before the session ends.
    await expect.element(field('firstName')).toHaveAttribute('readonly');
  }
  await expect.element(page.getByRole('textbox').first()).toBeVisible();
  api.conditions = ['401'];
  // Makes the app turn to the API again, where the 401 tells it that the session is over.
  dispatchIntegrationEvent('global:reinit');
  await expect.element(page.getByText('Your session has ended. Please sign in again.')).toBeVisible();
  // This button belongs to the sign-in page, so the person has not been left on a form that would
  // create a second account.
  await expect.element(page.getByRole('button', { name: 'Create one' })).toBeVisible();
});
