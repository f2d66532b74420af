/*
 * Walks through four account pages in a browser: consent to notifications, help at the sign-in,
 * the choice of an employer and the terms of service. Each test opens its page with `openPage`,
 * acts as a user would, and then looks at the recorded requests or at the events the page has
 * raised. Requests and events arrive some time after a click, so they are polled before anything
 * depends on them.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker agrees to be notified, and chooses the e-mails', async () => {
  const { page, api, errors } = await openPage('notifications_center.html?session=theo');
  await page.getByRole('button', { name: 'Accept' }).click();
  // Reading calls are left out, so that the counts below stand for changes sent to the server.
  const sent = () => api.requests.filter(({ method }) => method !== 'GET');
  // "Accept" sends two requests. Both must be there before the box is clicked, or the order in the
  // list below would not be certain.
  await expect.poll(() => sent().length).toBe(2);
  const box = page.getByLabel('Open shifts: Email');
  await box.click();
  await expect.poll(() => box.isChecked()).toBe(true);
  await expect.poll(() => sent().length).toBe(3);
  // The list must have exactly these three entries in this order, though each may hold more fields
  // than are named here.
  expect(sent()).toMatchObject([
    { method: 'PUT', path: 'notificationConsent', body: { consentAccepted: true, workerId: 'worker-8' } },
    { method: 'POST', path: 'legaldocument/notifications-2026/acknowledge' },
    { method: 'POST', path: 'communicationcenter', body: { jobType: 'ShiftOffer', isEmailSubscribed: true } },
  ]);
  expect(errors).toEqual([]);
});

test('somebody who cannot sign in writes to support, and comes back to what they have typed', async () => {
  const { page, api, events, errors } = await openPage('login.html');
  await page.getByPlaceholder('Email or username').fill('luis');
  await page.getByRole('button', { name: 'Need help?' }).click();
  await page.getByRole('button', { name: 'I still need help' }).click();
  await page.getByRole('button', { name: 'Contact support' }).click();
  await page.getByLabel('Name').fill('Luis Ortega');
  await page.getByLabel('Company').fill('Harbor Lane');
  await page.getByLabel('Description').fill('My password is refused');
  // No e-mail address: the support could answer nobody.
  await page.getByLabel('Email').fill('luis at home');
  await page.getByText('Please check this email').waitFor();
  // Matches the button only while it is disabled, so this waits until the wrong address blocks
  // sending.
  await page.getByRole('button', { name: 'Send', disabled: true }).waitFor();
  await page.getByLabel('Email').fill('luis@mail.example');
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText("We'll get back to you at luis@mail.example").waitFor();
  expect(api.requests.at(-1)).toMatchObject({
    path: 'zendesk/create_ticket',
    body: { ticket: { comment: { body: 'My password is refused', uploads: ['logs-token'] } } },
  });

  await page.getByRole('button', { name: 'Close' }).click();
  // Closing the help leads back to the sign-in, which must still hold the name typed at the start.
  await expect.poll(() => page.getByPlaceholder('Email or username').inputValue()).toBe('luis');
  // The first press leads from the form to the questions, the second one to the sign-in.
  await page.getByRole('button', { name: 'Need help?' }).click();
  await page.getByRole('button', { name: 'I still need help' }).click();
  await page.getByRole('button', { name: 'Contact support' }).click();
  await page.getByLabel('Name').waitFor();
  // Calls the page's own global function. The wait after it matters: a second call before the
  // questions are back could act on the form instead.
  await page.evaluate('goBack()');
  await page.getByRole('button', { name: 'I still need help' }).waitFor();
  await page.evaluate('goBack()');
  await page.getByPlaceholder('Password').waitFor();
  // Both steps back were dealt with inside the page, so the login never announced that it was
  // closing.
  expect(events.filter(({ name }) => name === 'login:unmount')).toEqual([]);
  expect(errors).toEqual([]);
});

test('a person with several employers switches to another one', async () => {
  const { page, events } = await openPage(
    'my-work-profiles.html?call=renderMyWorkProfiles({"loggedInEnterpriseId":"ent-harborlane"})',
  );
  // Makes sure which employer is the current one before another is chosen.
  await page.locator('[aria-current=true]', { hasText: 'Harbor Lane Bakeries' }).waitFor();
  await page.getByRole('button', { name: 'Old Mill Coffee' }).click();
  await page.getByRole('dialog', { name: 'Old Mill Coffee' }).waitFor();
  // Until the event has come, `find` gives `undefined` and the poll tries again.
  await expect
    .poll(() => events.find(({ name }) => name === 'my-work-profiles:open-employment')?.detail)
    .toMatchObject({ enterpriseId: 'ent-mill' });
});

test('the terms come with the next try, and count as read at their end', async () => {
  // The failure is part of the address so that it already applies to the first request for the
  // terms.
  const { page, api, events } = await openPage('terms-of-service-standalone.html?api=500@legaldocument');
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  // Lifted before the press, or the second try would fail like the first.
  api.conditions = [];
  await page.getByRole('button', { name: 'Refresh' }).click();
  await page.getByTestId('tos-text').evaluate((text) => text.scrollTo(0, text.scrollHeight));
  await page.getByRole('button', { name: 'Agree' }).click();
  await expect.poll(() => events.map(({ name }) => name)).toContain('termsOfServiceStandalone:unmount');
  // By the time the page closes, the last thing sent must be the acknowledgement.
  expect(api.requests.at(-1)?.path).toBe('legaldocument/terms-2026/acknowledge');
});
