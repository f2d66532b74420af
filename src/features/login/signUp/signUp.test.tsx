/*
 * Plays the sign-up in a browser against a test API, from the form through the terms to the
 * finished account. Each test opens its own app, most of them directly at the form, and fills it
 * in by the shared helper. Failures come from `api.conditions` or from overridden handlers, and
 * answers that are held back show what happens when somebody moves on before the server has
 * replied.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { holdBack } from '../../../../dev/api/holdBack';
import { refuse, rest } from '../../../../dev/api/rest';
import { allAnswered } from '../../../../dev/api/testApi';
import { openLoginApp, signIn } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';

/**
 * The name of the enterprise is needed along with the route: without an enterprise the form page
 * redirects to the employer search.
 */
const company = { urlEnterpriseName: 'harborlane', defaultRoute: '/create-profile' };
/**
 * Locators look for their element when used, so they can be defined before any page is open.
 */
const agreeButton = page.getByRole('button', { name: 'Agree' });
const createButton = page.getByRole('button', { name: 'Create Tavrin profile' });
const field = (testId: string) => page.getByTestId(testId);

/**
 * The default address has a space at either end, so the tests that use it also need the form to
 * cope with them. No country is chosen: Texas can be picked because the form starts with the
 * United States.
 */
async function fillIn(email = ' ada@mail.example ') {
  await userEvent.fill(field('email'), email);
  await userEvent.fill(field('password'), 'Croissant1');
  await userEvent.fill(field('confirm-password'), 'Croissant1');
  await userEvent.fill(field('firstName'), 'Ada');
  await userEvent.fill(field('lastName'), 'Newcomer');
  await userEvent.click(page.getByRole('combobox', { name: 'State' }));
  await userEvent.click(page.getByRole('option', { name: 'Texas' }));
}

/**
 * Answers with a single short document, whose id has to come back in the request that creates the
 * profile.
 */
const shortTerms = rest.get('legaldocument/initial', () =>
  HttpResponse.json({ records: [{ objectId: 'terms-2027', content: '<p>Be kind.</p>' }] }),
);

test('whoever comes back to the form, by Back or after a refusal, finds what they have typed', async () => {
  const { api } = await openLoginApp(company, { prepare: (api) => api.override(shortTerms) });
  await fillIn('luis@harborlane.example');
  await userEvent.click(createButton);
  // Waits until the terms are there, so that Back happens on a page that has finished loading.
  await expect.element(agreeButton).toBeEnabled();
  dispatchIntegrationEvent('global:back');
  await expect.element(field('password')).toHaveValue('Croissant1');
  await userEvent.click(createButton);
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('This email already has a Tavrin profile.')).toBeVisible();
  await expect.element(field('confirm-password')).toHaveValue('Croissant1');
  await expect.element(field('firstName')).toHaveValue('Ada');
  await userEvent.fill(field('email'), 'ada@mail.example');
  await userEvent.click(createButton);
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('Almost there!')).toBeVisible();
  // The last request is the one to look at, as the refused attempt came before it. With none at
  // all, the empty object lets the comparison below fail instead of the destructuring.
  const { body } = api.requests.findLast(({ path }) => path === 'user/v3/setupTavrinProfile') ?? {};
  expect(body).toMatchObject({
    enterpriseName: 'harborlane',
    legalDocId: 'terms-2027',
    tavrinProfileApi: { email: 'ada@mail.example', firstName: 'Ada', country: 'US', state: 'TX' },
    userProfileApi: { userName: 'ada@mail.example', passwordPlainText: 'Croissant1' },
  });
  // The storages and the history state outlive the form, so the password may be in none of them,
  // although the form did bring it back after the refusal.
  expect(JSON.stringify([localStorage, sessionStorage, history.state])).not.toContain('Croissant1');
});

