/*
 * Runs the login app in a browser against a mocked API, and plays the host by sending and catching
 * integration events. The cases cover typed names, scanned codes, companies with their own sign-in
 * page and links to companies that don't exist. They share two helpers, one that searches and one
 * that says yes in the dialog. Elements are found by their visible texts and roles, so a changed
 * text can break a test.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { rest } from '../../../../dev/api/rest';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';

const searchField = page.getByPlaceholder('Company name');
const question = page.getByRole('dialog').filter({ hasText: 'We found your company' });
const passwordField = page.getByPlaceholder('Password');

/**
 * Filling replaces whatever the field held, so a test can search again without clearing it. The
 * button is called Continue only once there is text.
 */
async function search(name: string) {
  await userEvent.fill(searchField, name);
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
}

const approve = () => userEvent.click(question.getByRole('button', { name: 'Continue' }));

test('a name that is misspelt or cut off by the signal can be tried again, and leads to the company’s form', async () => {
  const { api } = await openLoginApp({});
  await search('nowhere');
  await expect.element(page.getByText("We couldn't find this company.")).toBeVisible();
  api.conditions = ['offline'];
  await search(' Harbor LANE');
  await expect.element(page.getByText('Please check your internet connection')).toBeVisible();
  api.conditions = [];
  // Nothing is typed anew: the failed search has left the text in the field, and a second click is
  // enough to repeat it.
  await userEvent.click(page.getByRole('button', { name: 'Continue' }));
  await approve();
  await expect.element(page.getByRole('heading', { name: 'Harbor Lane Bakeries' })).toBeVisible();
  // Third from the end, as two more requests have followed the discovery by the time the form is
  // shown.
  expect(api.requests.at(-3)?.path).toBe('url-discover/customer/harborlane');
});

test('a printed code names a company, and nobody else’s addresses for it', async () => {
  const { api } = await openLoginApp({});
  const strangers = 'https://elsewhere.example';
  // Three addresses of a stranger surround a known name; only the name is read, so they are
  // dropped before the API is asked.
  const code = {
    enterpriseName: 'harborlane',
    appURL: strangers,
    ssoURL: strangers,
    mobileSsoURL: strangers,
  };
  await userEvent.click(page.getByRole('button', { name: 'Scan QR code' }));
  dispatchIntegrationEvent('login:QRCodeScanned', JSON.stringify(code));
  await expect.element(question).toHaveTextContent('Harbor Lane Bakeries');
  await approve();
  await expect.element(passwordField).toBeVisible();
  expect(api.requests.map(({ path }) => path)).toContain('business/queryBasicEnterpriseProfile/harborlane');
});

// Three ways to fail: text that isn't JSON, JSON without an object, and a proper code whose name
// the API doesn't know. The first two end before a company is asked for.
test.each(['Lunch menu', 'null', '{"enterpriseName":"nowhere"}'])(
  'the code %s finds nothing',
  async (code) => {
    await openLoginApp({});
    await expect.element(searchField).toBeVisible();
    dispatchIntegrationEvent('login:QRCodeScanned', code);
    await expect.element(page.getByText("We couldn't find this company.")).toBeVisible();
  },
);

test('two quick taps open one camera', async () => {
  await openLoginApp({});
  const asked: unknown[] = [];
  onTestFinished(listenToEvents({ 'login:scanQRCode': () => asked.push('to scan') }));
  await userEvent.dblClick(page.getByRole('button', { name: 'Scan QR code' }));
  await expect.poll(() => asked).toEqual(['to scan']);
});

test('a code that the camera reads twice asks once', async () => {
  await openLoginApp({});
  await expect.element(searchField).toBeVisible();
  // Both events are sent in one go, without waiting for a redraw. Were the second one let through,
  // another dialog could stand there after Back.
  for (const enterpriseName of ['harborlane', 'harborlane']) {
    dispatchIntegrationEvent('login:QRCodeScanned', JSON.stringify({ enterpriseName }));
  }
  await userEvent.click(question.getByRole('button', { name: 'Back' }));
  await expect.element(question).not.toBeInTheDocument();
});

