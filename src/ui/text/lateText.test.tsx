/*
 * Checks that a late line survives a failed load.
 */
import { Suspense } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { lateText } from './lateText';

test('a line whose library a lost signal has held back comes after all', async () => {
  // The first call rejects and later ones deliver the component, so the line can appear only if
  // the load is repeated inside lateText.
  const load = vi
    .fn(async () => () => <p>4:30 PM</p>)
    .mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const Time = lateText(load);
  const screen = await render(
    <Suspense fallback="later">
      <Time />
    </Suspense>,
  );
  await expect.element(screen.getByText('4:30 PM')).toBeVisible();
  expect(load).toHaveBeenCalledTimes(2);
});
