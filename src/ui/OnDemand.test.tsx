import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { OnDemand } from './OnDemand';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a part whose code could not be fetched comes once the signal is back and somebody sees the page', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const load = vi.fn().mockRejectedValueOnce(new Error('No signal')).mockResolvedValue('The form');
  const screen = await render(
    <OnDemand load={load} fallback="Loading">
      {(text: string) => text}
    </OnDemand>,
  );
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  await expect.element(screen.getByText('Loading')).toBeVisible();
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  await vi.runAllTimersAsync();
  expect(load).toHaveBeenCalledOnce();
  hidden.mockReturnValue(false);
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(screen.getByText('The form')).toBeVisible();
});
