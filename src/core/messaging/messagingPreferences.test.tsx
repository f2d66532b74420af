/*
 * Renders the preferences provider around a small probe component and checks which status it gives
 * the chat and the newsfeed. A fake API answers by path and logs its calls, so a test can check
 * both the text on screen and the requests that led to it. Answers are looked up at the moment of
 * a call: tests change the same object between loads to play a clock or a signal that changes.
 * What sets off a new load is a host event, a return to the page, or the answer of another call.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { comeBackAfter } from '../../../dev/api/comeBackAfter';
import { holdBack } from '../../../dev/api/holdBack';
import { dispatchIntegrationEvent } from '../bridge/bridge';
import type { ApiClient } from '../rest/ApiClient';
import { AppContext, type AppContextValue } from '../session/AppContext';
import { CommunicationModule } from './consentLock';
import { useMessagingPreferences } from './MessagingPreferencesContext';
import { MessagingPreferencesProvider } from './MessagingPreferencesProvider';

const PREFERENCES = 'v1.1/messaging/preferences';
const CLOCK = 'worker/clockStatus';
const CONSENT = 'v1.1/messaging/consent';

const restricted = { restrictedCommModules: ['Chat'] };
/**
 * With this flag, a worker off the clock costs a third request, for the consent. With `restricted`
 * alone, the chain ends after preferences and clock.
 */
const optIn = { ...restricted, employeeOptInEnabled: true };

/**
 * Chat comes first and the newsfeed second: `Lock View` is a locked chat beside an open newsfeed.
 * An `output` has the role `status`, by which the tests find it.
 */
function Status() {
  const { getConsentLockStatus, askForConsentAgain, giveConsent, rejectConsent, hasFailed } =
    useMessagingPreferences();
  return (
    <>
      <output>
        {getConsentLockStatus(CommunicationModule.Chat)} {getConsentLockStatus(CommunicationModule.Newsfeed)}
        {hasFailed && ' failed'}
      </output>
      <button type="button" onClick={askForConsentAgain}>
        ask
      </button>
      <button type="button" onClick={giveConsent}>
        give
      </button>
      <button type="button" onClick={rejectConsent}>
        reject
      </button>
    </>
  );
}

/** Answers are records by path; a path without one fails. */
async function renderStatus(answers: Record<string, object | Error | undefined>) {
  const calls: string[] = [];
  const call = (method: string) => async (path: string) => {
    calls.push(`${method} ${path}`);
    const answer = answers[path] ?? new Error('refused');
    if (answer instanceof Error) throw answer;
    return { record: answer };
  };
  const api = { get: call('GET'), post: call('POST') } as unknown as ApiClient;
  // The prefix in the log tells a reload in the background from a first load.
  const quietApi = { get: call('quiet GET') } as unknown as ApiClient;
  // `whenAnswered` stays pending until a test calls `answerOther`, so the test decides when
  // another call counts as answered.
  const { held, release } = holdBack();
  const screen = await render(
    <AppContext value={{ api, quietApi, whenAnswered: () => held } as AppContextValue}>
      <MessagingPreferencesProvider>
        <Status />
      </MessagingPreferencesProvider>
    </AppContext>,
  );
  const press = (name: string) => screen.getByRole('button', { name }).click();
  return { calls, press, answerOther: release, status: screen.getByRole('status') };
}

