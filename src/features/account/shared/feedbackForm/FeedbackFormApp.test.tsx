/*
 * Works the form in a browser as a person would, and plays its two partners: the server that takes
 * tickets, and the app that uploads its log when asked. The checks look at what the page shows and
 * at the recorded `create_ticket` request. Two scenarios let the answer arrive after the person
 * has gone back, to show that a failed text returns and that a late success doesn't disturb the
 * next ticket.
 */
import { HttpResponse } from 'msw';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { holdBack } from '../../../../../dev/api/holdBack';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { rest } from '../../../../../dev/api/rest';
import type { StandInApi } from '../../../../../dev/api/standInApi';
import { dispatchIntegrationEvent, listenToEvents } from '../../../../core/bridge/bridge';
import type { LogUploadResult } from '../../events';
import { FeedbackFormApp } from './FeedbackFormApp';

// Runs after failed tests too, so one that stops between faking and restoring the timers doesn't
// hold up the next.
afterEach(() => void vi.useRealTimers());

/** A message goes by itself after five seconds: one that is taken away has gone before that. */
const SOON = { timeout: 3000 };

const description = page.getByLabelText('Description');
const send = page.getByRole('button', { name: 'Send' });

/** Plays the app, which uploads its log when the form asks for it. */
function answerWith(result?: LogUploadResult) {
  // Without a result the request for the log is noted but never answered. The spy is returned so
  // that a test can see when the form has asked.
  const askForLogs = vi.fn(() => {
    if (result) dispatchIntegrationEvent('feedbackForm:onLogsUploaded', result);
  });
  // Ends the listening with the running test, so the helper has to be called from within one. A
  // listener left over would answer in later tests as well.
  onTestFinished(listenToEvents({ 'feedbackForm:uploadLogs': askForLogs }));
  return askForLogs;
}

/**
 * Returns the first match, or undefined when no ticket was sent. A test that sends twice must
 * empty `api.requests` in between.
 */
const findTicket = (api: StandInApi) =>
  api.requests.find(({ path }) => path === 'zendesk/create_ticket')?.body as { ticket: unknown } | undefined;

test('a ticket takes its files and the log along; after a failure every word is still there', async () => {
  answerWith({ responseStatus: 'SUCCESS', record: { token: 'log' } });
  const { api } = await renderInApp(<FeedbackFormApp />);
  await page.getByRole('button', { name: 'Time Off' }).click();
  await description.fill('I see no balance');
  const files = ['a', 'b', 'c', 'd', 'e', 'f'].map(
    (name) => new File(['x'], `${name}.txt`, { type: 'text/plain' }),
  );
  // A file that can't be sent is refused, and keeps nobody from sending the others.
  await userEvent.upload(page.getByLabelText('Upload'), new File(['x'], 'setup.sh', { type: 'text/x-sh' }));
  await expect.element(page.getByText('Forbidden file type')).toBeVisible();
  await expect.element(send).toBeEnabled();
  await userEvent.upload(page.getByLabelText('Upload'), files);
  // Six files were chosen and five are kept, so `f.txt` is missing from the uploads expected
  // below.
  await expect.element(page.getByText('Uploaded files (5)')).toBeVisible();
  api.conditions = ['500@zendesk/create_ticket'];
  await send.click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await expect.element(description).toHaveValue('I see no balance');

  api.conditions = [];
  // Emptied so that an entry from the first try can't be mistaken for the second.
  api.requests.length = 0;
  await send.click();
  // The ticket may have arrived in spite of the error, so the form asks. "Cancel" keeps the text and sends nothing.
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect.element(description).toHaveValue('I see no balance');
  expect(findTicket(api)).toBeUndefined();
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  // The host's way back does the same as "Cancel".
  await send.click();
  await expect.element(page.getByRole('dialog')).toBeVisible();
  dispatchIntegrationEvent('global:back');
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  await expect.element(description).toHaveValue('I see no balance');
  await send.click();
  await page.getByRole('button', { name: 'Resend' }).click();
  await expect.element(page.getByText('Thank you!')).toBeVisible();
  await expect.element(page.getByText('luis@harborlane.example')).toBeVisible();
  await expect.element(page.getByText('Something went wrong'), SOON).not.toBeInTheDocument();
  // Extra fields are tolerated in the ticket, but `uploads` must match in length and order: the
  // five files first, then the token of the log.
  expect(findTicket(api)?.ticket).toMatchObject({
    subject: 'Employee Feedback from Customer Harbor Lane Bakeries',
    comment: {
      body: 'I see no balance',
      uploads: [...['a', 'b', 'c', 'd', 'e'].map((name) => `token-${name}.txt`), 'log'],
    },
    custom_fields: expect.arrayContaining([{ id: 360012945493, value: 'time_attendance__time_off' }]),
  });
});

