/*
 * Follows one post through the writing assistant, from the generated text over its rating, an
 * improvement and a manual edit to sending. The checks read the API's log of requests, where the
 * id of each chat request ties later ratings and follow-ups to it.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a manager has a post written, rates it, changes it and sends it', async () => {
  const { page, api } = await openPage('index.html?session=dana&call=newsfeedRenderNewPost()');
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).tap();
  // Filters the log anew at each call, which is what lets the polls below see requests that arrive
  // late.
  const calls = (path: string) => api.requests.filter((request) => request.path === path);
  const text = page.getByRole('textbox', { name: 'Write something...' });

  await tap('Generate text');
  await tap('Continue');
  await page.getByRole('textbox', { name: 'Describe what you want to write' }).fill('Free lunch on Friday');
  await page.getByRole('combobox', { name: 'Tone' }).tap();
  await page.getByRole('option', { name: 'Funny' }).tap();
  await tap('Generate text');
  await page.getByText('Rate this text').waitFor();
  expect(await text.innerText()).toMatch(/team!\nFree lunch on Friday 🥐/);
  await tap('Dislike');
  await page.getByText("It isn't true").tap();
  await tap('Save');
  // Dislike sends a rating at once, with honest still 0; Save sends another with the chosen reason
  // as -1.
  await expect
    .poll(() => calls('copilot/chat/recordRating').map(({ body }) => body))
    .toMatchObject([
      { rating: -1, honest: 0 },
      { rating: -1, helpful: 0, honest: -1, harmless: 0 },
    ]);

  await tap(/^Improve/);
  await tap('Undo');
  await text.fill('Lunch is free');
  await expect.poll(() => page.getByText('Rate this text').isVisible()).toBe(false);
  const [first, second] = calls('copilot/chat');
  expect(first?.body).toEqual({
    content: 'Free lunch on Friday',
    attributes: [
      { name: 'action', value: 'Generate' },
      { name: 'event', value: '' },
      { name: 'tone', value: 'Funny' },
      { name: 'length', value: 'Short' },
    ],
  });
  // The improvement names the generated text's request as its parent.
  expect(second?.body).toMatchObject({ parentRequestId: first?.query.requestId });

  await page.evaluate('newsfeedSubmitPost()');
  // Sending reports the final text under the second request's id, although that improvement was
  // undone and the text retyped.
  await expect
    .poll(() => calls('copilot/chat/recordRating').at(-1))
    .toMatchObject({
      query: { requestId: second?.query.requestId },
      body: { rating: null, content: 'Lunch is free\n' },
    });
  // The assistant's session goes on with the empty form, and ends when the composer closes.
  await expect.poll(() => text.innerText()).toBe('\n');
  // Both chat requests and the sent post shared one session.
  expect(calls('copilot/createSession')).toHaveLength(1);
  await page.evaluate('newsfeedRenderFeed()');
  await expect.poll(() => calls('copilot/deleteSession')).toHaveLength(1);
});
