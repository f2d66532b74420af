/*
 * Tests how the chat client gets messages to a chat service that the test plays itself, when the
 * service refuses, stays silent or can't be reached, or the page goes away in between.
 * openConversation starts every test with one received message in an open conversation. The flags
 * on the service then decide what happens to whatever is sent next, and its list of messages is
 * the measure: each must arrive once and in order. The page's clock is under the test's control,
 * so waiting times are skipped.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { holdBack } from '../dev/api/holdBack';
import { openPage } from './openPage';
import { playChatService } from './playChatService';

const call = encodeURIComponent('chatRender({"appId":"bakery","userId":"member-2","accessToken":"token"})');

type ChatServicePlay = Awaited<ReturnType<typeof playChatService>>;

/** The app closes the web view and opens another one: what belongs to the first is gone. */
const openAnew = (page: Page) =>
  page.evaluate(() => {
    // Only the session storage goes. What is to be sent after the reload must have been kept
    // somewhere else.
    sessionStorage.clear();
    location.reload();
  });

async function openConversation() {
  // A first page is needed only to have something to set up: the service and the clock must be in
  // place before the chat page loads.
  const { page, errors } = await openPage('login.html');
  const service = await playChatService(page);
  // This is messages[0] in every test. What the worker sends starts at index 1, hence the slice(1)
  // and the expected length of 2.
  service.receive('Is the oven on?');
  await page.clock.install();
  await page.goto(new URL(`index.html?session=luis&call=${call}`, page.url()).href);
  await page.getByRole('tab', { name: 'Chat' }).tap();
  await page.getByText('Is the oven on?').tap();

  const log = page.getByRole('log');
  const write = async (text: string) => {
    await page.getByPlaceholder('Write a message').fill(text);
    await page.getByRole('button', { name: 'Send' }).tap();
  };
  await log.getByText('Is the oven on?').waitFor();
  return { page, errors, service, log, write };
}

test('the chat client keeps a conversation going over refusals and a lost connection', async () => {
  const { page, errors, service, log, write } = await openConversation();
  service.receive('Hello?');
  await log.getByText('Hello?').waitFor();

  service.isRefusing = true;
  await write('Yes');
  await log.getByText('Not sent').waitFor();
  service.isRefusing = false;
  await log.getByText('Not sent').tap();
  await log.getByText('Just now').last().waitFor();
  await log.getByText('Not sent').waitFor({ state: 'detached' });

  // Just one message has a menu so far. With two of them this would be ambiguous, which is why the
  // later step takes the last.
  await log.getByRole('button', { name: 'More options' }).tap();
  await page.getByRole('menuitem', { name: 'Edit' }).tap();
  await log.getByRole('textbox').fill('Yes, since four');
  await log.getByRole('button', { name: 'Save' }).tap();
  await log.getByText('edited').waitFor();

  // The message is written right after the connection is cut, so the client has to connect again
  // to deliver it. The count below shows that this doesn't double it.
  service.hangUp();
  await write('Are you coming?');
  await expect.poll(() => service.messages.at(-1)?.message).toBe('Are you coming?');
  await log.getByText('Not sent').waitFor({ state: 'detached' });
  expect(await log.getByText('Are you coming?').count()).toBe(1);

  await log.getByRole('button', { name: 'More options' }).last().tap();
  await page.getByRole('menuitem', { name: 'Delete' }).tap();
  await log.getByText('Are you coming?').waitFor({ state: 'detached' });

  service.isLosingUploads = true;
  // From plan-0.pdf to plan-9.pdf. They have to arrive in this order although uploads get lost.
  const names = Array.from({ length: 10 }, (_, index) => `plan-${index}.pdf`);
  await page
    .locator('input[type=file]')
    .setInputFiles(names.map((name) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from('a') })));
  await page.getByRole('button', { name: 'Send' }).tap();
  // Ten uploads with their repetitions take a while, hence the longer timeout.
  await expect
    .poll(() => service.messages.slice(-10).map(({ name }) => name), { timeout: 10_000 })
    .toEqual(names);
  // Each lost upload leaves an error on the console. There should be no others.
  expect(errors.filter((error) => !error.includes('ERR_FAILED'))).toEqual([]);
});

