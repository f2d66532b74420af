/*
 * Drives the comment field of a post in a browser page: writing, mentioning, editing and deleting,
 * and what remains of a text when the network is slow. Apart from the console test, which clicks
 * its field directly, the tests enter through startComment and then type with page.keyboard, so
 * they depend on the focus that startComment has waited for. Where timing matters, a route handler
 * awaits the held promise of holdBack, and the request hangs until the test calls release. Such a
 * route has to be registered before the step that sends the request.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { holdBack } from '../dev/api/holdBack';
import { openPage } from './openPage';

/** Opens the post through its field for comments, and gives that field. */
async function startComment(page: Page, text: string) {
  const post = page.getByRole('article').filter({ hasText: text });
  // Wheel events go to whatever lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(200, 400);
  // isVisible answers at once, with false for a post that is not in the page yet. Each round
  // scrolls another 300 pixels and looks again, so posts that are added only while scrolling are
  // found too.
  await expect.poll(() => page.mouse.wheel(0, 300).then(() => post.isVisible())).toBe(true);
  await post.getByRole('button', { name: 'Add a comment' }).tap();
  // A locator looks its element up anew at each use. The tests rely on that when they go on using
  // this field after it was replaced or the post was opened again.
  const field = page.getByRole('textbox', { name: 'Add a comment' });
  await field.waitFor();
  // Keys go to the focused element, so letters typed before the field has the focus would be lost.
  await expect.poll(() => field.evaluate((element) => element === document.activeElement)).toBe(true);
  return field;
}

test('a worker reads a post in another language, watches its video, and talks about it', async () => {
  const { page, api, events, errors } = await openPage('index.html');
  // A function, because api.requests grows during the test and has to be filtered anew at each
  // look.
  const sent = () =>
    api.requests.filter(({ path, method }) => path.endsWith('/comments') && method === 'POST');
  await startComment(page, 'Viele Grüße');

  await page.getByRole('button', { name: 'Translate to English' }).last().tap();
  await page.getByText('Translated by AI').waitFor();

  const video = page.locator('video:visible');
  // Kept for comparison: turning the sound on must unmute this video without changing its source.
  const source = await video.evaluate((element: HTMLVideoElement) => element.currentSrc);
  await page.getByRole('button', { name: 'Sound' }).last().tap();
  await expect
    .poll(() => video.evaluate(({ muted, currentSrc }: HTMLVideoElement) => [muted, currentSrc]))
    .toEqual([false, source]);
  // The position counts from the top left corner of the video, so this click misses the centre,
  // which Playwright would take by default.
  await video.click({ position: { x: 100, y: 50 } });
  const taps = () => events.filter(({ name }) => name.endsWith(':onAttachmentClick'));
  const detail = expect.objectContaining({ type: 'video', src: expect.stringContaining('garden.mp4') });
  // The whole list is compared, so one click has to give exactly these two events, in this order
  // and with the same detail.
  await expect
    .poll(taps)
    .toEqual(['feed:onAttachmentClick', 'global:onAttachmentClick'].map((name) => ({ name, detail })));

  await page.getByRole('textbox', { name: 'Add a comment' }).tap();
  await page.keyboard.type('Lovely, @Pri');
  await page.getByRole('option', { name: 'Priya Raman' }).tap();
  // Typed without tapping the field again, so choosing a name has to leave the caret in the text.
  await page.keyboard.type('🎉');
  await page.getByRole('button', { name: 'Send' }).tap();
  await expect
    .poll(() => sent()[0]?.body)
    .toMatchObject({ record: { mentionedUserIds: ['member-3'], text: expect.stringContaining('🎉') } });

  const comments = page.getByRole('region', { name: 'Comments' });
  await comments.getByText('Luis Ortega').waitFor();
  const actions = comments.getByRole('button', { name: 'More options' });
  await actions.first().tap();
  await page.getByRole('menuitem', { name: 'Edit' }).tap();
  // The Undo button is the sign that the editor is there; End and the typing after it would
  // otherwise come too early.
  await page.getByRole('button', { name: 'Undo' }).waitFor();
  await page.getByRole('textbox').last().press('End');
  await page.keyboard.type(' Indeed.');
  await page.getByRole('button', { name: 'Edit' }).tap();
  await comments.getByText('Luis Ortega').waitFor();
  await actions.first().tap();
  await page.getByRole('menuitem', { name: 'Delete' }).tap();
  await page.getByText('Comment deleted').waitFor();
  expect(await page.getByText('Indeed.').count()).toBe(0);
  expect(errors).toEqual([]);
});

