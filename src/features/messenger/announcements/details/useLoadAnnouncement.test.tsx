/*
 * Takes one open announcement through a server error, a refusal and a recovery, coming back to the
 * app each time to set off a refresh.
 */
import { expect, test } from 'vitest';
import { comeBackAfter } from '../../../../../dev/api/comeBackAfter';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { allAnswered } from '../../../../../dev/api/testApi';
import { AnnouncementStandalone } from './AnnouncementStandalone';

test('an open announcement stays when it can’t be loaded anew, until the server has none for this person', async () => {
  const { screen, api } = await renderInApp(<AnnouncementStandalone objectId="announcement-1" />);
  const title = screen.getByRole('heading', { name: 'Fire drill on Thursday at 10' });
  await expect.element(title).toBeVisible();
  await allAnswered(api);
  api.conditions = ['500'];
  comeBackAfter(3_600_000);
  // The title is visible already, so the check below proves something only after the failed
  // answers are in.
  await allAnswered(api);
  await expect.element(title).toBeVisible();
  api.conditions = ['403@targetedAnnouncements'];
  comeBackAfter(3_600_000);
  await expect.element(screen.getByText('Not available')).toBeVisible();
  // Being hidden isn't final: the next good answer brings the announcement back.
  api.conditions = [];
  comeBackAfter(3_600_000);
  await expect.element(title).toBeVisible();
});
