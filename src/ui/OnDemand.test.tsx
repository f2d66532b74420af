import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { OnDemand } from './OnDemand';

afterEach(() => void vi.useRealTimers());

test('a part whose code could not be fetched comes once the signal is back', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const load = vi.fn().mockRejectedValueOnce(new Error('No signal')).mockResolvedValue('The form');
  const screen = await render(
    <OnDemand load={load} fallback="Loading">
      {(text: string) => text}
    </OnDemand>,
  );
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  await expect.element(screen.getByText('Loading')).toBeVisible();
  vi.runAllTimers();
  await expect.element(screen.getByText('The form')).toBeVisible();
});
