/*
 * Follows a moderator through a list of reports: one comment gets hidden, one post turns out to be
 * deleted, and then the list is filtered and searched. The steps build on each other, as the
 * comment reviewed first belongs to the status that the filter later asks for. What happens in a
 * dialog is checked there and again in the row behind it.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a moderator finds a reported comment, hides it, and sees who did what', async () => {
  const { page, api, events } = await openPage(
    'index.html?session=dana&theme=console&call=moderationRender()',
  );
  await page.setViewportSize({ width: 1200, height: 800 });
  // Without `exact`, a name would also match buttons that merely contain it, in capitals or not.
  const click = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const row = (name: string) => page.getByRole('row').filter({ hasText: name });

  await row('Jonas Keller').waitFor();
  expect(api.requests.find(({ path }) => path.endsWith('search'))?.query).toMatchObject({
    page: '0',
    size: '20',
  });

  await click('Sam Lockhart');
  const report = page.getByRole('dialog', { name: 'Comment' });
  await report.getByText('Tips are paid out weekly from now on').waitFor();
  await report.getByText('Reported by: 2 people').waitFor();
  await click('Hide');
  await page.getByText('Review complete. The comment is hidden.').waitFor();
  await report.getByText('Comment hidden').waitFor();
  await report.getByText(/^Dana Whitfield at /).waitFor();
  expect(events.filter(({ name }) => name === 'moderation:onPostModerated')).toHaveLength(1);
  await page.keyboard.press('Escape');
  // The dialog has to be gone before the row is read, so that the status is seen in the list
  // itself.
  await report.waitFor({ state: 'detached' });
  await row('Sam Lockhart').getByText('Reviewed').waitFor();

  // Its author deletes the post while it is in the list.
  api.records.posts = api.records.posts.filter(({ objectId }) => objectId !== 'post-german-greeting');
  // The list was fetched before the deletion and still has the row, so opening it is what brings
  // the news.
  await click('Jonas Keller');
  await page.getByRole('dialog', { name: 'Post' }).getByText('Deleted').waitFor();
  // A count doesn't wait, so it is taken after the dialog has said that the post is deleted.
  expect(await page.getByRole('button', { name: 'Hide' }).count()).toBe(0);
  await click('Close');
  await row('Jonas Keller').getByText('Deleted').waitFor();

  await click('Filters');
  await page.getByText('Pending review').last().click();
  await page.getByText('Reviewed').last().click();
  await click('Show results');
  await row('Luis Ortega').waitFor();
  // The row awaited before shows that the filtered list has come; counted earlier, the old row
  // could still be there.
  expect(await row('Jonas Keller').count()).toBe(0);
  await page.getByRole('textbox', { name: 'Search for posts or comments' }).fill('Nobody');
  await page.getByText('No results found').waitFor();
});
