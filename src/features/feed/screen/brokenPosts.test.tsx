/*
 * Checks that broken records in a reply neither bring the feed down nor keep the posts beside them
 * from showing. The feed is rendered first, then a reload event has it fetch the records below.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { Feed } from './Feed';

/**
 * The order matters: headings are expected from the first four only. Another record that can be
 * shown belongs before `wrong`, with the end of the `slice` raised to 5.
 */
const records = [
  { objectId: 'bare', title: 'Nothing else' },
  { objectId: 'null', title: 'Nulls', sender: null, message: null, attachments: null, createdDate: null },
  { objectId: 'file', title: 'A lost picture', attachments: [null, { uploadSource: 'images' }] },
  { objectId: 'files', title: 'No list of files', attachments: {} },
  { objectId: 'wrong', title: { text: 'no text' } },
  { title: 'Without an id' },
  null,
];

test('of posts with wrong or missing fields, those that can be shown are', async () => {
  const { api, screen } = await renderInApp(<Feed />);
  api.override(rest.get('v1/newsfeed', () => HttpResponse.json({ _metadata: { page: 0 }, records })));
  dispatchIntegrationEvent(INTEGRATION_EVENTS.global.reload);

  // Waits until the reloaded list is drawn, since `elements()` below reads the page just once.
  await expect.element(screen.getByText('Not available')).toBeVisible();
  const titles = screen.getByRole('article').getByRole('heading').elements();
  expect(titles.map(({ textContent }) => textContent)).toEqual(
    records.slice(0, 4).map((record) => record?.title),
  );
});
