import { onTestFinished, vi } from 'vitest';

/** Plays somebody who puts the phone away now, and looks at the page again after so many milliseconds. */
export function comeBackAfter(awayMs: number) {
  const isAway = vi.spyOn(document, 'hidden', 'get');
  const clock = vi.spyOn(Date, 'now');
  onTestFinished(() => {
    isAway.mockRestore();
    clock.mockRestore();
  });
  const look = (isHidden: boolean) => {
    isAway.mockReturnValue(isHidden);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  look(true);
  // From here on the clock runs as it does, and that much ahead.
  const aheadMs = Date.now() + awayMs - performance.now();
  clock.mockImplementation(() => performance.now() + aheadMs);
  look(false);
}