test('nobody can agree before the terms are known, and a failure on the way costs one more press', async () => {
  const { api } = await openLoginApp(company, { prepare: (api) => api.override(shortTerms) });
  await fillIn();
  // Requests still under way would otherwise meet the condition that is set next.
  await allAnswered(api);
  api.conditions = ['offline@legaldocument'];
  await userEvent.click(createButton);
  await expect.element(page.getByText('Please check your internet connection and try again.')).toBeVisible();
  // `elements()` looks once and doesn't wait, so it has to follow the message that shows the
  // failed load. The button must be absent, not merely disabled.
  expect(agreeButton.elements()).toEqual([]);
  // Replaces the former condition: Refresh now gets the terms, and the failure moves on to the
  // next step.
  api.conditions = ['offline@setupTavrinProfile'];
  await userEvent.click(page.getByRole('button', { name: 'Refresh' }));
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('Please check your internet connection and try again.')).toBeVisible();
  await allAnswered(api);
  // Another kind of failure at the same step has to give another message.
  api.conditions = ['500@setupTavrinProfile'];
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await allAnswered(api);
  api.conditions = [];
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('Almost there!')).toBeVisible();
  // A captcha serves once.
  expect(api.requests.filter(({ path }) => path === 'recaptcha/validate')).toHaveLength(1);
});

test('whoever signs up once more because the answer got lost is sent to the sign-in', async () => {
  const { api } = await openLoginApp(company, { prepare: (api) => api.override(shortTerms) });
  await fillIn('ada@lost.example');
  await userEvent.click(createButton);
  // The profile is created but the answer never arrives. The first press therefore reports the
  // connection, and the second meets a profile that exists already.
  api.conditions = ['lost@setupTavrinProfile'];
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('Please check your internet connection and try again.')).toBeVisible();
  await allAnswered(api);
  api.conditions = [];
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('Your Tavrin profile may already have been created.')).toBeVisible();
  await expect.element(page.getByPlaceholder('Email or username')).toHaveValue('ada@lost.example');
  // Succeeds with the password typed into the form, which shows that the first press did create
  // the account.
  await signIn('ada@lost.example', 'Croissant1');
  await expect.element(page.getByText('Almost there!')).toBeVisible();
});

test('whoever has gone back to the form stays there when the refusal comes', async () => {
  const { api } = await openLoginApp(
    { ...company, defaultRoute: '/tavrin-profile-advert' },
    { prepare: (api) => api.override(shortTerms) },
  );
  const { held, release } = holdBack();
  // Returning the open promise keeps the request pending until `release` is called.
  api.override(rest.post('user/v3/setupTavrinProfile', () => held));
  await userEvent.click(createButton);
  await fillIn('luis@harborlane.example');
  await userEvent.click(createButton);
  await userEvent.click(agreeButton);
  // Going back any sooner could leave before the request is sent, and then no late answer would be
  // tested.
  await expect.poll(() => api.requests.at(-1)?.path).toBe('user/v3/setupTavrinProfile');
  dispatchIntegrationEvent('global:back');
  await expect.element(field('email')).toBeVisible();
  release();
  // Typing goes on right after the release: a refusal that led away from the form or reset it
  // would break the steps that follow.
  await userEvent.fill(field('email'), 'ada@new.example');
  await userEvent.click(createButton);
  await expect.element(agreeButton).toBeVisible();
});

test('whoever has gone back is called forward to the profile that is there after all', async () => {
  const { api } = await openLoginApp(company, { prepare: (api) => api.override(shortTerms) });
  const { held, release } = holdBack();
  // Held back like the refusal in the test before, but this address is free, so the late answer is
  // a success and may move the person on.
  api.override(rest.post('user/v3/setupTavrinProfile', () => held));
  await fillIn();
  await userEvent.click(createButton);
  await userEvent.click(agreeButton);
  await expect.poll(() => api.requests.at(-1)?.path).toBe('user/v3/setupTavrinProfile');
  dispatchIntegrationEvent('global:back');
  await expect.element(field('email')).toBeVisible();
  release();
  await expect.element(page.getByText('Almost there!')).toBeVisible();
});

