/*
 * Plays one worker's way through the chat, from a new conversation to leaving it. Each step needs
 * the one before: the conversation is created, written in, renamed and left under its new name.
 * The expectations at the end look back over the whole way, at the requests and the errors.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

/**
 * Encoded because the call has quotes and braces and travels in the address.
 */
const call = encodeURIComponent('chatRender({"appId":"usual","userId":"member-2","accessToken":"stand-in"})');

test('a worker starts a conversation, sends a text and a picture, renames it and leaves', async () => {
  const { page, api, events, errors } = await openPage(`index.html?call=${call}`);
  await page.getByRole('tab', { name: 'Chat' }).tap();
  await page.getByText('New conversation').tap();
  await page.getByPlaceholder('Conversation name').fill('Sunday crew');
  const recipients = page.getByRole('combobox');
  for (const name of ['Noa Levi', 'Priya Raman']) {
    await recipients.fill(name);
    await page.getByRole('option', { name }).tap();
  }
  await page.evaluate('channelSave()');

  const log = page.getByRole('log');
  // One message tests two things: the tags must not appear as text, and an address without a
  // scheme must become an https link.
  await page.getByPlaceholder('Write a message').fill('Who brings the <b>flour</b>?\nexample.com/list');
  await page.locator('input[type=file]').setInputFiles({
    name: 'flour.svg',
    mimeType: 'image/svg+xml',
    buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200"/>'),
  });
  await page.getByRole('button', { name: 'Send' }).tap();
  await log.getByText('Who brings the flour?').waitFor();
  expect(await log.getByRole('link').getAttribute('href')).toBe('https://example.com/list');
  await log.getByRole('button', { name: 'flour.svg' }).tap();
  const src = expect.stringContaining('flour.svg');
  await expect
    .poll(() => events)
    .toContainEqual({ name: 'chat:onImageClick', detail: { type: 'link', src } });
  // The reply may be any of these three.
  await log.getByText(/On my way|Thanks, that|See you at four/).waitFor();

  await page.getByRole('button', { name: 'Sunday crew' }).tap();
  await page.getByPlaceholder('Conversation name').fill('Monday crew');
  await page.evaluate('channelSave()');
  await page.getByRole('button', { name: 'Monday crew' }).waitFor();
  await page.getByRole('button', { name: 'More options' }).first().tap();
  await page.getByRole('menuitem', { name: 'Leave conversation' }).tap();
  await page.getByRole('button', { name: 'Leave' }).tap();
  await page.getByText('Croissant weekend').waitFor();
  expect(await page.getByText('Monday crew').count()).toBe(0);
  // Two names were filled in, and each may cost one search only.
  expect(api.requests.filter(({ path }) => path === 'v1.1/messaging/users/search')).toHaveLength(2);
  expect(errors).toEqual([]);
});
