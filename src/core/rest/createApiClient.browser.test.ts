/*
 * Runs the REST client against a stubbed `fetch` and checks what a call gives its caller, what the
 * host hears of it and which session it carries. A test first sets the server's answer, mostly
 * with `answerWith`, and then calls a client from `createClient`. Host events and `on401` go to
 * one list, which starts empty for every test. The callbacks are shared by all clients, so their
 * recorded calls are cleared in between.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { holdBack } from '../../../dev/api/holdBack';
import { listenToEvents } from '../bridge/bridge';
import { type ApiClientOptions, createApiClient } from './createApiClient';

/**
 * Holds callbacks next to host events, so that a test can compare their order, too.
 */
let events: [name: string, detail: unknown][];
let stopListening: () => void;
const callbacks = {
  on401: vi.fn(() => events.push(['on401', null])),
  onSessionIdReceived: vi.fn(),
  setAppError: vi.fn(),
  t: (key: string) => key,
};

beforeEach(() => {
  events = [];
  vi.clearAllMocks();
  const keep = (name: string) => (detail: unknown) => events.push([name, detail]);
  stopListening = listenToEvents({
    'global:onApiCallEnd': keep('end'),
    'global:onError': keep('error'),
    'global:onNetworkRequestFailed': keep('network'),
  });
});

