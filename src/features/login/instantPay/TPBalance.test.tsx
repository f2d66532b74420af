/*
 * Checks where the button of the balance card leads for different workers, and that the card
 * recovers after failed requests. `answer` and `refuse` replace the endpoint for the worker's
 * data, and `noteEvents` collects the bridge events that the button sends, so a test compares a
 * list of destinations without any real navigation.
 */
import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { listenToEvents } from '../../../core/bridge/bridge';
import { TPBalance } from './TPBalance';

const answer = (worker: object) => rest.get('tavrinpay/getQellWorkerInfo', () => HttpResponse.json(worker));
const refuse = rest.get('tavrinpay/getQellWorkerInfo', () => HttpResponse.json({}, { status: 500 }));

const enrolled = { isWorkerEnrolled: true, subscriptionStatus: 'Active' };
/**
 * The leading `null` proves that the card steps over an empty entry on its way to the `WIDGET`
 * message.
 */
const qellMessaging = [null, { messageType: 'WIDGET', header: 'Your pay', buttonTitle: 'Go on' }];

/**
 * Call this before the click, since earlier events aren't collected. The listener goes away with
 * its test, so one case doesn't hear the events of another.
 */
function noteEvents() {
  const noted: unknown[] = [];
  const stop = listenToEvents({
    'rereruzIda:redirectTo': (place) => noted.push(place),
    'rereruzIda:goToRereruzIda': () => noted.push('instant pay'),
  });
  onTestFinished(stop);
  return noted;
}

test.each([
  { worker: {}, leadsTo: 'instant pay' },
  {
    worker: { ...enrolled, workerBalance: { totalAvailableBalance: 12 } },
    leadsTo: 'instant pay',
    amount: '$12',
  },
  { worker: { ...enrolled, workerBalance: { totalAvailableBalance: -3 } }, leadsTo: 'ShiftOffer' },
  { worker: { isWorkerEnrolled: true, subscriptionStatus: 'ActivationInProgress' }, leadsTo: 'instant pay' },
  { worker: { isWorkerEnrolled: true, subscriptionStatus: 'Suspended' }, leadsTo: 'HelpCenter' },
])('the button of $worker leads to $leadsTo', async ({ worker, leadsTo, amount }) => {
  const noted = noteEvents();
  await renderInApp(<TPBalance />, 'luis', {}, (api) => api.override(answer({ ...worker, qellMessaging })));
  await page.getByRole('button', { name: 'Go on' }).click();
  expect(noted).toEqual([leadsTo]);
  const shown = page.getByRole('button', { name: 'Current balance' });
  // Cases without an `amount` end here, such as the balance of -3: the card must not show it at
  // all.
  if (!amount) return expect(shown.query()).toBeNull();
  await expect.element(shown).toHaveTextContent(amount);
  await shown.click();
  await expect.element(shown).toHaveTextContent('****');
});

test('a balance that is not known says so, and is there again when somebody looks again', async () => {
  const { api } = await renderInApp(<TPBalance />, 'luis', {}, (standIn) => standIn.override(refuse));
  await expect.element(page.getByText("Can't load your balance")).toBeVisible();
  api.override(answer({ qellMessaging }));
  // The good answer has to be in place before this event, because the event is what makes the card
  // ask again.
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(page.getByText('Your pay')).toBeVisible();
  const asked = api.requests.filter(({ path }) => path === 'tavrinpay/getQellWorkerInfo');
  // At most five by itself, and one because somebody looks again.
  expect(asked.length).toBeLessThan(7);
});
