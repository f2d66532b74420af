/*
 * Drives the login app in a browser through sign-ins that stop for a one-time code. The tests open
 * the app, replace single answers of the mock API with api.override, and then type and click as a
 * person would. Results come from two records: api.requests holds what was sent, and outcomes
 * holds the sessions that the app ended up with, along with 'signed out'. An override has to be in
 * place before the step that causes its call.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { refuse, rest } from '../../../../dev/api/rest';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';

/**
 * The session that a sign-in as jonas gets from the mock API: 32 fours. That of luis is 32 twos.
 */
const jonas = '4'.repeat(32);

// An accepted code may bring a new session in the sessionId header, which then replaces the one
// from the sign-in. Without the header, the page falls back to user.sessionId, so the second case
// ends with 32 fours.
test.each([
  { header: 'trusted', session: 'trusted' },
  { header: undefined, session: jonas },
])('a sign-in on a new device goes on with the session $session', async ({ header, session }) => {
  const { api, outcomes } = await openLoginApp();
  const headers = header ? { sessionId: header } : undefined;
  api.override(rest.post('otp/device/verification', () => HttpResponse.json({}, { headers })));
  await signIn('jonas');
  await userEvent.type(page.getByLabelText('1/6'), '123456');
  await expect.poll(() => outcomes).toEqual(['signed out', session]);
  const { headers: sent } = api.requests.at(-1) ?? {};
  // In both cases the code itself travels in the session of the interrupted sign-in, even if the
  // answer then brings another one.
  expect(sent).toMatchObject({ sessionid: jonas });
});

test('whoever goes back from the code leaves no session to the calls of the next person', async () => {
  const told: unknown[] = [];
  // Listens before the app opens, so that the calls of its start are recorded too.
  onTestFinished(listenToEvents({ 'global:onApiCallEnd': ({ sessionId }) => told.push(sessionId) }));
  const { api } = await openLoginApp();
  const login = 'authentication/v2/user/login';
  // The session stands in the body as well as in the header, so the test covers both ways by which
  // it could get out before the code is entered.
  const answer = { user: { sessionId: jonas }, isOtpSentForTrustedDevice: true };
  api.override(rest.post(login, () => HttpResponse.json(answer, { headers: { sessionId: jonas } })));
  await signIn('jonas');
  await expect.element(page.getByLabelText('1/6')).toBeVisible();
  // With this session, the app could go on without the code.
  expect(told).not.toContain(jonas);
  dispatchIntegrationEvent('global:back');
  await signIn('luis');
  // Waits for the second sign-in call, since findLast would otherwise pick the first one.
  await expect.poll(() => api.requests.filter(({ path }) => path === login)).toHaveLength(2);
  expect(api.requests.findLast(({ path }) => path === login)?.headers.sessionid).toBeFalsy();
});

test('whoever waits for a code until the server has forgotten the sign-in starts over', async () => {
  const { api, outcomes } = await openLoginApp();
  await signIn('jonas');
  // On this page a lost session calls startOver, which leads back to the sign-in form with a
  // message.
  api.override(rest.post('otp/device/verification', () => refuse('SessionExpired', 401)));
  await userEvent.type(page.getByLabelText('1/6'), '123456');
  await expect.element(page.getByText('Your session has ended')).toBeVisible();
  await signIn('luis');
  // The whole list is compared, so a session of jonas in it would fail the test.
  await expect.poll(() => outcomes).toEqual(['signed out', '2'.repeat(32)]);
});

test('a session that ends at the code for a new address leads to the sign-in, which has a code of its own', async () => {
  // Here the host hands over a session at the start, so the code confirms a change of the profile
  // and not a sign-in.
  const { api, outcomes } = await openLoginApp(
    { defaultRoute: '/instant-pay-connect' },
    { hostOptions: { sessionId: jonas, needsProfileInfo: true } },
  );
  await userEvent.click(page.getByRole('button', { name: 'Edit: Email' }));
  await userEvent.fill(page.getByTestId('email'), 'jonas@new.example');
  await userEvent.click(page.getByRole('button', { name: 'Update' }));
  // Only the code for the profile is refused. The code of the later sign-in goes to
  // otp/device/verification, which this override leaves alone.
  api.override(rest.post('otp/verification', () => HttpResponse.json({}, { status: 401 })));
  await userEvent.type(page.getByLabelText('1/6'), '123456');
  await signIn('jonas');
  await userEvent.type(page.getByLabelText('1/6'), '123456');
  await expect.poll(() => outcomes).toEqual([jonas]);
});
