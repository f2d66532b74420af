/*
 * Checks in a browser what the consent page tells the host app and what it sends to the server.
 * Most tests go through pressAllow, which renders the page, presses the first button and hands
 * back two records: the host events heard and the bodies of the PUT requests. The last test opens
 * the login app as a console instead and looks at the closing request.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { openLoginApp } from '../../../../dev/features/login/openLoginApp';
import { dispatchIntegrationEvent, listenToEvents } from '../../../core/bridge/bridge';
import { NotificationConsentPage } from './NotificationConsentPage';

/**
 * The prepare callback goes to renderInApp, so a test can replace server replies before the page
 * loads anything.
 */
async function pressAllow(userName: string, prepare?: (api: StandInApi) => void) {
  const told: string[] = [];
  const stop = listenToEvents({
    'notificationsCenter:openNotificationsSettings': () => told.push('settings'),
    'notificationsCenter:unmount': () => told.push('done'),
  });
  // Listeners are removed when the test ends, so events of a later test don't land in this list.
  onTestFinished(stop);
  const { api } = await renderInApp(<NotificationConsentPage />, userName, {}, prepare);
  await page.getByRole('button', { name: 'Allow Notifications' }).click();
  // A function rather than a list, because requests keep coming in after pressAllow has returned.
  const sent = () => api.requests.filter(({ method }) => method === 'PUT').map(({ body }) => body);
  return { told, sent };
}

test('a worker whose phone holds notifications back finds its settings first', async () => {
  const { told, sent } = await pressAllow('luis');
  await page.getByRole('button', { name: 'Open settings' }).click();
  await expect.poll(() => told).toEqual(['settings']);
  // Opening the settings is no answer yet, so nothing may have been sent.
  expect(sent()).toEqual([]);
  // Stands for the phone reporting that notifications are now on. The same button then leads to
  // the answer instead of the settings.
  dispatchIntegrationEvent('notificationsCenter:notificationsEnabled');
  await page.getByRole('button', { name: 'Allow Notifications' }).click();
  await expect.poll(() => told).toEqual(['settings', 'done']);
  // No polling is needed here: useConsentStep awaits the consent call before it tells the host, so
  // the request is already recorded.
  expect(sent()).toMatchObject([{ consentAccepted: true }]);
});

test('a worker who declines is done, too', async () => {
  const { told, sent } = await pressAllow('theo');
  await page.getByRole('button', { name: 'Decline' }).click();
  await expect.poll(() => told).toEqual(['done']);
  expect(sent()).toMatchObject([{ consentAccepted: false }]);
});

test('a step back from the question is no answer', async () => {
  const { told, sent } = await pressAllow('theo');
  const question = page.getByRole('dialog');
  await expect.element(question).toBeVisible();
  dispatchIntegrationEvent('global:back');
  // Waiting until the dialog has gone gives a wrong answer the chance to show up before the lists
  // are checked.
  await expect.element(question).not.toBeInTheDocument();
  expect([...told, ...sent()]).toEqual([]);
  await page.getByRole('button', { name: 'Allow Notifications' }).click();
  await expect.element(question).toBeVisible();
});

// One row is a server error, the other a connection that breaks, and each has its own message.
test.each([
  { told: 'Something went wrong', answer: () => HttpResponse.json({}, { status: 500 }) },
  { told: 'Please check your internet connection', answer: () => HttpResponse.error() },
])('nobody agrees to a text that could not be loaded: $told', async ({ answer, told: message }) => {
  const { told, sent } = await pressAllow('theo', (api) => api.override(rest.get('legaldocument/', answer)));
  await expect.element(page.getByText(message)).toBeVisible();
  // The button is still there, so the worker can try again.
  await expect.element(page.getByRole('button', { name: 'Allow Notifications' })).toBeVisible();
  expect([...told, ...sent()]).toEqual([]);
});

test('onboarding ends also in a session that the server has renewed on the way', async () => {
  const { api } = await openLoginApp(
    { defaultRoute: '/notification-center' },
    {
      hostOptions: { sessionId: '8'.repeat(32), themeName: 'console' },
      // The reply carries a new session id in its header, unlike the one the app was opened with.
      prepare: (standIn) =>
        standIn.override(
          rest.get('communicationcenter/worker-8', () =>
            HttpResponse.json({ records: [] }, { headers: { sessionId: 'renewed' } }),
          ),
        ),
    },
  );
  await page.getByRole('button', { name: 'Maybe Later' }).click();
  // Dynamic onboarding is the last call useFinishOnboarding makes, so finding it at the end shows
  // that the sequence got through.
  await expect.poll(() => api.requests.at(-1)?.path).toBe('worker/dynamicOnboard');
});