test('who writes before the editor has arrived loses nothing, and neither does who leaves', async () => {
  const { page } = await openPage('index.html');
  // The script of the editor is held back before startComment runs, so that the first letters meet
  // the plain field.
  const { held, release } = holdBack();
  await page.route('**/MentionEditor-*', async (route) => {
    await held;
    await route.continue();
  });
  const field = await startComment(page, 'Tips are paid out');
  await page.keyboard.type('Thank');
  // Phone keyboards compose a word before they commit it. page.keyboard cannot do that, so the
  // composition goes through the DevTools protocol, which Playwright offers for Chromium only.
  const phone = await page.context().newCDPSession(page);
  await phone.send('Input.imeSetComposition', { text: ' yo', selectionStart: 3, selectionEnd: 3 });
  // The editor is let through in the middle of the composition. Then " you" replaces the
  // unfinished " yo", so "Thank", " you" and the later "!" have to add up to "Thank you!".
  release();
  await phone.send('Input.insertText', { text: ' you' });
  await page.locator('[contenteditable=true]').waitFor();
  await page.keyboard.type('!');
  await expect.poll(() => field.textContent()).toBe('Thank you!');

  await page.getByRole('button', { name: 'Back' }).tap();
  await startComment(page, 'Tips are paid out');
  await expect.poll(() => field.textContent()).toBe('Thank you!');
});

test('a comment that is on its way goes out once, also for somebody who leaves the post and comes back', async () => {
  const { page, api } = await openPage('index.html');
  const field = await startComment(page, 'Tips are paid out');
  await page.keyboard.type('Thank you!');
  const { held, release } = holdBack();
  // The pattern looks at the address only, so a request of any method that ends in /comments
  // waits.
  await page.route('**/comments', async (route) => {
    await held;
    await route.continue();
  });
  const send = page.getByRole('button', { name: 'Send' });
  await send.tap();
  await expect.poll(() => send.isDisabled()).toBe(true);
  await page.getByRole('button', { name: 'Back' }).tap();
  await page
    .getByRole('article')
    .filter({ hasText: 'Tips are paid out' })
    .getByRole('button', { name: 'Add a comment' })
    .tap();
  await expect.poll(() => field.textContent()).toBe('Thank you!');
  // Read once, without polling: the reopened post must know already that its comment is on the
  // way.
  expect(await send.isDisabled()).toBe(true);
  release();
  await expect.poll(() => send.isDisabled()).toBe(false);
  await expect.poll(() => field.textContent()).toBe('');
  // Counted only after the field has emptied itself, when a second request from the reopened post
  // would have had its chance.
  expect(
    api.requests.filter(({ method, path }) => method === 'POST' && path.endsWith('/comments')),
  ).toHaveLength(1);
});

test('on the console, a comment stays in sight while more posts come', async () => {
  const { page } = await openPage('index.html?theme=console');
  const { held, release } = holdBack();
  await page.route(/v1\/newsfeed\?.*page=1/, async (route) => {
    await held;
    await route.continue();
  });
  const posts = page.getByRole('article');
  // The next posts are held back, so the count stays at 20 until release, and index 18 is the last
  // post but one.
  await expect.poll(() => posts.count()).toBe(20);
  const field = posts.nth(18).getByRole('textbox', { name: 'Add a comment' });
  await field.click();
  await page.keyboard.type('Hello');
  await expect.poll(() => field.textContent()).toBe('Hello');
  release();
  await expect.poll(() => posts.count()).toBeGreaterThan(20);
  // Asked again until it is there: the editor may just be taking the place of the plain field.
  const findTop = async () => (await field.boundingBox())?.y;
  // boundingBox gives null for a field that is not visible. findTop then yields undefined, which
  // fails the comparison, and the poll asks again.
  await expect.poll(findTop).toBeGreaterThan(0);
  await expect.poll(findTop).toBeLessThan(844);
});

test('comments come as far as somebody scrolls, also after one was deleted', async () => {
  const { page, api } = await openPage('index.html');
  const post = api.records.posts.find(({ objectId }) => objectId === 'post-tip-change');
  const [comment] = post?.comments ?? [];
  if (!post || !comment) throw new Error('There is no post with a comment');
  // Changes the record that the server answers from, hence the reload below. The full stop in each
  // text keeps "Comment 2." from matching "Comment 20." as well.
  post.comments = Array.from({ length: 20 }, (_, index) => ({
    ...comment,
    objectId: `comment-${index}`,
    text: `<p>Comment ${index + 1}.</p>\n`,
  }));
  await page.reload();
  await startComment(page, 'Tips are paid out');
  await page.getByText('Comment 3.').waitFor();
  // The list behind the opened post may disappear a frame later.
  await expect.poll(() => page.getByRole('article').locator('visible=true').count()).toBe(1);
  // The index counts visible buttons only. Buttons of posts in the list behind would shift it,
  // which is why the test waits for a single visible post first.
  await page.getByRole('button', { name: 'More options' }).locator('visible=true').nth(1).tap();
  await page.getByRole('menuitem', { name: 'Delete' }).tap();
  await page.getByText('Comment deleted').waitFor();
  const last = page.getByText('Comment 20.');
  await expect.poll(() => page.mouse.wheel(0, 300).then(() => last.isVisible())).toBe(true);
  // 20 comments less the deleted one make 19, so loading further ones after the deletion may
  // neither skip nor repeat a comment.
  expect(
    await page
      .getByText(/^Comment \d+\.$/)
      .locator('visible=true')
      .count(),
  ).toBe(19);
});
