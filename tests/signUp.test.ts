/*
 * Takes one newcomer from the search for a company to the newsfeed, in a single page. The records
 * of the API play the other side: the test finds the new person there and activates the account
 * itself, where a real person would follow a link. The events of the login are compared as one
 * ordered list at the end.
 */
import { expect, test } from 'vitest';
import { describeNewcomer } from './describeNewcomer';
import { openPage } from './openPage';

test('a new worker finds the company, creates a profile, proves the address and is in', async () => {
  // Without an enterprise name in the call, the page has to ask for the company first.
  const { page, api, events, errors } = await openPage('login.html?call=renderLoginPage({})');
  await page.getByPlaceholder('Company name').fill('Harbor Lane');
  await page.getByRole('button', { name: 'Continue' }).click();
  // The search is narrowed to the dialog, because the page behind has a button of the same name.
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('heading', { name: 'Harbor Lane Bakeries' }).waitFor();
  await page.getByRole('button', { name: 'Create one' }).click();
  await page.getByRole('button', { name: 'Create Tavrin profile' }).click();

  await describeNewcomer(page);
  await page.getByRole('button', { name: 'Create Tavrin profile' }).click();

  // Whoever declines can still change their mind.
  await page.getByRole('button', { name: 'Decline' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('tos-text').evaluate((text) => text.scrollTo(0, text.scrollHeight));
  await page.getByRole('button', { name: 'Agree' }).click();
  await page.getByText('Almost there! Please verify your email').waitFor();
  // New people are appended, so the last is the newcomer. This is the live record: what is
  // assigned to it below is what the API goes by from then on.
  const newcomer = api.records.people.at(-1);
  expect(newcomer).toMatchObject({ email: 'ada@mail.example', account: 'emailUnconfirmed' });

  // The person confirms the address on another device. Without a job yet, they can ask for one now or later.
  Object.assign(newcomer ?? {}, { account: 'active' });
  await page.getByRole('button', { name: 'Skip for now' }).click();
  await page.waitForURL('**/index.html?*');
  const told = events.filter(({ name }) => name.startsWith('login:')).map(({ name }) => name);
  expect(told).toEqual([
    'login:loggedOut',
    'login:removeCompanyIdentifier',
    'login:saveCompanyIdentifier',
    ...['login:showCaptcha', 'login:captchaPassed'],
    'login:backupModuleState',
    'login:unmount',
  ]);
  expect(errors).toEqual([]);
});
