/*
 * Walks through a password reset and the login after it, with a wrong entry before the right one
 * at three steps: the last name, the reset code and the login code. Each message is waited for
 * before the next entry. At the end, it searches the events that the page sent for the password
 * and the codes.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('somebody with a forgotten password and a new phone gets back in, and no secret stays behind', async () => {
  const { page, events } = await openPage('login.html');
  const goOn = () => page.getByRole('button', { name: 'Continue' }).click();

  await page.getByText('Forgot username or password?').click();
  await page.getByPlaceholder('Last name').fill('Nobody');
  await page.getByPlaceholder('Email').fill('luis@harborlane.example');
  await goOn();
  await page.getByText("We couldn't find your account").waitFor();
  // The email isn't filled in again, so the form has to keep it after the failed search.
  await page.getByPlaceholder('Last name').fill('Ortega');
  await goOn();

  await page.getByPlaceholder('Password reset code').fill('999999');
  await goOn();
  await page.getByText('Check the code and your last name').waitFor();
  await page.getByPlaceholder('Password reset code').fill('123456');
  await goOn();

  await page.getByPlaceholder('New password', { exact: true }).fill('Croissant1');
  await page.getByPlaceholder('Repeat new password').fill('Croissant1');
  await goOn();
  await page.getByText('Your password has been changed').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByPlaceholder('Email or username').fill('luis');
  await page.getByPlaceholder('Password').fill('Croissant1');
  await page.keyboard.press('Enter');
  await page.getByLabel('1/6').fill('123455');
  await page.getByTestId('code-error').getByText("That code isn't correct").waitFor();
  // Replaces the last digit, 5, with 6. No button follows, so the corrected code has to be sent by
  // itself.
  await page.getByLabel('6/6').press('6');

  await page.waitForURL('**/index.html?*');
  await page.getByText('The new deck oven is ready').waitFor();
  expect(events.findLast(({ name }) => name === 'login:unmount')?.detail).toMatchObject({
    sessionId: '2'.repeat(32),
  });
  // The last digit may be 5 or 6, so that the refused login code counts as a leak as well.
  expect(JSON.stringify(events)).not.toMatch(/Croissant1|12345[56]/);
});
