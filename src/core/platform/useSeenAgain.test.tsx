/*
 * Checks the two occasions for loading anew: a return to the page after at least the given time,
 * and a new value in `DrawingContext`.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { DrawingContext, useSeenAgain } from './useSeenAgain';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function lookAway(isHidden: boolean) {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(isHidden);
  document.dispatchEvent(new Event('visibilitychange'));
}

test('what is old loads anew when the page is seen after a while, and when the app draws the screen again', async () => {
  // Other timers stay real, so that rendering and waiting go on as usual.
  vi.useFakeTimers({ toFake: ['Date'] });
  const loadAnew = vi.fn();
  let drawing = 1;
  const { rerender } = await renderHook(() => useSeenAgain(loadAnew, 60_000), {
    wrapper: ({ children }) => <DrawingContext value={drawing}>{children}</DrawingContext>,
  });
  lookAway(true);
  // One second short of the 60,000 ms limit; the second absence reaches it exactly, and counts.
  vi.advanceTimersByTime(59_000);
  lookAway(false);
  expect(loadAnew).not.toHaveBeenCalled();

  lookAway(true);
  vi.advanceTimersByTime(60_000);
  lookAway(false);
  expect(loadAnew).toHaveBeenCalledTimes(1);

  // The page stays visible and no time passes here, so the second call comes from the new value.
  drawing = 2;
  await rerender();
  expect(loadAnew).toHaveBeenCalledTimes(2);
});
