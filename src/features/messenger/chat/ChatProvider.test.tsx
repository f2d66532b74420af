/*
 * Checks when ChatProvider connects again by itself after a failure. The connection is replaced by
 * one that always rejects, and fake timers let half a minute pass at once. A code that begins with
 * 4 counts as a refusal and ends the tries.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { ChatProvider } from './ChatProvider';
import { chatConnection } from './chatConnection';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  { failure: 'no connection', code: 800120, retries: 3 },
  { failure: 'a refused token', code: 400302, retries: 0 },
])('after $failure, the chat tries again $retries times in half a minute', async ({ code, retries }) => {
  const connect = vi.spyOn(chatConnection, 'connect').mockRejectedValue({ code });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const credentials = { appId: 'bakery', userId: 'member-2', accessToken: 'token' };
  await renderInApp(
    <ChatProvider isEnabled {...credentials}>
      Chat
    </ChatProvider>,
  );
  await expect.poll(() => connect.mock.calls.length).toBeGreaterThan(0);
  // The first attempt is not a retry, so it is left out of the count.
  connect.mockClear();
  // With 10 seconds between tries, they fall at about 10, 20 and 30 seconds; the extra 500 ms let
  // the third one in.
  await vi.advanceTimersByTimeAsync(30_500);
  expect(connect).toHaveBeenCalledTimes(retries);
});
