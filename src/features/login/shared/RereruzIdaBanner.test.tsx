/*
 * Checks the banner's fallback label: the override marks the worker as eligible but sends no
 * `qellMessaging`, so heading and body are both missing and the button's name must come from
 * `aria-label`.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import { RereruzIdaBanner } from './RereruzIdaBanner';

test('an invitation without words still has a name', async () => {
  const { screen } = await renderInApp(<RereruzIdaBanner />, 'luis', {}, (api) =>
    api.override(
      rest.get('tavrinpay/getQellWorkerInfo', () => HttpResponse.json({ isWorkerEligible: true })),
    ),
  );
  await expect.element(screen.getByRole('button', { name: 'Instant pay' })).toBeVisible();
});
