/*
 * Runs the standalone announcements list in the app against a test server, whose records each test
 * can change while the list is open. The tests scroll or search as a reader would, and then look
 * at what the page shows. They rest on a page size of 20: Note 0 to 19 come first, Note 20 to 29
 * with the second page.
 */
import { expect, test } from 'vitest';
import { comeBackAfter } from '../../../../../dev/api/comeBackAfter';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import type { StoredAnnouncement } from '../../../../../dev/features/messenger/announcements';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { AnnouncementsListStandaloneWrapper } from './AnnouncementsListStandalone';

/** The list has 30 announcements, on two pages. */
async function openList() {
  const { screen, api } = await renderInApp(<AnnouncementsListStandaloneWrapper />, 'luis', {}, (server) => {
    const [announcement] = server.records.announcements as [StoredAnnouncement];
    server.records.announcements = Array.from({ length: 30 }, (_, index) => ({
      ...announcement,
      objectId: `announcement-${index}`,
      title: `Note ${index}`,
    }));
  });
  // Without the exact match, 'Note 2' would also find 'Note 20' to 'Note 29'.
  return { api, screen, find: (title: string) => screen.getByText(title, { exact: true }) };
}

test('whoever listens to the page hears of everything that a search has found, and not of its first page only', async () => {
  const { screen } = await openList();
  await screen.getByPlaceholder('Search announcements').fill('Note');
  // The first page brings 20 rows, so 30 can only come from the total in the server's answer.
  await expect.element(screen.getByRole('status').getByText('30 results')).toBeInTheDocument();
});

test('announcements that move up as others go are not left out', async () => {
  const { find, api } = await openList();
  const last = find('Note 19');
  await expect.element(last).toBeInTheDocument();
  // Note 20 and 21 move up to the end of the first page, which is loaded already. The second page
  // by itself would now bring only Note 22 to 29.
  api.records.announcements.splice(0, 2);
  last.element().scrollIntoView();
  await expect.element(find('Note 29')).toBeInTheDocument();
  expect(find('Note 20').query()).not.toBeNull();
});

test.each([
  { when: 'the app refreshes it', loadAnew: () => dispatchIntegrationEvent('global:reload') },
  {
    when: 'the app has it load anew',
    loadAnew: () => dispatchIntegrationEvent('announcement:forceReload'),
  },
  { when: 'somebody looks again later', loadAnew: () => comeBackAfter(3_600_000) },
])('when $when, the list shows what is new, where its reader was', async ({ loadAnew }) => {
  const { find, api } = await openList();
  await expect.element(find('Note 19')).toBeInTheDocument();
  find('Note 19').element().scrollIntoView();
  await expect.element(find('Note 29')).toBeInTheDocument();
  find('Note 29').element().scrollIntoView();

  // Taken before the new one goes in front: after that, index 29 holds Note 28.
  const last = api.records.announcements[29] as StoredAnnouncement;
  api.records.announcements.unshift({ ...last, objectId: 'announcement-new', title: 'New' });
  last.title = 'Changed';
  loadAnew();
  // Still in view, because the reader had scrolled to this row when it was called Note 29.
  await expect.element(find('Changed')).toBeInViewport();
  // The new one stands on the first page and the changed one on the second, so both pages have
  // loaded again.
  expect(find('New').query()).not.toBeNull();
});
