import { HttpResponse } from 'msw';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import type { Condition } from '../../../../dev/api/conditions';
import { holdBack } from '../../../../dev/api/holdBack';
import { refuse, rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { describeLogin, type Person, people } from '../../../../dev/records/people';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { keepSessionCookie } from '../../../core/session/sessionCookie';
import { readCookie } from '../../../core/storage/cookies';

const [dana, luis] = people.map(({ sessionId }) => sessionId);
const employer = page.getByRole('heading', { name: 'Harbor Lane Bakeries' });

// Early answers count for a short while only, and a busy machine takes longer than that to load code for the first
// time.
beforeAll(async () => {
  await Promise.all([import('./LoginApp'), import('../password/LoginForm')]);
});

test('a sign-in asks for everything once, and hands the session to the host', async () => {
  const { api, outcomes } = await openLoginApp({ urlEnterpriseName: 'harborlane' });
  await expect.element(employer).toBeVisible();
  await signIn(' luis ');
  await expect.poll(() => outcomes).toEqual(['signed out', luis]);
  // Nothing is left of Luis's session for whoever opens the sign-in next.
  expect(sessionStorage.getItem('tavrinUiAuthToken')).toBeNull();
  expect(api.requests.map(({ method, path }) => `${method} ${path}`)).toEqual([
    'GET business/queryBasicEnterpriseProfile/harborlane',
    'GET recaptcha/siteKey',
    'POST recaptcha/validate',
    'POST authentication/v2/user/login',
    'GET legaldocument/',
  ]);
  expect(api.requests[3]?.body).toMatchObject({ enterpriseName: 'harborlane', userName: 'luis' });
});

test.each([
  { host: undefined, stored: undefined, company: undefined, outcomes: ['signed out'] },
  { host: undefined, stored: undefined, company: 'harborlane', outcomes: [] },
  { host: undefined, stored: dana, company: undefined, outcomes: [dana] },
  { host: luis, stored: dana, company: undefined, outcomes: [luis] },
  { host: luis, stored: undefined, company: 'harborlane', outcomes: [luis] },
])(
  'with the session $host of the host, $stored in storage and the company $company, the host hears $outcomes',
  async ({ host, stored, company, outcomes: expected }) => {
    if (stored) sessionStorage.setItem('tavrinUiAuthToken', JSON.stringify(stored));
    const { outcomes } = await openLoginApp(
      { companyIdentifier: company },
      { hostOptions: { sessionId: host } },
    );
    if (!host && !stored && !company) {
      await expect.element(page.getByPlaceholder('Company name')).toBeVisible();
    }
    if (company && !host) await expect.element(employer).toBeVisible();
    await expect.poll(() => outcomes).toEqual(expected);
  },
);

test.each<{ says: string; userName?: string; password?: string; captcha?: string; trouble?: Condition }>([
  { password: 'bagel', says: 'Your username or password is incorrect.' },
  { userName: 'sam', says: 'Your account is locked.' },
  { captcha: 'expired', says: "We couldn't complete the security check." },
  { trouble: '500@siteKey', says: "We couldn't complete the security check." },
  { trouble: 'offline@user/login', says: 'Please check your internet connection and try again.' },
  { trouble: '500@user/login', says: 'Something went wrong. Please try again.' },
  { trouble: 'notJson@user/login', says: 'Please check your internet connection and try again.' },
])('a sign-in that fails says "$says", and can be tried again', async (row) => {
  const { userName = 'luis', password, captcha, trouble, says } = row;
  const { api } = await openLoginApp(undefined, { captchaToken: captcha });
  if (trouble) api.conditions = [trouble];
  await signIn(userName, password);
  await expect.element(page.getByRole('alert').filter({ hasText: says })).toBeVisible();
  await expect.element(page.getByPlaceholder('Email or username')).toHaveValue(userName);
  await expect.element(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
});

test.each([
  { appUrl: '/tavrin/2/tavrin', sent: 2, says: 'Signing in...', hears: ['signed out', luis] },
  {
    appUrl: 'http://elsewhere.example/tavrin',
    sent: 1,
    says: 'Something went wrong. Please try again.',
    hears: ['signed out'],
  },
])('sent on to $appUrl, a password goes out $sent times', async ({ appUrl, sent, says, hears }) => {
  const { api, outcomes } = await openLoginApp();
  const loginFailureContext = { reason: 'RequiresDCRedirect', appUrl };
  const logins = () => api.requests.filter(({ path }) => path.endsWith('user/login'));
  api.override(
    rest.post('authentication/v2/user/login', () =>
      logins().length === 1 ? refuse('WrongDataCentre', 400, { loginFailureContext }) : undefined,
    ),
  );
  await signIn('luis');
  await expect.element(page.getByText(says)).toBeVisible();
  await expect.poll(() => outcomes).toEqual(hears);
  expect(logins()).toHaveLength(sent);
});

test('a captcha that takes long signs in whoever is in the form by then', async () => {
  const { held, release } = holdBack();
  const siteKey = rest.get('recaptcha/siteKey', () => held as Promise<undefined>);
  const { outcomes } = await openLoginApp(undefined, { prepare: (api) => api.override(siteKey) });
  await signIn('luis');
  await userEvent.fill(page.getByPlaceholder('Email or username'), 'dana');
  release();
  await expect.poll(() => outcomes).toEqual(['signed out', dana]);
});

test('an empty answer to a sign-in is a failure', async () => {
  const { api } = await openLoginApp();
  api.override(rest.post('authentication/v2/user/login', () => new HttpResponse()));
  await signIn('luis');
  await expect.element(page.getByText('Something went wrong. Please try again.')).toBeVisible();
});

test.each([
  { stored: 'gone', props: { selectedEnterpriseName: 'harborlane', defaultRoute: '/login' }, first: 'gone' },
  { stored: 'dockside', props: { urlEnterpriseName: 'harborlane' }, first: 'harborlane' },
])('the stored company $stored makes way for the one that the host names', async (row) => {
  localStorage.setItem('selectedEnterprise', JSON.stringify(row.stored));
  localStorage.setItem('enterpriseMetaData', '{ "appURL": "/tavrin/2/tavrin" }');
  const path = 'business/queryBasicEnterpriseProfile';
  const isElsewhere = (request: Request) => request.url.includes('/tavrin/2/tavrin/');
  const { api } = await openLoginApp(row.props, {
    prepare: (api) =>
      api.override(
        rest.get(`${path}/:name`, ({ request }) =>
          isElsewhere(request) ? refuse('EnterpriseNotFound', 404) : undefined,
        ),
      ),
  });
  await expect.element(employer).toBeVisible();
  const asked = api.requests.map((request) => request.path).filter((asked) => asked.includes(path));
  expect(asked).toEqual([`2/tavrin/${path}/${row.first}`, `${path}/harborlane`]);
  expect(localStorage.getItem('selectedEnterprise')).toBeNull();
});

test.each([{}, { records: null }, { records: [null] }])('%o names no terms to accept', async (answer) => {
  const { api, outcomes } = await openLoginApp();
  api.override(rest.get('legaldocument/', () => HttpResponse.json(answer)));
  await signIn('luis');
  await expect.poll(() => outcomes).toEqual(['signed out', luis]);
});

test('a session is not handed over while its terms are unknown', async () => {
  const { api, outcomes } = await openLoginApp();
  api.override(rest.get('legaldocument/', () => refuse('StandInTrouble', 500)));
  await signIn('luis');
  await expect.element(page.getByRole('button', { name: 'Refresh' })).toBeVisible();
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  expect(outcomes).toEqual(['signed out', 'signed out']);
});

const signInWithGoogle = async () => {
  await userEvent.click(page.getByRole('button', { name: 'Google' }));
  dispatchIntegrationEvent('login:onIdpSignInSuccess', { code: 'secret', provider: 'Google' });
};

test.each([
  { way: 'a password', enter: () => signIn('luis') },
  { way: 'Google', enter: signInWithGoogle },
])(
  'whoever signs in with $way, and has no session a moment later, is back at the form',
  async ({ enter }) => {
    const { api } = await openLoginApp();
    api.conditions = ['401@legaldocument'];
    await enter();
    await expect.element(page.getByText('Your session has ended. Please sign in again.')).toBeVisible();
    await expect.element(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  },
);

test('the host gets the session that the server has renewed on the way in', async () => {
  const { api, outcomes } = await openLoginApp();
  const answer = { headers: { sessionId: 'renewed' } };
  api.override(rest.get('legaldocument/', () => HttpResponse.json({ records: [] }, answer)));
  await signIn('luis');
  await expect.poll(() => outcomes).toEqual(['signed out', 'renewed']);
});

test('terms that need no scrolling can be accepted at once', async () => {
  const { api, outcomes } = await openLoginApp();
  const terms = { objectId: 'terms-2027', content: '<p>Be kind.</p>' };
  api.override(rest.get('legaldocument/', () => HttpResponse.json({ records: [terms] })));
  await signIn('luis');
  await userEvent.click(page.getByRole('button', { name: 'Agree' }));
  await expect.poll(() => outcomes).toEqual(['signed out', luis]);
  expect(api.requests.at(-1)?.path).toBe('legaldocument/terms-2027/acknowledge');
});

test('when the host can’t go on with the session, the person signs in again', async () => {
  const { outcomes } = await openLoginApp();
  await signIn('luis');
  await expect.poll(() => outcomes).toContain(luis);
  dispatchIntegrationEvent('login:takeoverFailure');
  await expect.element(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await expect.element(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  expect(sessionStorage).toHaveLength(0);
});

test.each([
  { way: 'at a tap', isTapped: true },
  { way: 'by itself', isTapped: false },
])(
  'a start without a connection comes $way, and still knows whom the link has named',
  async ({ isTapped }) => {
    const address = location.href;
    onTestFinished(() => history.replaceState(null, '', address));
    const url = new URL(address);
    url.searchParams.set('email', 'luis@harborlane.example');
    history.replaceState(null, '', url);
    const { api } = await openLoginApp(undefined, { prepare: (api) => api.conditions.push('offline') });
    await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
    api.conditions = [];
    if (isTapped) await userEvent.click(page.getByRole('button', { name: 'Refresh' }));
    await expect.element(page.getByPlaceholder('Email or username')).toHaveValue('luis@harborlane.example');
    await expect.element(employer).toBeVisible();
  },
);

const REMEMBERED = { enterpriseName: 'mill', appURL: '/tavrin/2/tavrin' };

test.each([
  { company: { urlEnterpriseName: 'harborlane' }, isKnown: true },
  { company: { companyIdentifier: 'harborlane' }, isKnown: true },
  { company: {}, isKnown: false },
])('the server of the last person’s company, which is down, keeps nobody out: $company', async (row) => {
  localStorage.setItem('apiPath', '"/tavrin/2/tavrin/"');
  localStorage.setItem('enterpriseMetaData', JSON.stringify(REMEMBERED));
  localStorage.setItem('selectedEnterprise', '"mill"');
  const prepare = (api: StandInApi) => {
    api.conditions = ['offline@2/tavrin'];
  };
  await openLoginApp(row.company, { prepare });
  if (row.isKnown) await expect.element(employer).toBeVisible();
  else await expect.element(page.getByPlaceholder('Company name')).toHaveValue('mill');
});

test('whoever is signed in goes on where nobody knows the company that the host has named', async () => {
  const workerEngagementInfo = { enterpriseName: 'mill' };
  await openLoginApp(
    { defaultRoute: '/setup-tavrin-profile', workerEngagementInfo },
    { hostOptions: { sessionId: luis, needsProfileInfo: true } },
  );
  await expect.element(page.getByTestId('confirm-password')).toBeVisible();
});

test('a lost signal forgets no company, nor where its people sign in', async () => {
  localStorage.setItem('enterpriseMetaData', JSON.stringify({ ...REMEMBERED, enterpriseName: 'harborlane' }));
  localStorage.setItem('selectedEnterprise', '"harborlane"');
  const { api } = await openLoginApp(
    { defaultRoute: '/login' },
    { prepare: (api) => api.conditions.push('offline') },
  );
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  api.conditions = [];
  await userEvent.click(page.getByRole('button', { name: 'Refresh' }));
  await expect.element(employer).toBeVisible();
  expect(api.requests.at(-1)?.path).toMatch(/^2\/tavrin/);
});

test('a sign-up that somebody has given up leaves nothing for the next person', async () => {
  localStorage.setItem('createAccountData', '{ "firstName": "Ada" }');
  await openLoginApp({ urlEnterpriseName: 'harborlane', defaultRoute: '/create-profile' });
  await expect.element(page.getByTestId('firstName')).toHaveValue('');
});

test('an app that opens the sign-in again gets the company that it names', async () => {
  const { open } = await openLoginApp();
  await userEvent.fill(page.getByPlaceholder('Email or username'), 'luis');
  await open({ urlEnterpriseName: 'harborlane' });
  await expect.element(page.getByPlaceholder('Email or username')).toHaveValue('luis');
  await open({ urlEnterpriseName: 'dockside' });
  await expect.element(page.getByRole('heading', { name: 'Dockside Diner' })).toBeVisible();
});

test('two quick taps hand the person back once', async () => {
  const { outcomes } = await openLoginApp({ defaultRoute: '/onboarding-done' });
  await userEvent.dblClick(page.getByRole('button', { name: 'Go to dashboard' }));
  expect(outcomes).toEqual(['nobody']);
});

test('the analytics service learns who has signed in, and where', async () => {
  window.pendo = { initialize: vi.fn(), identify: vi.fn() };
  onTestFinished(() => {
    delete window.pendo;
  });
  const { outcomes } = await openLoginApp();
  await signIn('luis');
  await expect.poll(() => outcomes).toContain(luis);
  expect(window.pendo.identify).toHaveBeenLastCalledWith({
    visitor: expect.objectContaining({ id: 'worker-2', screen: '/login', role: 'Baker' }),
    account: expect.objectContaining({ name: 'harborlane' }),
  });
});

test.each([
  { userName: undefined, shown: 'Password', outcomes: ['signed out', 'nobody'] },
  { userName: 'eve', shown: 'Your password has expired', outcomes: ['signed out'] },
  { userName: 'theo', shown: 'Please read the Terms of Service.', outcomes: ['signed out', 'signed out'] },
])('the back button at "$shown" leads to the login page', async ({ userName, shown, outcomes: expected }) => {
  const { outcomes } = await openLoginApp();
  if (userName) await signIn(userName);
  await expect
    .element(page.getByText(shown, { exact: true }).or(page.getByPlaceholder(shown)).first())
    .toBeVisible();
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  await expect.element(page.getByPlaceholder('Email or username')).toHaveValue(userName ?? '');
  // Until somebody has pressed something, the focus is the host's.
  if (userName) await expect.element(employer).toHaveFocus();
  expect(outcomes).toEqual(expected);
});

test('a company without a full name, and a captcha that only has a key, keep nobody out', async () => {
  const { outcomes } = await openLoginApp(undefined, {
    prepare: (api) =>
      api.override(
        rest.get('business/queryBasicEnterpriseProfile/:name', () => HttpResponse.json({ record: {} })),
        rest.get('recaptcha/siteKey', () => HttpResponse.json({ record: { siteKey: 'key' } })),
      ),
  });
  await expect.element(page.getByRole('heading', { name: 'harborlane' })).toBeVisible();
  await signIn('luis');
  await expect.poll(() => outcomes).toContain(luis);
});

test('a captcha that is traded for nothing isn’t called a wrong password', async () => {
  const { api } = await openLoginApp();
  api.override(rest.post('recaptcha/validate', () => HttpResponse.json({ record: {} })));
  await signIn('luis');
  await expect.element(page.getByText("We couldn't complete the security check.")).toBeVisible();
});

test('a visitor whom the server has forgotten gets in with the next try', async () => {
  const { api, outcomes } = await openLoginApp();
  const path = 'recaptcha/validate';
  const answers = [
    () => HttpResponse.json({}, { headers: { sessionId: 'visitor' } }),
    () => refuse('SessionExpired', 401),
  ];
  api.override(rest.post(path, () => answers.shift()?.()));
  const listVisitors = () =>
    api.requests.filter((request) => request.path === path).map(({ headers }) => headers.sessionid);
  await signIn('luis');
  for (const visitors of [[undefined], [undefined, 'visitor']]) {
    await expect.poll(listVisitors).toEqual(visitors);
    await userEvent.click(page.getByRole('button', { name: 'Sign in' }));
  }
  await expect.poll(() => outcomes).toContain(luis);
  expect(listVisitors()).toEqual([undefined, 'visitor', undefined]);
});

test('an app that opens the sign-in with an ended session gets a new one', async () => {
  const hostOptions = { sessionId: 'ended', locationId: 'loc-pier', requiresBusiness: true };
  const { outcomes } = await openLoginApp(undefined, { hostOptions });
  await signIn('luis');
  await expect.poll(() => outcomes).toContain(luis);
});

test('whoever signs in takes the place of the last person, also in the cookie of the server’s pages', async () => {
  keepSessionCookie('of somebody else');
  const { outcomes } = await openLoginApp({ companyIdentifier: 'harborlane' });
  await userEvent.click(page.getByRole('button', { name: 'Sign in' }));
  await signIn('luis');
  await expect.poll(() => outcomes).toEqual([luis]);
  expect(readCookie('tvnctx')).toBe(luis);
});

test('whoever works for two companies is handed over to the one whose session it is', async () => {
  const leave = vi.fn();
  onTestFinished(listenToEvents({ 'login:unmount': leave }));
  const { api } = await openLoginApp();
  const noa = describeLogin(people[4] as Person);
  const atTheMill = { ...noa, user: { ...noa.user, sessionId: 'noa-at-the-mill' } };
  api.override(rest.post('authentication/v2/user/login', () => HttpResponse.json(atTheMill)));
  await signIn('noa');
  const handover = { sessionId: 'noa-at-the-mill', enterpriseId: 'ent-mill' };
  await expect.poll(() => leave.mock.calls[0]?.[0]).toMatchObject(handover);
  expect(readCookie('tvnctx')).toBe('noa-at-the-mill');
});

test('a worker whose session ends while they add an employer signs in with their own company again', async () => {
  const { api } = await openLoginApp(
    { defaultRoute: '/add-employment', selectedEnterpriseName: 'harborlane' },
    { hostOptions: { sessionId: luis, needsProfileInfo: true } },
  );
  await userEvent.fill(page.getByPlaceholder('Company name'), 'dockside');
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
  await userEvent.click(page.getByRole('dialog').getByRole('button', { name: 'Continue' }));
  await userEvent.fill(page.getByPlaceholder('Employee ID'), '4711');
  expect(readCookie('tvnctx')).toBe(luis);
  api.conditions = ['401'];
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
  await expect.element(employer).toBeVisible();
  expect(readCookie('tvnctx')).toBeUndefined();
  await expect.element(page.getByText('Your session has ended. Please sign in again.')).toBeVisible();
  await expect.element(page.getByPlaceholder('Password')).toBeVisible();
});

test('the second of two quick taps doesn’t go on from the page that the first one has opened', async () => {
  await openLoginApp();
  await userEvent.dblClick(page.getByRole('button', { name: 'Create one' }));
  await expect.element(page.getByTestId('tavrin-profile-advert')).toBeVisible();
  await userEvent.click(page.getByRole('button', { name: 'Create Tavrin profile' }));
  await expect.element(page.getByTestId('firstName')).toBeVisible();
});