test('a log that never comes holds no ticket up', async () => {
  const askForLogs = answerWith();
  const { api } = await renderInApp(<FeedbackFormApp />);
  await page.getByRole('button', { name: 'Others' }).click();
  await description.fill('The app is slow');
  // Faked only now, once the page is ready, and just these two functions.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  (send.element() as HTMLElement).click();
  // The form must have asked for the log before the clock jumps; a timeout set after the jump
  // would still have its whole wait ahead.
  await expect.poll(() => askForLogs.mock.calls.length).toBe(1);
  // Skips fifteen seconds at once, enough for the form to give up waiting for the log.
  vi.advanceTimersByTime(15_000);
  vi.useRealTimers();
  await expect.element(page.getByText('Thank you!')).toBeVisible();
  // An empty list matches only an empty list, so this also proves that no token went along.
  expect(findTicket(api)?.ticket).toMatchObject({ comment: { uploads: [] } });
});

test('whoever has no name in the profile is asked for it', async () => {
  await renderInApp(<FeedbackFormApp />, 'luis', {}, ({ records }) => {
    const luis = records.people.find(({ userName }) => userName === 'luis');
    // Blank names leave the form without a known name, so it draws the name field.
    if (luis) luis.profile = { firstName: '', lastName: '' };
  });
  await page.getByRole('button', { name: 'Others' }).click();
  await description.fill('Who am I?');
  // The description alone isn't enough: the empty name fails `IS_FILLED` and keeps the button
  // disabled.
  await expect.element(send).toBeDisabled();
  await page.getByLabelText('Name').fill('Luis');
  await expect.element(send).toBeEnabled();
  // The company is known, so its field is left out. `query` looks once, without waiting, and gives
  // null when nothing is found.
  expect(page.getByLabelText('Company').query()).toBeNull();
});

/** Sends a ticket and goes back. The desk answers when the returned function is called. */
async function leaveWithTicket(text: string, respond: () => Response) {
  answerWith({ responseStatus: 'SUCCESS', record: { token: 'log' } });
  const { held, release } = holdBack();
  // The answer waits for `held`, so the request stays open until the test calls `release`.
  await renderInApp(<FeedbackFormApp />, 'luis', {}, (api) =>
    api.override(rest.post('zendesk/create_ticket', () => held.then(respond))),
  );
  await page.getByRole('button', { name: 'Others' }).click();
  await description.fill(text);
  await send.click();
  // On the form page the router turns this into a step back to the categories.
  dispatchIntegrationEvent('global:back');
  // Waits until the form has really gone. Answering earlier could find it still mounted and test
  // the ordinary path.
  await expect.element(page.getByText('How can we help')).toBeVisible();
  return release;
}

test('a ticket that fails after a step back is there again', async () => {
  const fail = await leaveWithTicket('I see no balance', () => HttpResponse.json({}, { status: 500 }));
  fail();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  // A different area from the one the ticket was written under: the draft comes back whichever
  // tile is chosen.
  await page.getByRole('button', { name: 'Time Off' }).click();
  await expect.element(description).toHaveValue('I see no balance');
  await expect.element(send).toBeEnabled();
});

test('a ticket that arrives after a step back leaves the next one alone', async () => {
  const arrive = await leaveWithTicket('The first', () => HttpResponse.json({ ticket: {} }));
  await page.getByRole('button', { name: 'Time Off' }).click();
  await description.fill('The second');
  // The second form is mounted by now, but the first one's `element` is null. So a message
  // appears, and nobody is taken to the confirmation page.
  arrive();
  await expect.element(page.getByText('Success')).toBeVisible();
  await expect.element(description).toHaveValue('The second');
});
