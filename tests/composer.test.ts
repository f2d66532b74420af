/*
 * Runs the form for posts and surveys through its global functions, such as newsfeedSubmitPost,
 * and reads the outcome from the page, the recorded events, api.requests and api.records. Failures
 * are arranged by setting api.conditions right before the step that should meet them, and the list
 * is changed or emptied before the next attempt. Requests pile up over a whole test, so the
 * expected numbers of POSTs include refused ones.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { attachPicture } from './attachPicture';
import { openPage } from './openPage';
import { pickDelivery } from './pickDelivery';

/**
 * By default Playwright accepts a part of the name in any case; exact asks for the whole name as
 * written.
 */
const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();

test('a post for tomorrow outlives a lost upload and a refusal, goes out once, and can be edited', async () => {
  const { page, api, events } = await openPage('index.html?session=dana&call=newsfeedRenderNewPost()');
  const detailsOf = (event: string) =>
    events.filter(({ name }) => name === event).map(({ detail }) => detail);
  // The pattern takes the list address and that of a single post, but nothing below it:
  // v1/newsfeed/post-1 matches, v1/newsfeed/post-1/comments does not.
  const sent = (method: string) =>
    api.requests.filter(
      (request) => request.method === method && /^v1\/newsfeed(\/post-[^/]+)?$/.test(request.path),
    );
  const text = page.getByRole('textbox', { name: 'Write something...' });
  await text.fill('The pier is closed');

  // A condition says what goes wrong and, after the @, which requests it concerns.
  api.conditions = ['500@upload'];
  await attachPicture(page);
  await page.getByText('File cannot be uploaded').waitFor();
  api.conditions = [];
  // The picture is attached a second time after the failure. The record checked further down may
  // hold one attachment only, so the lost upload must leave nothing behind.
  await attachPicture(page);
  await page.getByRole('img', { name: 'pier.svg' }).waitFor();

  await pickDelivery(page);

  api.conditions = ['500@newsfeed'];
  await page.evaluate('newsfeedSubmitPost()');
  await page.getByText('Something went wrong. Please try again.').waitFor();
  await expect.poll(() => detailsOf('feed:onPostSaveFailed')).toHaveLength(1);
  expect(await text.innerText()).toBe('The pier is closed');

  api.conditions = ['delay:300@newsfeed'];
  // Both calls run in one go while the answer is delayed, so the second one meets a post that is
  // still being saved and must not send it again.
  await page.evaluate('newsfeedSubmitPost(); newsfeedSubmitPost()');
  await expect.poll(() => detailsOf('feed:onPostSaved')).toHaveLength(1);
  // The first POST is the one that was refused, so it is skipped; the second is the one that was
  // stored.
  const [, record] = sent('POST').map(({ body }) => (body as { record: object }).record);
  expect(record).toMatchObject({ status: 'Scheduled', attachments: [{ name: 'pier.svg' }] });
  // Nothing is left that could go out again.
  await expect.poll(async () => (await text.innerText()).trim()).toBe('');
  await page.evaluate('newsfeedSubmitPost()');
  await page.getByText('Required').waitFor();
  // One refused and one stored POST make two. The empty form was stopped by "Required" and has
  // sent nothing.
  expect(sent('POST')).toHaveLength(2);

  api.conditions = [];
  await page.evaluate('newsfeedRenderFeed()');
  await tap(page, 'Filters');
  await page.getByText('Scheduled', { exact: true }).tap();
  // With gloves on, one tap is soon two: the second must not open the post below.
  await page.getByRole('button', { name: 'Show results' }).dblclick();
  const post = page.getByRole('article').filter({ hasText: 'The pier is closed' });
  await post.getByRole('button', { name: 'More options' }).tap();
  await page.getByRole('menuitem', { name: 'Edit' }).tap();
  await expect.poll(() => detailsOf('feed:editPostClicked')).toHaveLength(1);
  // Hands the post from the event back to the page as the one to edit. The function exists only on
  // the window of the page, so TypeScript has to be told its shape.
  await page.evaluate((stored) => {
    const { newsfeedRenderEditPost } = window as unknown as {
      newsfeedRenderEditPost: (post: unknown) => void;
    };
    newsfeedRenderEditPost(stored);
  }, detailsOf('feed:editPostClicked')[0]);
  await text.click();
  // The click may put the caret anywhere in the text, and " today" belongs at its end.
  await page.keyboard.press('Control+End');
  await page.keyboard.type(' today');
  await page.evaluate('newsfeedSubmitPost()');
  await expect.poll(() => sent('PUT')).toHaveLength(1);
  // The delivery date is compared with that of the first save, because editing the text must not
  // move it.
  expect(sent('PUT')[0]?.body).toMatchObject({
    record: {
      message: '<p>The pier is closed today</p>\n',
      deliveryDate: (record as { deliveryDate: string }).deliveryDate,
      attachments: [{ name: 'pier.svg', uploadSource: 'images' }],
    },
  });

  // A new survey must not overwrite the post that was edited before.
  await page.evaluate('newsfeedRenderNewSurvey()');
  await page.getByRole('textbox', { name: 'Ask a question' }).fill('Which day?');
  for (const option of ['Option 1', 'Option 2'])
    await page.getByRole('textbox', { name: option }).fill(option);
  await page.evaluate('newsfeedSubmitPost()');
  // The survey is the third POST, after the refused and the stored one. The number of PUTs has to
  // stay at one.
  await expect.poll(() => sent('POST')).toHaveLength(3);
  expect(sent('PUT')).toHaveLength(1);
});