test('what nobody has answered goes once more by itself, and arrives once', async () => {
  const { page, service, log, write } = await openConversation();
  const sentTexts = () => service.messages.slice(1).map(({ message }) => message);
  const openMenu = () => log.getByRole('button', { name: 'More options' }).tap();
  // A promise that never settles: the service has the message but doesn't confirm it, so the
  // client can't know that it arrived.
  service.answering = new Promise(() => {});
  await write('Yes');
  await expect.poll(sentTexts).toEqual(['Yes']);
  service.answering = Promise.resolve();
  // Skips the wait after which the client sends again. The text must still be in the list only
  // once.
  await page.clock.fastForward(10_000);
  await openMenu();
  await page.getByRole('menuitem', { name: 'Edit' }).tap();

  const { held, release } = holdBack();
  service.answering = held;
  const field = log.getByRole('textbox');
  await field.fill('Yes, since four');
  await log.getByRole('button', { name: 'Save' }).tap();
  await expect.poll(sentTexts).toEqual(['Yes, since four']);
  // The worker types on while the first save is still unanswered. The answer must not close the
  // field or overwrite the newer text.
  await field.fill('Yes, since four. And yours?');
  release();
  // Waits until the button can be used again, which it can't while a save is under way.
  await log.getByRole('button', { name: 'Save', disabled: false }).tap();
  await log.getByText('edited').waitFor();
  expect(sentTexts()).toEqual(['Yes, since four. And yours?']);
});

test.each([
  {
    when: 'before it has gone',
    leave: (page: Page) =>
      page.getByRole('button', { name: 'Send' }).evaluate((button: HTMLElement) => {
        button.click();
        sessionStorage.clear();
        location.reload();
      }),
  },
  {
    when: 'before the service has answered',
    async leave(page: Page, service: ChatServicePlay) {
      service.answering = new Promise(() => {});
      await page.getByRole('button', { name: 'Send' }).tap();
      // The message has arrived but isn't confirmed. The new page will send it again, and the
      // service must not end up with two.
      await expect.poll(() => service.messages).toHaveLength(2);
      await openAnew(page);
    },
  },
  {
    when: 'while the network has lost it',
    async leave(page: Page, service: ChatServicePlay) {
      service.isLosingMessages = true;
      await page.getByRole('button', { name: 'Send' }).tap();
      // The count shows that the message has left the page. It isn't in the list of messages, so
      // only the new page can deliver it.
      await expect.poll(() => service.lostCount).toBe(1);
      await openAnew(page);
      service.isLosingMessages = false;
    },
  },
  {
    when: 'while it is on its way',
    async leave(page: Page, service: ChatServicePlay) {
      service.isLate = true;
      await page.getByRole('button', { name: 'Send' }).tap();
      // The first copy is held up on its way and comes in only with bringLate, after the new page
      // has sent its own.
      await expect.poll(() => service.lateCount).toBe(1);
      await openAnew(page);
      service.isLate = false;
    },
  },
  {
    when: 'after the session has ended',
    async leave(page: Page, service: ChatServicePlay) {
      service.isSignedOut = true;
      await page.getByRole('button', { name: 'Send' }).tap();
      await page.getByRole('log').getByText('Not sent').waitFor();
      await openAnew(page);
      service.isSignedOut = false;
    },
  },
])('a message arrives once when the app closes the page $when', async ({ leave }) => {
  const { page, service } = await openConversation();
  await page.getByPlaceholder('Write a message').fill('Yes');
  await leave(page, service);
  // Undoes the silence of the second case. In the others it changes nothing of importance.
  service.answering = Promise.resolve();
  // The message goes out although nobody opens the conversation.
  await page.getByRole('tab', { name: 'Chat' }).tap();
  await expect.poll(() => service.messages.map(({ message }) => message)).toEqual(['Is the oven on?', 'Yes']);
  // A copy that was held up arrives now, and the list must stay at two messages.
  service.bringLate();
  await page.getByText('Yes').tap();
  await page.getByRole('log').getByText('Just now').last().waitFor();
  expect(await page.getByText('Not sent').count()).toBe(0);
  expect(service.messages).toHaveLength(2);
});

