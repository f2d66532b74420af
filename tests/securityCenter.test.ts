/*
 * Walks one person through a password change, the removal of a device and the deletion of the
 * account, with a wrong entry before the right one for both password and code. All of it happens
 * in one page, and later steps build on earlier ones. At the end it searches what the browser and
 * the events have kept for the secrets, and reads the headers of single calls from the log of
 * requests.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker changes the password, removes a device and deletes the account with a code', async () => {
  const { page, api, events, errors } = await openPage('profile-settings.html');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await press('Change password');
  await page.getByPlaceholder('Current password').fill('baguette');
  await page.getByPlaceholder('New password', { exact: true }).fill('Croissant1');
  await page.getByPlaceholder('Repeat new password').fill('Croissant1');
  await page.keyboard.press('Enter');
  await page.getByText('Your current password is incorrect').waitFor();
  await page.getByPlaceholder('Current password').fill('croissant');
  await press('Continue');
  await page.getByText('Just now').waitFor();
  expect(api.records.people[1]?.password).toBe('Croissant1');

  const tablet = page.getByText('iOS', { exact: true });
  await page.getByRole('button', { name: 'Details' }).nth(1).click();
  await press('Remove');
  await tablet.waitFor({ state: 'detached' });

  await press('Delete');
  await press('Delete Tavrin profile');
  // The whole code goes into the first of six fields and has to spread over them. 123455 is
  // refused; typing 6 into the last field makes it 123456.
  await page.getByLabel('1/6').fill('123455');
  await page.getByTestId('code-error').getByText("That code isn't correct").waitFor();
  expect(api.records.people[1]?.account).toBe('active');
  await page.getByLabel('6/6').press('6');
  await press('Exit');
  await expect.poll(() => events.map(({ name }) => name)).toContain('global:logout');
  expect(api.records.people[1]?.account).toBe('locked');

  const kept = await page.evaluate(() =>
    JSON.stringify([location.href, history.state, { ...localStorage }, { ...sessionStorage }]),
  );
  // Case is ignored, so that `croissant` also finds the new password, Croissant1. The last part
  // covers both codes.
  expect(kept + JSON.stringify(events)).not.toMatch(/baguette|croissant|12345[56]/i);
  expect(errors.filter((error) => !error.includes('status of 400'))).toEqual([]);
  // Finds the first call to a path. If there was none, the result is undefined and the comparison
  // fails, so these checks also prove that the calls were made.
  const findHeaders = (path: string) => api.requests.find((request) => request.path === path)?.headers;
  const personal = { enterpriseid: '', locationid: '' };
  expect(findHeaders('user/trustedDevices')).toMatchObject(personal);
  expect(findHeaders('otp/verification')).toMatchObject(personal);
  expect(findHeaders('user/triggerDeletionFlow')).toMatchObject({ locationid: 'loc-pier' });
});
