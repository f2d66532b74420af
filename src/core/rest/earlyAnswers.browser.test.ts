/*
 * Checks when a screen's call takes the answer of an earlier request and when it goes out itself.
 * The stubbed `fetch` tells the two apart by the `late` header, which only `buildLate` adds, so
 * "early" in a result means that the answer was reused. The kept answers outlive a test, so the
 * tests ask for paths of their own.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { findLatestSession, noteRenewal } from '../session/renewals';
import { askEarly, fetchAnswer, readEarlyAnswer } from './earlyAnswers';

/** The screen's own call, which these tests tell from the early one by its header. */
const buildLate = (
  url: string,
  { headers, ...init }: { headers?: object; method?: string } & RequestInit = {},
) => new Request(url, { ...init, headers: { ...headers, late: 'yes' } });
const tell = (request: Request) => (request.headers.has('late') ? 'late' : 'early');

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a call whose early answer never comes ends when its own time is up', async () => {
  // The early request never settles. When the 10 ms are up, the screen's call stops waiting for it
  // and is sent with its aborted signal, whose reason it fails with.
  vi.stubGlobal('fetch', (request: Request) =>
    tell(request) === 'late' ? Promise.reject(request.signal.reason) : new Promise(() => {}),
  );
  const url = `${location.origin}/tavrin/posts`;
  askEarly(url, new Headers());
  const call = fetchAnswer(buildLate(url, { signal: AbortSignal.timeout(10) }));
  await expect(call).rejects.toThrow('timed out');
});

test('a call whose early answer has not come in all its time fails with it, instead of waiting as long again', async () => {
  vi.stubGlobal('fetch', async (request: Request) => {
    if (tell(request) === 'late') return Response.json('late');
    throw new DOMException('signal timed out', 'TimeoutError');
  });
  const url = `${location.origin}/tavrin/roles`;
  // Not awaited: a failed answer is dropped once it is read, and the call would then go out and
  // get "late".
  askEarly(url, new Headers());
  await expect(fetchAnswer(buildLate(url))).rejects.toThrow('Timeout');
});

test('an early answer is for the one who asked, also in a renewed session, and serves one call', async () => {
  vi.stubGlobal('fetch', async (request: Request) => Response.json(tell(request)));
  const url = `${location.origin}/tavrin/preferences`;
  await askEarly(url, new Headers({ sessionId: 'ann', locationId: 'pier' }));
  const read = (headers: Record<string, string>) => readEarlyAnswer(url, new Headers(headers));
  expect(read({ sessionId: 'bo', locationId: 'pier' })).toBeUndefined();
  expect(read({ sessionId: 'ann', locationId: 'sunset' })).toBeUndefined();
  // Links the two sessions, so the answer asked for as `ann` now fits a call of `ann again`.
  // Reading it below doesn't use it up; only `fetchAnswer` does.
  await noteRenewal('ann', 'ann again');
  const headers = { sessionId: 'ann again', locationId: 'pier' };
  expect(read(headers)).toBe('early');

  const call = async () => (await fetchAnswer(buildLate(url, { headers }))).json();
  expect([await call(), await call()]).toEqual(['early', 'late']);
  expect(read(headers)).toBeUndefined();
});

test('what is asked early because of an early answer goes out before the screen asks for the same', async () => {
  const sent: string[] = [];
  vi.stubGlobal('fetch', async (request: Request) => {
    sent.push(tell(request));
    return Response.json('period');
  });
  const url = (path: string) => `${location.origin}/tavrin/${path}`;
  // Asks for the sheets as soon as the periods are read. The screen's call for the periods
  // resolves only after that, so its own call for the sheets finds the early one.
  const early = askEarly(url('periods'), new Headers()).then(() => askEarly(url('sheets'), new Headers()));
  await fetchAnswer(buildLate(url('periods')));
  await Promise.all([early, fetchAnswer(buildLate(url('sheets')))]);
  expect(sent).toEqual(['early', 'early']);
});

test('widgets that open together share one request: each takes its answer once, and a renewed session counts for all', async () => {
  const sent: string[] = [];
  vi.stubGlobal('fetch', async (request: Request) => {
    sent.push(tell(request));
    return Response.json(sent.at(-1), { headers: { sessionId: 'ann again' } });
  });
  const url = `${location.origin}/tavrin/business`;
  const headers = { sessionId: 'ann' };
  // Two separate objects, because the same asker asking twice would send a second request.
  const widgets = [{}, {}];
  const asked = widgets.map((widget) => askEarly(url, new Headers(headers), widget));
  // Two widgets have asked, so two answers can be taken. The third call finds none left and goes
  // out itself.
  const calls = [1, 2, 3].map(async () => (await fetchAnswer(buildLate(url, { headers }))).json());
  expect(await Promise.all([...asked, ...calls])).toEqual(['early', 'early', 'early', 'early', 'late']);
  expect(sent).toEqual(['early', 'late']);
  expect(findLatestSession('ann')).toBe('ann again');
});

test.each([
  {
    later: 'once something has been changed',
    pass: (url: string) => fetchAnswer(buildLate(url, { method: 'POST' })),
  },
  { later: 'a while after the first widget', pass: () => vi.setSystemTime(Date.now() + 5000) },
])('$later, nobody takes an early answer that another widget has left', async ({ pass }) => {
  // Only the clock is faked; promises and other timers run as usual.
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.stubGlobal('fetch', async (request: Request) => Response.json(tell(request)));
  const url = `${location.origin}/tavrin/clocks`;
  // With two askers, the first call leaves one answer waiting. Five seconds later it is still
  // fresh, under 15 seconds, but past the 3 seconds for sharing.
  await Promise.all([{}, {}].map((widget) => askEarly(url, new Headers(), widget)));
  const call = async () => (await fetchAnswer(buildLate(url))).json();
  expect(await call()).toBe('early');
  await pass(url);
  expect(readEarlyAnswer(url, new Headers())).toBeUndefined();
  expect(await call()).toBe('late');
});

test('an early page of a Wi-Fi login answers no later call', async () => {
  vi.stubGlobal('fetch', async (request: Request) =>
    tell(request) === 'late' ? Response.json('late') : new Response('<h1>Sign in to the Wi-Fi</h1>'),
  );
  const url = `${location.origin}/tavrin/feed`;
  // Awaited, so that the page has already failed to parse and its answer is gone when the screen
  // calls.
  await askEarly(url, new Headers());
  expect(await (await fetchAnswer(buildLate(url))).json()).toBe('late');
});
