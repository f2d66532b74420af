import { afterEach, expect, test, vi } from 'vitest';
import { askEarly, fetchAnswer } from './earlyAnswers';

afterEach(() => void vi.unstubAllGlobals());

test('a call whose early answer never comes ends when its own time is up', async () => {
  vi.stubGlobal('fetch', (request: Request | string) =>
    request instanceof Request ? Promise.reject(request.signal.reason) : new Promise(() => {}),
  );
  const url = `${location.origin}/tavrin/posts`;
  askEarly(url, new Headers());
  const call = fetchAnswer(new Request(url, { signal: AbortSignal.timeout(10) }));
  await expect(call).rejects.toThrow('timed out');
});