test('a step back from the question leads to the search, which can go on', async () => {
  const { outcomes } = await openLoginApp({});
  await search('dockside');
  await expect.element(question).toBeVisible();
  dispatchIntegrationEvent('global:back');
  await expect.element(question).not.toBeInTheDocument();
  await search('harborlane');
  await expect.element(question).toHaveTextContent('Harbor Lane Bakeries');
  expect(outcomes).toEqual(['signed out']);
});

test('a company that signs its people in itself has them go there', async () => {
  const { api } = await openLoginApp({});
  await search('lighthouse');
  await expect
    .element(question)
    .toHaveTextContent('Lighthouse Hotels asks you to sign in with your company account');
  await approve();
  const asked: unknown[] = [];
  onTestFinished(listenToEvents({ 'login:ssoRedirect': (detail) => asked.push(detail) }));
  // Two clicks, yet one event is expected; outside the console it carries the mobile address.
  await userEvent.dblClick(page.getByRole('button', { name: 'Sign in with SSO' }));
  const { mobileSsoURL } = api.records.ssoEnterprise;
  await expect.poll(() => asked).toEqual([expect.objectContaining({ mobileSsoURL, isDirectSsoLogin: true })]);
});

// The name can come in through three different props. The last row has the API answer with an
// empty object instead of an error, which must count as unknown too, because it has no name.
test.each([
  { companyIdentifier: 'nowhere' },
  { urlEnterpriseName: 'nowhere' },
  { selectedEnterpriseName: 'nowhere' },
  { urlEnterpriseName: 'nowhere', answer: {} },
])('whoever is sent to a company that doesn’t exist can look for the right one: %o', async (row) => {
  const { answer, ...props } = row as { answer?: object };
  const path = 'business/queryBasicEnterpriseProfile/nowhere';
  await openLoginApp(props, {
    prepare: (api) => answer && api.override(rest.get(path, () => HttpResponse.json(answer))),
  });
  await expect.element(page.getByText("We couldn't find this company.")).toBeVisible();
  await expect.element(searchField).toHaveValue('nowhere');
  await search('harborlane');
  await approve();
  await expect.element(passwordField).toBeVisible();
});

test.each([
  ['goes back', () => dispatchIntegrationEvent('global:back')],
  ['is handed back by the host', () => dispatchIntegrationEvent('login:takeoverFailure')],
])('whoever %s from the terms signs in to the same company, in its own data centre', async (_, leave) => {
  const { api } = await openLoginApp(
    { companyIdentifier: 'harborlane' },
    {
      prepare: (api) => {
        // This appURL has no closing slash; one is added when it is applied, so the login path can
        // follow it directly.
        const found = { enterpriseName: 'harborlane', appURL: '/tavrin/2/tavrin' };
        api.override(rest.get('url-discover/customer/:name', () => HttpResponse.json({ records: [found] })));
      },
    },
  );
  await userEvent.click(page.getByRole('button', { name: 'Sign in' }));
  await signIn('theo');
  await expect.element(page.getByRole('button', { name: 'Agree' })).toBeVisible();
  leave();
  await expect.element(page.getByRole('heading', { name: 'Harbor Lane Bakeries' })).toBeVisible();
  await signIn('theo');
  await expect.element(page.getByRole('button', { name: 'Agree' })).toBeVisible();
  const logins = api.requests.filter(({ path }) => path.endsWith('user/login'));
  // Both logins, before and after leaving the terms, must go to the same data centre; a fall back
  // to the host's server would change the second path.
  expect(logins.map(({ path }) => path)).toEqual(Array(2).fill('2/tavrin/authentication/v2/user/login'));
  expect(logins[1]?.body).toMatchObject({ enterpriseName: 'harborlane' });
});