afterEach(() => {
  stopListening();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const answerWith = (answer: () => Promise<Response>) => {
  const fetch = vi.fn((_request: Request) => answer());
  vi.stubGlobal('fetch', fetch);
  return fetch;
};
const createClient = (options: ApiClientOptions = {}) => createApiClient(() => options, callbacks);
/**
 * Builds a new response for each request, because a body can be read only once.
 */
const json = (body: unknown, init?: ResponseInit) => async () => Response.json(body, init);
const fail = (error: Error) => () => Promise.reject(error);

// The client tells of the end once the body is read; `on401` and the report of a refusal come
// after that. Without a connection, one network event comes before the end, and the client itself
// sends another after it. In the row for 500, the body's own `status` of "bad" gives way to the
// HTTP status, which is spread last.
test.each([
  { case: 'success', answer: json({ id: 1 }), events: ['end'], outcome: { id: 1 } },
  { case: 'an empty answer', answer: async () => new Response(''), events: ['end'], outcome: '' },
  {
    case: 'no connection',
    answer: fail(new TypeError('Failed to fetch')),
    events: ['network', 'end', 'network'],
    outcome: new Error('Internet connection error'),
  },
  {
    case: 'no connection in another web view',
    answer: fail(new TypeError('Load failed')),
    events: ['network', 'end', 'network'],
    outcome: new Error('Internet connection error'),
  },
  {
    case: 'another exception',
    answer: fail(new Error('Broken')),
    events: ['error', 'end'],
    outcome: new Error('Broken'),
  },
  {
    case: 'a wrong password, which ends no session',
    sessionId: '',
    answer: json({ errorString: 'No' }, { status: 401 }),
    events: ['end', 'error'],
    outcome: { errorString: 'No', status: 401 },
  },
  {
    case: '401',
    answer: json({ errorString: 'No' }, { status: 401 }),
    events: ['end', 'on401', 'error'],
    outcome: { errorString: 'No', status: 401 },
  },
  {
    case: '401 with a page of HTML',
    // Spreading a text would give one field per character, so the outcome shows that this page
    // adds none.
    answer: async () => new Response('<html>', { status: 401 }),
    events: ['end', 'on401', 'error'],
    outcome: { status: 401 },
  },
  {
    case: '500',
    answer: json({ status: 'bad' }, { status: 500 }),
    events: ['end', 'error'],
    outcome: { status: 500 },
  },
  {
    case: 'the page of a Wi-Fi that wants a login',
    answer: async () => new Response('<html>'),
    events: ['network', 'end', 'network'],
    outcome: new Error('Internet connection error'),
  },
  {
    case: 'no JSON',
    // Plain text with status 200 fails while it is read, before the record of the end is built.
    answer: async () => new Response('Hello'),
    events: [],
    outcome: expect.any(SyntaxError),
  },
])('$case: the host hears $events', async (row) => {
  answerWith(row.answer);
  // A row's own `sessionId` replaces `s1`: the empty one makes a call without a session, whose 401
  // must not reach `on401`.
  const outcome = await createClient({ sessionId: 's1', ...row })
    .get('posts')
    .catch((error) => error);
  expect(outcome).toEqual(row.outcome);
  expect(events.map(([name]) => name)).toEqual(row.events);
});

test('a call that nobody answers ends after 25 seconds, is taken back, and says what to do', async () => {
  vi.useFakeTimers();
  // Never settles, so nothing but the client's own time limit can end the call.
  const fetch = answerWith(() => new Promise(() => {}));
  const outcome = createClient()
    .get('posts')
    .catch((error) => error);
  await vi.advanceTimersByTimeAsync(25_000);
  expect(await outcome).toEqual(new Error('Internet connection error'));
  // The caller's error alone wouldn't show whether the request was given up or still runs.
  expect(fetch.mock.calls[0]?.[0].signal.aborted).toBe(true);
  expect(events[0]).toEqual(['network', 'Timeout']);
  expect(callbacks.setAppError).toHaveBeenCalledWith(
    'global:please-check-your-internet-connection-and-try-again',
    expect.any(Number),
  );
});

test('headers carry the session, and a call can blank them', async () => {
  const fetch = answerWith(json({}));
  const client = createClient({ sessionId: 's1', locationId: 'l1', enterpriseId: 'e1' });
  // The empty text replaces `e1`, while `undefined` leaves `l1` in place.
  await client.get('posts', { ids: ['a', 'b'], size: 20 }, { enterpriseId: '', locationId: undefined });
  const [{ url, headers }] = fetch.mock.calls[0] ?? expect.unreachable();
  expect(url).toBe(`${location.origin}/tavrin/posts?ids=a&ids=b&size=20`);
  // Iterating over `Headers` gives the names in lower case.
  expect(Object.fromEntries(headers)).toMatchObject({ sessionid: 's1', locationid: 'l1', enterpriseid: '' });
});

test('what a host has no value for goes out empty', async () => {
  const fetch = answerWith(json({}));
  // `Headers` would turn a null into the text "null". The cast gets it past the types.
  await createClient({ sessionId: 's1', enterpriseId: null as unknown as undefined }).get('posts');
  expect(fetch.mock.calls[0]?.[0].headers.get('enterpriseId')).toBe('');
});

test('the next call sends the session that an answer has named, also when the rest of that got lost', async () => {
  // The headers arrive but reading the body fails, so the new session has to be noted before that.
  const body = new ReadableStream({ start: (answer) => answer.error(new TypeError('network error')) });
  const fetch = answerWith(async () => new Response(body, { headers: { sessionId: 's2' } }));
  const client = createClient({ sessionId: 's1' });
  await expect(client.get('first')).rejects.toThrow('Internet connection');
  await client.get('second').catch(() => {});
  expect(fetch.mock.calls.map(([{ headers }]) => headers.get('sessionId'))).toEqual(['s1', 's2']);
  // The app opens its next page with it.
  expect(events.find(([name]) => name === 'end')).toEqual([
    'end',
    expect.objectContaining({ sessionId: 's2' }),
  ]);
});

test('a call that was refused because another client’s has just renewed the session goes out again', async () => {
  const { held, release } = holdBack();
  vi.stubGlobal('fetch', async ({ url, headers }: Request) => {
    if (url.endsWith('renew')) return Response.json({}, { headers: { sessionId: 's2' } });
    if (headers.get('sessionId') === 's2') return Response.json('welcome');
    await held;
    return Response.json({}, { status: 401 });
  });
  // Not awaited: its 401 is held until `renew` has brought `s2`. The second try then carries `s2`
  // and is welcome.
  const refused = createClient({ sessionId: 's1' }).get('pay');
  await createClient({ sessionId: 's1' }).get('renew');
  release();
  expect(await refused).toBe('welcome');
  expect(callbacks.on401).not.toHaveBeenCalled();
});

test('what the host may log holds no secret', async () => {
  answerWith(json({ record: { pin: 'rye' } }, { status: 400 }));
  const login = { userName: 'kim', passwordPlainText: 'bagel', tavrinProfileApi: { otp: 'brioche' } };
  // Secrets sit in the query, at the top of the body, in an object within it and in the answer, so
  // masking has to reach all four.
  await createClient({ sessionId: 'a-long-session-id-9f3c' })
    .post('login?captchaToken=muffin', login)
    .catch(() => {});
  const [[, end], ...others] = events as [[string, object], ...unknown[]];
  // The app keeps the session itself, and has to hear which one counts.
  const told = JSON.stringify([{ ...end, sessionId: undefined }, others]);
  // The user name stays readable, and the masked session keeps its last four characters.
  for (const clue of ['kim', '***9f3c']) expect(told).toContain(clue);
  for (const secret of ['rye', 'bagel', 'brioche', 'muffin', 'id-9f3c']) expect(told).not.toContain(secret);
});

test('the host hears nothing of a page that signs somebody in but that it has come', async () => {
  answerWith(async () => new Response('<input name="token" value="abc">'));
  // The `csv` format makes the client leave the body out of the record.
  await createClient({}).post('sso?token=abc', {}, undefined, 'csv');
  const told = { url: expect.stringContaining('sso?token=***'), responseBody: undefined };
  expect(events).toEqual([['end', expect.objectContaining(told)]]);
});

test('a read-only screen reads and refuses to write, without a word to the host', async () => {
  answerWith(json({}));
  const client = createClient({ disallowMutatingRequests: true });
  // The client refuses before it sends anything, so there is no end to tell of either.
  await expect(client.post('posts', {})).rejects.toThrow('Mutating requests are not allowed');
  expect(events).toEqual([]);
  await client.get('posts');
});
