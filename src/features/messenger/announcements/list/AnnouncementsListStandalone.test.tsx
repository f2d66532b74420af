import { expect, test } from 'vitest';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import type { StoredAnnouncement } from '../../../../../dev/features/messenger/announcements';
import { AnnouncementsListStandaloneWrapper } from './AnnouncementsListStandalone';

test('announcements that move up as others go are not left out', async () => {
  const { screen, api } = await renderInApp(<AnnouncementsListStandaloneWrapper />, 'luis', {}, (server) => {
    const [announcement] = server.records.announcements as [StoredAnnouncement];
    server.records.announcements = Array.from({ length: 30 }, (_, index) => ({
      ...announcement,
      objectId: `announcement-${index}`,
      title: `Note ${index}`,
    }));
  });
  const last = screen.getByText('Note 19', { exact: true });
  await expect.element(last).toBeInTheDocument();
  api.records.announcements.splice(0, 2);
  last.element().scrollIntoView();
  await expect.element(screen.getByText('Note 29', { exact: true })).toBeInTheDocument();
  expect(screen.getByText('Note 20', { exact: true }).query()).not.toBeNull();
});
