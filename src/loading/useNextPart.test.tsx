/*
 * Drives the queue of code to load ahead with simulated timers, so that its quiet second and the
 * pause after a failure pass without real waiting.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { countCall } from './callsUnderWay';
import { useNextPart } from './useNextPart';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('what the next tap needs comes once nobody waits for an answer any more, and again when it got lost', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  let answer = (_: Response) => {};
  // This call stays open until `answer` runs, so `isCalling` holds the queue back.
  countCall(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const load = vi.fn(async () => {});
  const lost = vi.fn(async () => {}).mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await renderHook(() => {
    useNextPart(lost);
    useNextPart(load);
  });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(lost).not.toHaveBeenCalled();

  answer(new Response());
  await vi.advanceTimersByTimeAsync(10_000);
  // The first try rejects, and the second follows after the retry pause within the same ten
  // seconds.
  expect(lost).toHaveBeenCalledTimes(2);
  expect(load).toHaveBeenCalledOnce();
});

test('people who save data, and those who have left the screen, pay for nothing that they don’t use', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const load = vi.fn(async () => {});
  const { unmount } = await renderHook(() => useNextPart(load));
  // Leaving before the quiet second is over takes the part out of the queue again.
  await unmount();
  vi.spyOn(navigator as unknown as { connection: object }, 'connection', 'get').mockReturnValue({
    saveData: true,
  });
  await renderHook(() => useNextPart(load));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(load).not.toHaveBeenCalled();
});
