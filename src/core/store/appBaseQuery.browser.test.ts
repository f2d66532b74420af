import type { BaseQueryApi } from '@reduxjs/toolkit/query';
import { HttpResponse } from 'msw';
import { expect, test, vi } from 'vitest';
import { rest } from '../../../dev/api/rest';
import { startStandInApi } from '../../../dev/api/testApi';
import { type AppRequest, appBaseQuery } from './appBaseQuery';

/**
 * The two location ids differ on purpose: the expected header `loc` shows that the business wins
 * over `locationId`.
 */
const app = {
  sessionId: 'mine',
  locationId: 'loc-old',
  enterpriseId: 'ent',
  business: { businessId: 'loc' },
};

/**
 * There is no `extra` here, so `appBaseQuery` finds no session to notify and skips those calls.
 */
const queryApi = (more: object = {}) =>
  ({
    getState: () => ({ app: { ...app, ...more } }),
    signal: new AbortController().signal,
  }) as unknown as BaseQueryApi;

const call = async (request: string | AppRequest) => appBaseQuery(request, queryApi(), {});

test('a call goes below the API base in the session of the store, with its own headers over it', async () => {
  const api = startStandInApi();
  api.override(rest.post('a/b', () => HttpResponse.json({ ok: 1 })));
  const answer = await call({
    url: '/a/b?sort=x',
    method: 'POST',
    params: { ids: ['1', '2'], all: true, none: undefined },
    headers: { enterpriseId: '', sessionId: undefined },
    body: [1],
  });
  // The empty `enterpriseId` replaces the session's, while the undefined `sessionId` leaves `mine`
  // in place. In the address, `params` continue the query that is already there: the list repeats
  // its name and `none` is dropped.
  expect(answer.data).toEqual({ ok: 1 });
  expect(api.requests[0]).toMatchObject({
    headers: { sessionid: 'mine', enterpriseid: '', locationid: 'loc', 'content-type': 'application/json' },
    body: [1],
  });
  expect(answer.meta?.request.url).toMatch(/\/tavrin\/a\/b\?sort=x&ids=1&ids=2&all=true$/);
});

// Only the origin decides: the second address is whole too, but shares the API's origin and so
// carries the session. `fetch` is replaced to catch the very `Request` that would have been sent.
test.each([
  { address: 'https://elsewhere.example/functions?a=1', sessionId: null },
  { address: `${location.origin}/tavrin/functions?a=1`, sessionId: 'mine' },
])('$address stays as it is, and is told the session $sessionId', async ({ address, sessionId }) => {
  const fetch = vi.fn(async (_request: Request) => Response.json([]));
  vi.stubGlobal('fetch', fetch);
  await call(address);
  vi.unstubAllGlobals();
  const [{ url, headers }] = fetch.mock.calls[0] ?? expect.unreachable();
  expect(url).toBe(address);
  expect(headers.get('sessionId')).toBe(sessionId);
});

// The browser adds the boundary itself when it serialises the form. A content type set beforehand
// would lack it, and the server couldn't split the parts.
test('a form travels as a form', async () => {
  const api = startStandInApi();
  api.override(rest.post('upload', () => HttpResponse.json({})));
  const body = new FormData();
  body.append('file', new File(['x'], 'a.txt'));
  await call({ url: 'upload', method: 'POST', body });
  expect(api.requests[0]?.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
});

// HTML is judged by its status: with 502 the status is kept and the page dropped, with 200 it
// counts as no answer at all. Plain text did arrive from a server, so it is a parsing error
// instead.
test.each([
  {
    answer: HttpResponse.json({ errorString: 'No' }, { status: 403 }),
    error: { status: 403, data: { errorString: 'No' } },
  },
  { answer: HttpResponse.html('<h1>Down</h1>', { status: 502 }), error: { status: 502, data: undefined } },
  { answer: HttpResponse.text('Hello'), error: { status: 'PARSING_ERROR' } },
  { answer: HttpResponse.html('<h1>Sign in to our Wi-Fi</h1>'), error: { status: 'FETCH_ERROR' } },
  { answer: HttpResponse.error(), error: { status: 'FETCH_ERROR' } },
])('a failure gives $error', async ({ answer, error }) => {
  startStandInApi().override(rest.get('a', () => answer));
  expect((await call('a')).error).toMatchObject(error);
});

test('a read-only screen searches with a POST and changes nothing', async () => {
  const api = startStandInApi();
  api.override(rest.post('search', () => HttpResponse.json([])));
  const send = (type: 'query' | 'mutation') =>
    appBaseQuery(
      { url: 'search', method: 'POST' },
      { ...queryApi({ disallowMutatingRequests: true }), type },
      {},
    );
  // Both calls are the same POST and differ only in `type`. The single request counted at the end
  // shows that the mutation was turned down before anything was sent.
  expect(await send('query')).toMatchObject({ data: [] });
  expect(await send('mutation')).toMatchObject({ error: { status: 'CUSTOM_ERROR' } });
  expect(api.requests).toHaveLength(1);
});