test('what somebody wrote half a day ago doesn’t go by itself: the list says so, and a tap sends it', async () => {
  const { page, service, log, write } = await openConversation();
  service.isLosingMessages = true;
  await write('I’ll be there in ten minutes');
  await expect.poll(() => service.lostCount).toBe(1);
  await page.clock.fastForward('13:00:00');
  await openAnew(page);
  service.isLosingMessages = false;
  await page.getByRole('tab', { name: 'Chat' }).tap();
  await page.getByText('Not sent').tap();
  await log.getByText('Is the oven on?').waitFor();
  // Opening the conversation isn't enough to send the old message. Only the tap on "Not sent" does
  // that.
  expect(service.messages).toHaveLength(1);
  await log.getByText('Not sent').tap();
  await expect.poll(() => service.messages).toHaveLength(2);
});

test('a page that was opened without a signal connects once there is one, and sends what waits', async () => {
  const { page, service, write } = await openConversation();
  service.isLosingMessages = true;
  await write('Yes');
  await expect.poll(() => service.lostCount).toBe(1);
  service.isOutOfReach = true;
  await openAnew(page);
  await page.getByRole('tab', { name: 'Chat' }).tap();
  await page.getByText('Something went wrong').waitFor();
  // Both change at once. If messages were still lost when the connection is back, the waiting one
  // could get lost again.
  Object.assign(service, { isOutOfReach: false, isLosingMessages: false });
  // Jumps over the pause before the next try to connect.
  await page.clock.fastForward(10_000);
  await page.getByText('Dana Whitfield').waitFor();
  await expect.poll(() => service.messages.slice(1).map(({ message }) => message)).toEqual(['Yes']);

  // Back on the page, only the client that is connected may connect anew, and none of the tries that failed.
  service.connectionCount = 0;
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await expect.poll(() => service.connectionCount).toBeGreaterThan(0);
  // The first connection has been counted already. This second gives leftover tries the time to
  // show up, if there were any.
  await page.clock.fastForward(1000);
  expect(service.connectionCount).toBe(1);
});

test('a conversation isn’t available to somebody who is no longer in it', async () => {
  const { page, service } = await openConversation();
  // The list still shows the conversation, but opening it must offer no field to write in.
  service.hasLeft = true;
  await openAnew(page);
  await page.getByRole('tab', { name: 'Chat' }).tap();
  await page.getByText('Is the oven on?').tap();
  await page.getByText('Not available').waitFor();
  expect(await page.getByPlaceholder('Write a message').count()).toBe(0);
});

test('what an earlier page has left goes before what is written now, in its order', async () => {
  const { page, service, write } = await openConversation();
  const texts = ['One', 'Two', 'Three'];
  service.isLosingMessages = true;
  // One after the other, since the order of writing is what the test compares at the end.
  for (const text of texts) await write(text);
  await expect.poll(() => service.lostCount).toBe(3);
  await openAnew(page);
  service.isLosingMessages = false;
  const { held, release } = holdBack();
  // Holds back the confirmations, so that the earlier messages are still unfinished when "Four" is
  // written.
  service.answering = held;
  await page.getByRole('tab', { name: 'Chat' }).tap();
  await page.getByText('Dana Whitfield').tap();
  await write('Four');
  await expect.poll(() => service.messages.map(({ message }) => message)).toContain('Four');
  release();
  await expect
    .poll(() => service.messages.slice(1).map(({ message }) => message))
    .toEqual([...texts, 'Four']);
});

test('an upload that stands still counts as failed after two minutes, and holds back the next one no longer', async () => {
  const { page, service, log } = await openConversation();
  service.isSwallowingUploads = true;
  const uploads: string[] = [];
  page.on('request', (request) => request.url().includes('storage/file') && uploads.push(request.url()));
  const names = ['plan.pdf', 'rota.pdf'];
  await page.locator('input[type=file]').setInputFiles(
    ['refused.pdf', ...names].map((name) => ({
      name,
      mimeType: 'application/pdf',
      buffer: Buffer.from('a'),
    })),
  );
  await page.getByRole('button', { name: 'Send' }).tap();
  // Three files were chosen but only one request has gone out: the uploads wait for each other.
  await expect.poll(() => uploads.length).toBe(1);
  // Lifted before the clock moves, so that the uploads after the stuck one get through.
  service.isSwallowingUploads = false;
  await page.clock.fastForward(120_000);
  await expect.poll(() => service.messages.slice(1).map(({ name }) => name)).toEqual(names);
  // The service refuses "refused.pdf".
  await expect.poll(() => log.getByText('Not sent').count()).toBe(1);
});