test('an address that is put right while the captcha takes long is the one that counts', async () => {
  const { held, release } = holdBack();
  // Holding back the site key keeps the first press waiting while the form can still be edited.
  // The override goes in through `prepare`, so it is in place before the app asks. The cast is for
  // the type checker alone.
  const siteKey = rest.get('recaptcha/siteKey', () => held as Promise<undefined>);
  const { api } = await openLoginApp(company, { prepare: (api) => api.override(shortTerms, siteKey) });
  await fillIn('ada@mial.example');
  await userEvent.click(createButton);
  await userEvent.fill(field('email'), 'ada@mail.example');
  release();
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('Almost there!')).toBeVisible();
  // The press came with "mial", the correction to "mail" before the release; the profile must have
  // the latter.
  expect(api.records.people.at(-1)?.email).toBe('ada@mail.example');
});

test('a captcha that expires while somebody reads the terms costs another one there', async () => {
  const { api } = await openLoginApp(company, { prepare: (api) => api.override(shortTerms) });
  await fillIn();
  await userEvent.click(createButton);
  // The first `pop` gives the refusal and the second undefined, on which msw goes on to the next
  // matching handler. So the first check fails, the second gets the usual answer, and one press of
  // Agree has to be enough.
  const refusals = [refuse('InvalidCaptcha')];
  api.override(rest.post('recaptcha/validate', () => refusals.pop()));
  await userEvent.click(agreeButton);
  await expect.element(page.getByText('Almost there!')).toBeVisible();
});

test.each([
  { fill: { firstName: '  ' }, says: 'This field is required.' },
  { fill: { firstName: 'Ada🥐' }, says: 'Please leave out emojis.' },
  { fill: { email: 'ada@mail' }, says: 'Please check this email or use a different one.' },
  { fill: { 'confirm-password': 'Croissant1', password: 'Croissant2' }, says: "Passwords don't match." },
])('after typing $fill the form says "$says"', async ({ fill, says }) => {
  await openLoginApp(company);
  // Fields are filled in the order they are written. In the last case the confirmation comes
  // first, so the mismatch has to be found when the password changes. Nothing is submitted: typing
  // alone brings the message.
  for (const [testId, text] of Object.entries(fill)) await userEvent.fill(field(testId), text);
  await expect.element(page.getByText(says).first()).toBeVisible();
});

test('the rule for passwords stands there from the start, and a password that breaks it is marked', async () => {
  await openLoginApp(company);
  await expect.element(page.getByText('Use at least 8 characters')).toBeVisible();
  // Before anything is typed the rule is a hint, not an error.
  await expect.element(field('password')).not.toBeInvalid();
  // Ten characters with a digit, but no upper-case letter.
  await userEvent.fill(field('password'), 'croissant1');
  await expect.element(field('password')).toBeInvalid();
});

test('large letters don’t make the form wider than the phone', async () => {
  document.documentElement.style.fontSize = '200%';
  // Runs after a failed test as well, so the doubled letters don't carry over to the next one.
  onTestFinished(() => document.documentElement.removeAttribute('style'));
  await openLoginApp(company);
  // Waits for the form, since an empty page would pass the measurement below.
  await expect.element(createButton).toBeVisible();
  expect(document.documentElement.scrollWidth).toBe(innerWidth);
});

test('a country without states asks for none', async () => {
  await openLoginApp(company);
  // This picks Texas first, so choosing Singapore also has to clear a state that was already set.
  await fillIn();
  await userEvent.click(page.getByRole('combobox', { name: 'Country' }));
  await userEvent.click(page.getByRole('option', { name: 'Singapore' }));
  await userEvent.click(createButton);
  await expect.element(agreeButton).toBeVisible();
});

test('where states can’t be loaded, the form says and shows what is missing', async () => {
  const { api } = await openLoginApp(company);
  await fillIn();
  // Set after the form is filled in, because picking Texas needs the list of states. The list for
  // Canada then fails to load, and an unknown list still requires a state.
  api.conditions = ['500@queryStates'];
  await userEvent.click(page.getByRole('combobox', { name: 'Country' }));
  await userEvent.click(page.getByRole('option', { name: 'Canada' }));
  await userEvent.click(createButton);
  await expect.element(page.getByText('This field is required.')).toBeVisible();
  // The form focuses the field that stopped the submit, which works because the select hands its
  // input to the form through `inputRef`. Its label has changed with the country.
  await expect.element(page.getByRole('combobox', { name: 'Province' })).toHaveFocus();
});
