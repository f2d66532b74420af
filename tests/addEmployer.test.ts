/*
 * Adds an employer to a signed-in worker's profile, going through a duplicate, a wrong employee
 * number and a failing new login before the page closes.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker adds a second employer, and is back in the app even when the new login fails', async () => {
  const call = encodeURIComponent('renderAddEmployment(null)');
  const { page, api, events } = await openPage(`login.html?session=luis&call=${call}`);
  const company = page.getByPlaceholder('Company name');
  const goOn = page.getByRole('button', { name: 'Continue' });

  await company.fill('harborlane');
  await goOn.click();
  await page.getByText('This employer is already in your profile.').waitFor();
  await company.fill('Dockside');
  await goOn.click();
  const question = page.getByRole('dialog');
  await question.getByRole('button', { name: 'Continue' }).click();
  // The question has a "Continue" of its own that `goOn` would match too, so it must be gone
  // first.
  await question.waitFor({ state: 'detached' });

  await page.getByPlaceholder('Employee ID').fill('0');
  await goOn.click();
  await page.getByText("We couldn't match your profile to this employer's records.").waitFor();
  await page.getByPlaceholder('Employee ID').fill('1234');
  // Set this late so that the failure meets the new login and none of the steps before it.
  api.conditions = ['500@relogin'];
  await goOn.click();
  await page.getByText('Please open the activation link we emailed you.').waitFor();

  // The count of 2 shows that the employer was added although the login failed.
  await expect
    .poll(() => events.find(({ name }) => name === 'login:unmount')?.detail, { timeout: 40_000 })
    .toMatchObject({ toPage: 'profile', employmentsCount: 2, sessionId: '2'.repeat(32) });
});
