import { afterEach, expect, test, vi } from 'vitest';
import { askEarly, fetchAnswer, readEarlyAnswer, renewAskers } from './earlyAnswers';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a call whose early answer never comes ends when its own time is up', async () => {
  vi.stubGlobal('fetch', (request: Request | string) =>
    request instanceof Request ? Promise.reject(request.signal.reason) : new Promise(() => {}),
  );
  const url = `${location.origin}/tavrin/posts`;
  askEarly(url, new Headers());
  const call = fetchAnswer(new Request(url, { signal: AbortSignal.timeout(10) }));
  await expect(call).rejects.toThrow('timed out');
});

test('a call whose early answer has not come in all its time fails with it, instead of waiting as long again', async () => {
  vi.stubGlobal('fetch', async (request: Request | string) => {
    if (request instanceof Request) return Response.json('late');
    throw new DOMException('signal timed out', 'TimeoutError');
  });
  const url = `${location.origin}/tavrin/roles`;
  askEarly(url, new Headers());
  await expect(fetchAnswer(new Request(url))).rejects.toThrow('Timeout');
});

test('an early answer is for the one who asked, also in a renewed session, and serves one call', async () => {
  vi.stubGlobal('fetch', async (request: Request | string) =>
    Response.json(request instanceof Request ? 'late' : 'early'),
  );
  const url = `${location.origin}/tavrin/preferences`;
  await askEarly(url, new Headers({ sessionId: 'ann', locationId: 'pier' }));
  const read = (headers: Record<string, string>) => readEarlyAnswer(url, new Headers(headers));
  expect(read({ sessionId: 'bo', locationId: 'pier' })).toBeUndefined();
  expect(read({ sessionId: 'ann', locationId: 'sunset' })).toBeUndefined();
  renewAskers('ann', 'ann again');
  const headers = { sessionId: 'ann again', locationId: 'pier' };
  expect(read(headers)).toBe('early');

  const call = async () => (await fetchAnswer(new Request(url, { headers }))).json();
  expect([await call(), await call()]).toEqual(['early', 'late']);
  expect(read(headers)).toBeUndefined();
});

test('what is asked early because of an early answer goes out before the screen asks for the same', async () => {
  const sent: string[] = [];
  vi.stubGlobal('fetch', async (request: Request | string) => {
    sent.push(request instanceof Request ? 'late' : 'early');
    return Response.json('period');
  });
  const url = (path: string) => `${location.origin}/tavrin/${path}`;
  const early = askEarly(url('periods'), new Headers()).then(() => askEarly(url('sheets'), new Headers()));
  await fetchAnswer(new Request(url('periods')));
  await Promise.all([early, fetchAnswer(new Request(url('sheets')))]);
  expect(sent).toEqual(['early', 'early']);
});

test('widgets that open together share one request: each takes its answer once, and learns of a renewed session', async () => {
  const sent: string[] = [];
  vi.stubGlobal('fetch', async (request: Request | string) => {
    sent.push(request instanceof Request ? 'late' : 'early');
    return Response.json(sent.at(-1), { headers: { sessionId: 'ann again' } });
  });
  const url = `${location.origin}/tavrin/business`;
  const headers = { sessionId: 'ann' };
  const widgets = [{ renew: vi.fn() }, { renew: vi.fn() }];
  const asked = widgets.map((widget) => askEarly(url, new Headers(headers), widget));
  const calls = [1, 2, 3].map(async () => (await fetchAnswer(new Request(url, { headers }))).json());
  expect(await Promise.all([...asked, ...calls])).toEqual(['early', 'early', 'early', 'early', 'late']);
  expect(sent).toEqual(['early', 'late']);
  for (const { renew } of widgets) expect(renew).toHaveBeenCalledWith('ann', 'ann again');
});

test.each([
  {
    later: 'once something has been changed',
    pass: (url: string) => fetchAnswer(new Request(url, { method: 'POST' })),
  },
  { later: 'a while after the first widget', pass: () => vi.setSystemTime(Date.now() + 5000) },
])('$later, nobody takes an early answer that another widget has left', async ({ pass }) => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.stubGlobal('fetch', async (request: Request | string) =>
    Response.json(request instanceof Request ? 'late' : 'early'),
  );
  const url = `${location.origin}/tavrin/clocks`;
  await Promise.all(
    [{ renew: vi.fn() }, { renew: vi.fn() }].map((widget) => askEarly(url, new Headers(), widget)),
  );
  const call = async () => (await fetchAnswer(new Request(url))).json();
  expect(await call()).toBe('early');
  await pass(url);
  expect(readEarlyAnswer(url, new Headers())).toBeUndefined();
  expect(await call()).toBe('late');
});

test('an early page of a Wi-Fi login answers no later call', async () => {
  vi.stubGlobal('fetch', async (request: Request | string) =>
    request instanceof Request ? Response.json('late') : new Response('<h1>Sign in to the Wi-Fi</h1>'),
  );
  const url = `${location.origin}/tavrin/feed`;
  await askEarly(url, new Headers());
  expect(await (await fetchAnswer(new Request(url))).json()).toBe('late');
});
