/*
 * Signs people in by password and watches three things: the events that the page sends on the way,
 * what the browser keeps of the password, and how the form survives a failed load of the help.
 * `openPage` hands over the events and errors as lists that go on growing, so each test can
 * compare them at its end. The first test ends on the newsfeed, the second on the notice of an
 * expired password.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker passes the captcha, accepts new terms and arrives at the newsfeed', async () => {
  const { page, events, errors } = await openPage('login.html');
  await page.getByRole('heading', { name: 'Harbor Lane Bakeries' }).waitFor();
  await page.getByPlaceholder('Email or username').fill('theo');
  await page.getByPlaceholder('Password').fill('bagel');
  await page.keyboard.press('Enter');
  await page.getByText('Your username or password is incorrect.').waitFor();

  await page.getByPlaceholder('Password').fill('croissant');
  await page.keyboard.press('Enter');
  const agree = page.getByRole('button', { name: 'Agree' });
  await agree.waitFor();
  // Agreeing is possible after the terms have been scrolled to their end, which the next line
  // does. The click then waits until the button is enabled.
  expect(await agree.isEnabled()).toBe(false);
  await page.getByTestId('tos-text').evaluate((text) => text.scrollTo(0, text.scrollHeight));
  await agree.click();

  await page.waitForURL('**/index.html?*');
  await page.getByText('The new deck oven is ready').waitFor();
  const told = events.filter(({ name }) => name.startsWith('login:')).map(({ name }) => name);
  // The order counts. There is one pair of captcha events for the wrong password and one for the
  // right one, and `login:unmount` closes the list.
  expect(told).toEqual([
    'login:loggedOut',
    ...['login:showCaptcha', 'login:captchaPassed', 'login:showCaptcha', 'login:captchaPassed'],
    'login:unmount',
  ]);
  // The refused first attempt accounts for this one entry. Any further error on the way would fail
  // the test.
  expect(errors).toEqual([
    'Failed to load resource: the server responded with a status of 400 (Bad Request)',
  ]);
});

test('in the console, whose pages have addresses, a password stays out of everything that is kept', async () => {
  // With a `baseUrl`, the views get addresses below it: the expired password is later found at
  // /login.html/password-expired.
  const call = 'renderLoginPage({"urlEnterpriseName":"harborlane","baseUrl":"/login.html"})';
  const { page, events } = await openPage(
    `login.html?theme=console&email=eve&call=${encodeURIComponent(call)}`,
  );
  const signIn = async (password: string) => {
    await page.getByPlaceholder('Password').fill(password);
    // Fails when it is ticked already: every attempt needs a new captcha.
    await page.getByRole('checkbox', { name: 'I am not a robot', checked: false }).check();
    await page.getByRole('button', { name: 'Sign in' }).click();
  };
  await signIn('bagel');
  await page.getByText('Your username or password is incorrect.').waitFor();
  await signIn('croissant');
  await page.getByText('Your password has expired').waitFor();
  // The empty search shows that the email and the call from the first address are gone from it.
  expect(new URL(page.url())).toMatchObject({ pathname: '/login.html/password-expired', search: '' });
  // Storage objects are written out with their keys and values, so the pattern searches both.
  const kept = await page.evaluate(() =>
    JSON.stringify([history.state, location.href, localStorage, sessionStorage, document.cookie]),
  );
  expect(kept + JSON.stringify(events)).not.toMatch(/croissant|77777777/);
});

test('a lost signal strands nobody who looks for help', async () => {
  const { page } = await openPage('login.html');
  await page.getByPlaceholder('Email or username').fill('theo');
  // The signal goes after the form is there and filled, so the help is the first thing to fail.
  // Going back must then find the form with the name still in it.
  await page.context().setOffline(true);
  await page.getByText('Need help?').click();
  await page.getByText('Please check your internet connection').waitFor();
  await page.evaluate('goBack()');
  await page.getByPlaceholder('Password').waitFor();
  expect(await page.getByPlaceholder('Email or username').inputValue()).toBe('theo');
});
