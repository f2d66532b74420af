/*
 * Checks that an answer which arrives after somebody has left the page that asked for it changes
 * nothing for the next person. Each case holds one request back, leaves for the login page, lets
 * the answer through and signs somebody else in.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { holdBack } from '../../../../dev/api/holdBack';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { people } from '../../../../dev/records/people';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';

const press = (name: string) => userEvent.click(page.getByRole('button', { name }));

const goBack = async () => dispatchIntegrationEvent('global:back');

// `call` and `path` name the request to hold back, `ask` does what sends it, and `goOn` has to end
// on the login page.
test.each([
  {
    slow: 'search',
    call: rest.get,
    path: 'url-discover/customer/harborlane',
    props: {},
    async ask() {
      await userEvent.fill(page.getByPlaceholder('Company name'), 'harborlane');
      await press('Continue');
    },
    goOn: () => press('Sign in to your Tavrin profile'),
  },
  {
    slow: 'sign-in',
    call: rest.post,
    path: 'authentication/v2/user/login',
    ask: () => signIn('dana'),
    // Waits for the next page before going back, or the event could still reach the login page,
    // which is the case below.
    async goOn() {
      await press('Forgot username or password?');
      await expect.element(page.getByPlaceholder('Last name')).toBeVisible();
      await goBack();
    },
  },
  {
    slow: 'sign-in that Back on the first page has ended',
    call: rest.post,
    path: 'authentication/v2/user/login',
    // The page is left for itself: the way back replaces the address with the same one, and the
    // new location key starts a new visit.
    ask: () => signIn('dana'),
    goOn: goBack,
  },
  {
    slow: 'search for a forgotten login',
    call: rest.post,
    path: 'user/v2/password/forgot',
    async ask() {
      await press('Forgot username or password?');
      await userEvent.fill(page.getByPlaceholder('Last name'), 'Ortega');
      await userEvent.fill(page.getByPlaceholder('Email'), 'luis@harborlane.example');
      await press('Continue');
    },
    goOn: goBack,
  },
  {
    slow: 'code for a new device',
    call: rest.post,
    path: 'otp/device/verification',
    async ask() {
      await signIn('jonas');
      // No button follows: typing the last digit has to send the request.
      await userEvent.type(page.getByLabelText('1/6'), '123456');
    },
    goOn: goBack,
  },
  {
    slow: 'change of an expired password',
    call: rest.post,
    path: 'user/changePassword',
    async ask() {
      await signIn('eve');
      await userEvent.fill(page.getByPlaceholder('New password', { exact: true }), 'Croissant1');
      await userEvent.fill(page.getByPlaceholder('Repeat new password'), 'Croissant1');
      await press('Continue');
    },
    goOn: goBack,
  },
  {
    slow: 'agreement to new terms',
    call: rest.post,
    path: 'legaldocument/short/acknowledge',
    async ask(api: StandInApi) {
      // The `objectId` is the part of `path` before "acknowledge".
      const terms = { objectId: 'short', content: '<p>Be kind.</p>' };
      api.override(rest.get('legaldocument/initial', () => HttpResponse.json({ records: [terms] })));
      await signIn('theo');
      await press('Agree');
    },
    goOn: goBack,
  },
])('nobody is called back from the login page by a slow $slow', async ({ call, path, props, ask, goOn }) => {
  const { api, outcomes } = await openLoginApp(props);
  const { held, release } = holdBack();
  api.override(call(path, () => held));
  await ask(api);
  // The request must be on its way before the page is left, or no answer would come late.
  await expect.poll(() => api.requests.map((request) => request.path)).toContain(path);
  await goOn();
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
  release();
  await signIn('luis');
  await expect.poll(() => outcomes.at(-1)).toBe(people[1]?.sessionId);
  // Searches all outcomes, as the last one would not show a session handed over in between.
  expect(outcomes).not.toContain(people[0]?.sessionId);
});
