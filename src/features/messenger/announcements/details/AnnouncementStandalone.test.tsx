/*
 * Opens one announcement while its request gets a prepared answer, and checks which text stands in
 * its place.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../../dev/api/renderInApp';
import { refuse, rest } from '../../../../../dev/api/rest';
import { AnnouncementStandalone } from './AnnouncementStandalone';

// A refusal and an explicit null record both end in a notice without a retry. A body with no
// `record` at all counts as a failed load, so it offers `Refresh`.
test.each([
  { says: 'it is for others', answer: () => refuse('NotARecipient', 403), shown: 'Not available' },
  { says: 'there is none', answer: () => HttpResponse.json({ record: null }), shown: 'Not available' },
  { says: 'nothing', answer: () => HttpResponse.json({}), shown: 'Refresh' },
])('an announcement of which the server says that $says: "$shown"', async ({ answer, shown }) => {
  const { screen } = await renderInApp(<AnnouncementStandalone objectId="one" />, 'luis', {}, (api) =>
    api.override(rest.get('v1.1/messaging/targetedAnnouncements/one', answer)),
  );
  await expect.element(screen.getByText(shown)).toBeVisible();
});