test('a post that finds no signal stays in view, and goes out once when the signal is back', async () => {
  const { page, api, events } = await openPage('index.html?session=dana&call=newsfeedRenderNewPost()');
  const text = page.getByRole('textbox', { name: 'Write something...' });
  await text.fill('The pier is closed');
  // Waits until the name is shown, since no request gets through once the page is offline.
  await page.getByText('Dana Whitfield').waitFor();

  api.conditions = ['offline'];
  await page.evaluate('newsfeedSubmitPost()');
  const notice = page.getByText('Please check your internet connection');
  await notice.waitFor();
  expect(await text.isVisible()).toBe(true);
  expect(await text.innerText()).toBe('The pier is closed');

  // The notice goes by itself once there is a connection.
  api.conditions = [];
  // The notice has to vanish without any action before the post is submitted again.
  await notice.waitFor({ state: 'detached' });
  await page.evaluate('newsfeedSubmitPost()');
  await expect.poll(() => events.some(({ name }) => name === 'feed:onPostSaved')).toBe(true);
  // Looks at what the server has stored rather than at requests: the attempt without a signal must
  // not leave a post of its own.
  const posts = api.records.posts.filter(({ message }) => message?.includes('The pier is closed'));
  expect(posts).toHaveLength(1);
});

test('a manager asks, a worker answers', async () => {
  const { page, api, events } = await openPage('index.html?session=dana&call=newsfeedRenderNewSurvey()');
  await page.getByRole('textbox', { name: 'Ask a question' }).fill('Which day?');
  await page.getByRole('textbox', { name: 'Option 1' }).fill('Monday');
  // The second option is still empty, so this attempt has to end at "Required".
  await page.evaluate('newsfeedSubmitPost()');
  await page.getByText('Required').waitFor();
  await page.getByRole('textbox', { name: 'Option 2' }).fill('Friday');
  await tap(page, 'Keep answers anonymous');
  // The button is labelled with its present state. Tapping "is off" turns it on, hence postToHQ:
  // true below.
  await tap(page, 'Posting to headquarters is off');
  await page.evaluate('newsfeedSubmitPost()');
  await expect.poll(() => events.some(({ name }) => name === 'feed:onPostSaved')).toBe(true);
  expect(api.requests.find(({ method }) => method === 'POST')?.body).toMatchObject({
    record: { title: 'Which day?', message: ' Which day?', postToHQ: true, poll: { anonymous: true } },
  });

  // The same page is opened for another user, and the records of the server carry over, so the new
  // survey is there to answer.
  await page.goto(new URL('/index.html?session=luis', page.url()).href);
  const survey = page.getByRole('article').filter({ hasText: 'Which day?' });
  await survey.getByText('Friday').tap();
  await survey.getByRole('button', { name: 'Submit' }).tap();
  await survey.getByText('Response sent').waitFor();
  expect(api.records.pollAnswers.at(-1)?.answers).toMatchObject([{ value: 'Friday' }]);
});