test.each([
  { name: 'nothing restricted', answers: { [PREFERENCES]: {} }, shown: 'View View', requests: 1 },
  {
    name: 'on the clock',
    answers: { [PREFERENCES]: optIn, [CLOCK]: { isOnClock: true } },
    shown: 'View View',
    requests: 2,
  },
  {
    name: 'a worker without restrictions',
    answers: { [PREFERENCES]: restricted, [CLOCK]: { unrestricted: true } },
    shown: 'View View',
    requests: 2,
  },
  {
    name: 'off the clock',
    answers: { [PREFERENCES]: restricted, [CLOCK]: { isOnClock: false } },
    shown: 'Lock View',
    requests: 2,
  },
  {
    name: 'off the clock with a consent',
    answers: { [PREFERENCES]: optIn, [CLOCK]: {}, [CONSENT]: { valid: true } },
    shown: 'View View',
    requests: 3,
  },
  {
    name: 'a consent that can not be read',
    answers: { [PREFERENCES]: optIn, [CLOCK]: {} },
    shown: 'Lock View',
    requests: 3,
  },
  {
    name: 'an unknown clock',
    answers: { [PREFERENCES]: restricted },
    shown: 'Lock View failed',
    requests: 2,
  },
  { name: 'no preferences', answers: {}, shown: 'View View failed', requests: 1 },
])('$name: $shown', async ({ answers, shown, requests }) => {
  const { status, calls } = await renderStatus(answers);
  await expect.element(status).toHaveTextContent(shown);
  // The count shows where the chain stops: with nothing restricted after 1 request, on the clock
  // after 2, off the clock with the opt-in after 3.
  expect(calls).toHaveLength(requests);
});

test('a worker off the clock is asked again on request, and only a yes reaches the server', async () => {
  const { status, calls, press } = await renderStatus({
    [PREFERENCES]: optIn,
    [CLOCK]: {},
    [CONSENT]: { valid: false },
  });
  await expect.element(status).toHaveTextContent('Lock View');
  await press('ask');
  await expect.element(status).toHaveTextContent('AskConsent View');
  await press('reject');
  await expect.element(status).toHaveTextContent('Lock View');
  // Still the preferences, clock and consent of the first load: neither asking nor rejecting has
  // sent anything.
  expect(calls).toHaveLength(3);
  await press('ask');
  await press('give');
  await expect.element(status).toHaveTextContent('View View');
  expect(calls.slice(3)).toEqual([`POST ${CONSENT}`]);
});

test('a reload of the host makes good what failed', async () => {
  const answers: Record<string, object> = { [PREFERENCES]: restricted };
  const { status, calls } = await renderStatus(answers);
  await expect.element(status).toHaveTextContent('Lock View failed');
  answers[CLOCK] = { isOnClock: true };
  dispatchIntegrationEvent('global:reload');
  await expect.element(status).toHaveTextContent('View View');

  // A later failure takes nothing back.
  delete answers[PREFERENCES];
  dispatchIntegrationEvent('global:reload');
  // Two requests for the first load, two for the first reload, and one that fails before the clock
  // is asked: 2 + 2 + 1 = 5. Without this wait, the old `View View` could pass before the request
  // had gone out.
  await expect.poll(() => calls.length).toBe(5);
  await expect.element(status).toHaveTextContent('View View');
});

test('whoever has gone off the clock since they last looked finds the chat locked', async () => {
  const answers = { [PREFERENCES]: restricted, [CLOCK]: { isOnClock: true } };
  const { status } = await renderStatus(answers);
  await expect.element(status).toHaveTextContent('View View');
  answers[CLOCK] = { isOnClock: false };
  // After an hour away, the clock status from before is old enough to be asked for again.
  comeBackAfter(3_600_000);
  await expect.element(status).toHaveTextContent('Lock View');
});

test('a lost reload covers nothing, and is made again with the next answer', async () => {
  const answers: Record<string, object | Error> = { [PREFERENCES]: restricted, [CLOCK]: {} };
  const { status, calls, answerOther } = await renderStatus(answers);
  await expect.element(status).toHaveTextContent('Lock View');
  answers[CLOCK] = new Error('Internet connection error');
  dispatchIntegrationEvent('global:reload');
  // The first two entries belong to the first load. In this reload the preferences arrive, but the
  // clock fails.
  await expect.poll(() => calls.slice(2)).toEqual([`quiet GET ${PREFERENCES}`, `quiet GET ${CLOCK}`]);
  // Set before the release, because the repeated reload reads it. No further event is sent, so
  // `View View` has to come from that repeat.
  answers[CLOCK] = { isOnClock: true };
  answerOther();
  await expect.element(status).toHaveTextContent('View View');
});
