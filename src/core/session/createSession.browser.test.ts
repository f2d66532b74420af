/*
 * Runs sessions from `createSession` against a stubbed `fetch` and checks their state, their
 * requests and the events that the host hears. `startSession` sets up the stub, starts the session
 * and lists the paths that it asks for. Where the order of answers matters, a test holds one back
 * with `holdBack` and releases it after something else has happened. Several sessions in one test
 * are several screens of the same page, which learn of each other's renewals and refusals.
 */
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { holdBack } from '../../../dev/api/holdBack';
import { dispatchIntegrationEvent, listenToEvents } from '../bridge/bridge';
import { getApiBase } from '../rest/apiBase';
import { readCookie } from '../storage/cookies';
import { createSession, type Session } from './createSession';
import { keepRenewal } from './keptRenewals';
import { keepSessionCookie, removeSessionCookie } from './sessionCookie';
import type { AppState } from './sessionRecords';

/**
 * The key is a part of the address. The function runs once per matching request, so it can answer
 * differently each time.
 */
type Answers = Record<string, (url: string) => Response | Promise<Response>>;

const LOGIN = {
  user: {
    userName: 'kim',
    tavrinProfileApi: { tavrinProfileId: 'p1' },
    userPermissions: { permissionNames: ['send.post'] },
  },
  enterprise: { name: 'Harbor' },
  userAccountQueryResponse: { employments: [{ title: 'Cook' }] },
};
/**
 * What the server says unless a test has an answer of its own.
 */
const ANSWERS: Answers = {
  relogin: () => Response.json(LOGIN),
  // Takes the location from the end of the path, so any location loads, each under the name `Pier
  // 4`.
  getBusiness: (url) =>
    Response.json({ businessId: url.split('/').pop(), name: 'Pier 4', firstDayOfWeek: 2 }),
};

/**
 * Ends the session that was started last. A test that starts several has to see to the earlier
 * ones itself.
 */
let end = () => {};
/**
 * What `applyCalendar` waits for. It is read at the call, so a test can put a pending promise here
 * before it starts a session.
 */
let calendar = Promise.resolve();
afterEach(() => {
  end();
  vi.unstubAllGlobals();
});

const EVERYTHING = { needsSession: true, needsProfileInfo: true, needsBusinessInfo: true };

/**
 * Starts a session as `s1` at `l1` that needs everything, unless `hostOptions` say otherwise.
 * Returns at once, while loading goes on, so tests poll the state. `requests` is the live list and
 * goes on growing.
 */
function startSession(hostOptions: Partial<AppState>, answers: Answers = {}) {
  const requests: string[] = [];
  // There is one `fetch` for the whole page: the stub of a later `startSession` replaces this one
  // for earlier sessions, too.
  vi.stubGlobal('fetch', async (input: Request | string) => {
    const { url } = new Request(input);
    requests.push(new URL(url).pathname);
    // Built anew for each request, so a test may still change `answers` while the session runs.
    // Its entries come first and win: `getBusiness/slow` is found before the general
    // `getBusiness`.
    const known = [...Object.entries(answers), ...Object.entries(ANSWERS)];
    const [, answer] = known.find(([part]) => url.includes(part)) ?? [];
    // A path that nobody has provided for gets a network error, not an empty answer.
    return answer?.(url) ?? Response.error();
  });
  const session = createSession(
    { sessionId: 's1', locationId: 'l1', ...EVERYTHING, ...hostOptions },
    { t: (key) => key, applyCalendar: () => calendar },
  );
  end = session.end;
  session.startLoading();
  return { session, requests };
}

test('the person and the business load, and the host can follow', async () => {
  const marks: unknown[] = [];
  const stopListening = listenToEvents({ 'global:performance': (mark) => marks.push(mark) });
  const { session } = startSession({});
  await expect.poll(() => session.getState().businessLoaded).toBe(true);
  // The profile is put together from several places: `userName` from the user, `tavrinProfileId`
  // from the record nested in it, `jobTitle` from the first employment.
  expect(session.getState()).toMatchObject({
    profile: { tavrinProfileId: 'p1', userName: 'kim', jobTitle: 'Cook', permissionNames: ['send.post'] },
    enterpriseData: { name: 'Harbor' },
    business: { name: 'Pier 4' },
  });
  // The whole list in its order: the host is told that the business starts to load after the
  // relogin has come, even though its request may go out sooner.
  expect(marks).toEqual([
    'Start loading main data',
    'Relogin loaded',
    'Business: start loading',
    'Business: loaded',
  ]);
  stopListening();
});

test.each([
  { case: 'nothing is needed', options: { needsProfileInfo: false, needsBusinessInfo: false }, requests: [] },
  {
    case: 'there is no session',
    options: { sessionId: undefined, needsBusinessInfo: false },
    requests: [],
  },
  {
    case: 'the host passed the business',
    options: { relyOnPassedSetup: true, business: { businessId: 'l9', firstDayOfWeek: 0 } },
    requests: ['/tavrin/authentication/relogin'],
  },
])('when $case, only $requests is asked', async ({ options, requests: expected }) => {
  const { requests } = startSession(options);
  // There is no sign to wait for when a call must not happen, so a wrong one gets 20 ms to go out.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(requests).toEqual(expected);
});

test('an enterprise that the server leaves null is absent, as screens expect it', async () => {
  const { session } = startSession({}, { relogin: () => Response.json({ ...LOGIN, enterprise: null }) });
  await expect.poll(() => session.getState().profile).toBeDefined();
  expect(session.getState().enterpriseData).toBeUndefined();
});

test('the business that the host passed is not taken for that of another location', async () => {
  // Its id `l9` differs from the session's location `l1`. The passed record counts nevertheless,
  // until the host names another location.
  const business = { businessId: 'l9', firstDayOfWeek: 0, name: 'Passed' };
  const { session } = startSession({ relyOnPassedSetup: true, business });
  await expect.poll(() => session.getState()).toMatchObject({ businessLoaded: true, business });
  dispatchIntegrationEvent('global:businessChanged', { businessId: 'l2' });
  await expect.poll(() => session.getState().business?.name).toBe('Pier 4');
});

test('the location chosen last stays, whatever order the answers come in', async () => {
  const { held, release } = holdBack();
  // Has no name, unlike the answer for `quick`, so the two can be told apart in the state.
  const slow = held.then(() => Response.json({ businessId: 'slow' }));
  const { session } = startSession({}, { 'getBusiness/slow': () => slow });
  await expect.poll(() => session.getState().businessLoaded).toBe(true);
  document.dispatchEvent(new CustomEvent('global:businessChanged', { detail: { businessId: 'slow' } }));
  document.dispatchEvent(new CustomEvent('global:businessChanged', { detail: { businessId: 'quick' } }));
  await expect.poll(() => session.getState().business?.name).toBe('Pier 4');
  release();
  await slow;
  // Lets the session deal with the late answer first. Without the pause the check could pass
  // before any harm is done.
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(session.getState()).toMatchObject({ businessLoaded: true, business: { businessId: 'quick' } });
});

test('a refresh that began before the profile was saved does not bring the older one back', async () => {
  let answer = () => Response.json(LOGIN);
  const { session } = startSession({}, { relogin: () => answer() });
  await expect.poll(() => session.getState().businessLoaded).toBe(true);
  // The profile changes while the relogin is under way, and that relogin still answers `kim`. Any
  // later one answers `kimberly`, as a server would after saving.
  answer = () => {
    session.dispatch({ type: 'update profile', data: { userName: 'kimberly' } });
    answer = () => Response.json({ ...LOGIN, user: { ...LOGIN.user, userName: 'kimberly' } });
    return Response.json(LOGIN);
  };
  await session.loadMainData(true);
  expect(session.getState().profile?.userName).toBe('kimberly');
});

test('a 401 ends the session once, and nothing loads or comes back after it', async () => {
  const { held, release } = holdBack();
  const late = held.then(() => Response.json(LOGIN));
  const refuse = () => Response.json({}, { status: 401 });
  const on401 = vi.fn();
  onTestFinished(listenToEvents({ 'global:on401': on401 }));
  const { session, requests } = startSession({}, { relogin: () => late, posts: refuse });
  // Two calls are refused together, and a third goes out once the session has ended: three
  // occasions for `global:on401`, which may be heard once.
  await Promise.allSettled([session.api.get('posts'), session.api.get('posts')]);
  await session.api.get('posts').catch(() => {});
  // The relogin succeeds after the end. Its profile must not get into the state.
  release();
  await late;
  dispatchIntegrationEvent('global:businessChanged', { businessId: 'l2' });
  await session.loadMainData(true);
  await new Promise((resolve) => setTimeout(resolve, 10));
  // The message of an ended session stays, whatever is dispatched as an error afterwards.
  session.dispatch({ type: 'set app error', data: 'A late failure' });
  expect(session.getState()).toMatchObject({
    sessionId: undefined,
    profile: undefined,
    appError: 'global:session-ended',
  });
  await session.askEarly('switches');
  expect(on401).toHaveBeenCalledOnce();
  // The business is asked for ahead of the relogin, and its path shows up once. The change to
  // `l2`, the forced `loadMainData` and the early `switches` add nothing, because there is no
  // session any more.
  const early = '/tavrin/business/getBusiness/l1';
  expect(requests.filter((path) => !path.endsWith('posts'))).toEqual([
    early,
    '/tavrin/authentication/relogin',
  ]);
});

test('the job of a renewed session is still the current one', async () => {
  // One job has no session and must stay without one; the other has the session that is about to
  // be renewed.
  const employments = [{ enterpriseId: 'e1' }, { enterpriseId: 'e2', sessionId: 'job' }];
  const { session } = startSession(
    { sessionId: 'job' },
    {
      relogin: () => Response.json({ ...LOGIN, userAccountQueryResponse: { employments } }),
      renew: () => Response.json({}, { headers: { sessionId: 'renewedJob' } }),
    },
  );
  await expect.poll(() => session.getState().employments).toEqual(employments);
  // Any answer can renew the session: it names the new one in its `sessionId` header.
  await session.api.get('renew');
  expect(session.getState()).toMatchObject({
    sessionId: 'renewedJob',
    employments: [{ enterpriseId: 'e1' }, { enterpriseId: 'e2', sessionId: 'renewedJob' }],
  });
});

test('a refused session ends on all screens of the page, and the app hears it once', async () => {
  const refuse = () => new Response(null, { status: 401 });
  const told = vi.fn();
  onTestFinished(listenToEvents({ 'global:on401': told }));
  const { session: other } = startSession({ sessionId: 'shared' });
  onTestFinished(other.end);
  // Its stub now answers for `other` as well, so both screens are refused.
  const { session } = startSession({ sessionId: 'shared' }, { feed: refuse });
  await Promise.allSettled([session, other].map(({ api }) => api.get('feed')));
  expect(other.getState()).toMatchObject({ sessionId: undefined, appError: 'global:session-ended' });
  expect(told).toHaveBeenCalledOnce();
});

test('a session that is renewed for one screen is renewed for the others of the page, also for later ones', async () => {
  const answers = { renew: () => Response.json({}, { headers: { sessionId: 'renewed' } }) };
  const { session: other } = startSession({ sessionId: 'shared' });
  onTestFinished(other.end);
  // Has a session of its own, and shows that a renewal reaches just the screens with the same one.
  const { session: stranger } = startSession({ sessionId: 'strange' });
  onTestFinished(stranger.end);
  const { session } = startSession({ sessionId: 'shared' }, answers);
  await session.api.get('renew');
  // The app goes on passing the session that has been renewed.
  const { session: later } = startSession({ sessionId: 'shared' });
  // Read without waiting: `later` was started with `shared` and has to know the renewed session
  // from the start.
  const ids = [session, other, later, stranger].map(({ getState }) => getState().sessionId);
  expect(ids).toEqual(['renewed', 'renewed', 'renewed', 'strange']);
});

test.each([
  { case: 'has been renewed', answer: { id: 1 }, begin: (session: Session) => session.api.get('renew') },
  {
    case: 'is just being renewed',
    answer: { id: 1 },
    // `void` lets `begin` return at once, so the refusal comes first and the renewal some 20 ms
    // later. `isOutdated` in `trackSession` waits up to 1000 ms for such a renewal before the
    // refusal counts.
    begin: async (session: Session) => void setTimeout(() => session.api.get('renew'), 20),
  },
  {
    case: 'an early answer has renewed',
    answer: { id: 1 },
    begin: (session: Session) => session.askEarly('renew'),
  },
  {
    case: 'has given way to another',
    answer: { status: 401 },
    // A session set from outside is another sign-in, not a renewal. The call isn't repeated in it,
    // and the caller gets the 401.
    begin: async (session: Session) => session.setSessionId('s2'),
  },
])('a 401 to a session that $case ends nothing', async ({ answer, begin }) => {
  const on401 = vi.fn();
  onTestFinished(listenToEvents({ 'global:on401': on401 }));
  const { held, release } = holdBack();
  const refused = held.then(() => Response.json({}, { status: 401 }));
  // The first call to `posts` gets the refusal that is held back, its repetition gets `{ id: 1 }`,
  // and a third would fail.
  const answers = [() => refused, () => Response.json({ id: 1 })];
  const { session } = startSession(
    {},
    {
      posts: () => answers.shift()?.() ?? Response.error(),
      renew: () => Response.json({}, { headers: { sessionId: 's2' } }),
    },
  );
  // The failure becomes a plain value, so one check serves the rows that succeed and the one that
  // doesn't.
  const late = session.api.get('posts').catch((error) => error);
  await begin(session);
  release();
  expect(await late).toEqual(answer);
  // Holds in each row: `s2` is the name of the renewed session and also of the one that is set.
  expect(session.getState()).toMatchObject({ sessionId: 's2' });
  expect(on401).not.toHaveBeenCalled();
});

test('a late failure of an earlier session does not cover the one that has begun', async () => {
  const { held, release } = holdBack();
  const refused = held.then(() => Response.json({}, { status: 401 }));
  const answers = [refused];
  // The first relogin takes the held refusal out of the list, and later ones find it empty and get
  // `LOGIN`.
  const { session } = startSession({}, { relogin: () => answers.pop() ?? Response.json(LOGIN) });
  session.setSessionId('s2');
  await expect.poll(() => session.getState().businessLoaded).toBe(true);
  release();
  await refused;
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(session.getState()).toMatchObject({ sessionId: 's2', profile: { userName: 'kim' } });
  // Falsy rather than false: the field may never have been set.
  expect(session.getState().appError).toBeFalsy();
});

test('a location that fails to load gives way to the next one', async () => {
  const refuse = () => Response.json({}, { status: 404 });
  // Names the location in the key, so that `l1` and `l2` load as usual.
  const { session } = startSession({}, { 'getBusiness/closed': refuse });
  await expect.poll(() => session.getState().businessLoaded).toBe(true);
  dispatchIntegrationEvent('global:businessChanged', { businessId: 'closed' });
  // `true` covers the screen without a text of its own.
  await expect.poll(() => session.getState().appError).toBe(true);
  dispatchIntegrationEvent('global:businessChanged', { businessId: 'l2' });
  await expect.poll(() => session.getState()).toMatchObject({ businessLoaded: true, appError: false });
});

test.each([
  { missing: 'session', event: 'global:on401', appError: 'global:session-ended' },
  { missing: 'location', event: 'global:onError', appError: 'global:location-missing' },
] as const)(
  'without a $missing, the person and the host hear of it',
  async ({ missing, event, appError }) => {
    const hear = vi.fn();
    onTestFinished(listenToEvents({ [event]: hear }));
    // Makes `sessionId` or `locationId` out of the row's word, and takes away the value that
    // `startSession` would fill in.
    const { session } = startSession({ [`${missing}Id`]: undefined });
    await expect.poll(() => session.getState().appError).toBe(appError);
    expect(hear).toHaveBeenCalledOnce();
  },
);

test('only a call that was sent since then shows that a lost connection is back', async () => {
  const { held, release } = holdBack();
  const slow = held.then(() => Response.json({}));
  const { session } = startSession(
    { needsProfileInfo: false, needsBusinessInfo: false },
    {
      slow: () => slow,
      posts: () => Response.json({}),
      lost: () => Promise.reject(new Error('Failed to fetch')),
    },
  );
  // Sent before the connection is lost and answered after it. Such an answer says nothing about
  // the connection now, so the message has to stay.
  const underWay = session.api.get('slow');
  await session.api.get('lost').catch(() => {});
  release();
  await underWay;
  expect(session.getState().appError).toMatch('internet-connection');
  // Calls are compared by the time they were sent, so the next one needs a clearly later time than
  // the loss.
  await new Promise((resolve) => setTimeout(resolve, 2));
  // A quiet call never covers the screen, but its answer can uncover it.
  await session.quietApi.get('posts');
  expect(session.getState().appError).toBe(false);
});

test('a call that was sent without a connection and fails after a refresh doesn’t cover the screen for long', async () => {
  const [late, business] = [holdBack(), holdBack()];
  const lose = () => Promise.reject(new Error('Failed to fetch'));
  // Held in a variable because `getBusiness` is added later on, when the first loading is over.
  const answers: Answers = { lost: lose, posts: () => late.held.then(lose) };
  const { session } = startSession({}, answers);
  await expect.poll(() => session.getState().businessLoaded).toBe(true);
  const losing = session.api.get('posts').catch(() => {});
  await session.api.get('lost').catch(() => {});
  expect(session.getState().appError).toMatch('internet-connection');
  await new Promise((resolve) => setTimeout(resolve, 2));
  // From here on the business is held back, so the refresh is still waiting when the old call
  // fails.
  answers.getBusiness = () => business.held.then(() => Response.json({ businessId: 'l1' }));
  await session.refresh();
  // The order is: `posts` sent, `lost` fails, refresh sent, `posts` fails, business answered. The
  // business was asked for before the last failure came in, and its answer must uncover the screen
  // all the same. So a failure can't count from the moment it arrives.
  late.release();
  await losing;
  await new Promise((resolve) => setTimeout(resolve, 2));
  business.release();
  await expect.poll(() => session.getState().appError).toBe(false);
});

test('whoever signs in where somebody has signed out gets in without a location', async () => {
  const { session } = startSession({});
  await expect.poll(() => session.getState().businessLoaded).toBe(true);
  // Forgets the location along with the person. The next session therefore starts without one, and
  // here that is no error, unlike at the start of a screen.
  session.clearAppState();
  session.setSessionId('next');
  await expect.poll(() => session.getState().profile).toBeDefined();
  expect(session.getState().appError).toBeFalsy();
});

test('a location that the host names later is not too late', async () => {
  const { session } = startSession({ locationId: undefined });
  await expect.poll(() => session.getState().appError).toBeTruthy();
  dispatchIntegrationEvent('global:businessChanged', { businessId: 'l2' });
  await expect.poll(() => session.getState()).toMatchObject({ businessLoaded: true, appError: false });
});

test('a 401 while the dates still load leaves no business behind', async () => {
  const { held, release } = holdBack();
  // The business can arrive, but `applyCalendar` stays pending. The session ends in this gap, and
  // what was waiting must not go on to mark the business as loaded.
  calendar = held;
  const { session, requests } = startSession({}, { posts: () => Response.json({}, { status: 401 }) });
  // Waits until the business has been asked for. A refusal before that would end the session too
  // early to test the gap.
  await expect.poll(() => requests).toContain('/tavrin/business/getBusiness/l1');
  await session.api.get('posts').catch(() => {});
  release();
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(session.getState().businessLoaded).toBeFalsy();
});

test('a session that begins after the screen was taken down loads nothing', async () => {
  const { session, requests } = startSession({ sessionId: undefined });
  // The clean-up after the test calls `end` once more, so it has to bear a second call.
  session.end();
  session.setSessionId('late');
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(requests).toEqual([]);
});

test.each([
  { apiPath: '/other/', isTaken: true },
  { apiPath: 'https://own-host.example/', isTaken: true },
  { apiPath: 'http://own-host.example/', isTaken: false },
  { apiPath: 'javascript:alert(1)', isTaken: false },
])('the API can move to $apiPath: $isTaken', ({ apiPath, isTaken }) => {
  const { session } = startSession({ sessionId: undefined });
  // A relative path and an `https` address are taken. Plain `http` and `javascript:` throw, and
  // the state keeps no trace of them.
  if (isTaken) session.setApiPath(apiPath);
  else expect(() => session.setApiPath(apiPath)).toThrow();
  expect(session.getState().apiPath).toBe(isTaken ? apiPath : undefined);
});

const OWN_HOST = 'https://own-host.example/tavrin/';
/**
 * Opens one more screen, as the host would, and gives the address that its calls would go to. This
 * replaces the stubbed `fetch` as well.
 */
const findNextBase = () => getApiBase(startSession({}).session.getState());

test('other screens follow to a company’s address once somebody has signed in there, and no sooner', async () => {
  const { session } = startSession({ sessionId: undefined, needsSession: false });
  session.setApiPath(OWN_HOST);
  // The address has been set, but nobody has signed in there, so a new screen still calls
  // `/tavrin/`.
  expect(findNextBase()).toBe('/tavrin/');
  session.setSessionId('new');
  expect(findNextBase()).toBe(OWN_HOST);
  // Without `keepEnterpriseInfo` the address goes too, for this screen and for those opened later.
  session.clearAppState();
  expect(findNextBase()).toBe('/tavrin/');
});

test.each([
  { does: 'end', answer: { status: 401 }, left: undefined },
  { does: 'renew', answer: { headers: { sessionId: 'theirs' } }, left: 'theirs' },
])('a server that somebody only looks at can’t $does the session that they have at home', async (row) => {
  const { session } = startSession({}, { posts: () => Response.json({}, row.answer) });
  session.setApiPath(OWN_HOST);
  // Sent to the other server, and awaited after the screen has gone back. What counts is where the
  // call went, not where the screen is when the answer comes.
  const late = session.api.get('posts').catch(() => {});
  session.setApiPath();
  await late;
  expect(session.getState().sessionId).toBe('s1');
  // The same answer, now from the person's own server, takes effect: the session ends or becomes
  // `theirs`.
  await session.api.get('posts').catch(() => {});
  expect(session.getState().sessionId).toBe(row.left);
});

test('an old web view keeps to its own server, and leaves the next person theirs', async () => {
  const refuse = () => Response.json({}, { status: 401 });
  const { session: old } = startSession({ sessionId: 'old' }, { posts: refuse });
  onTestFinished(old.end);
  const { session: next } = startSession({ sessionId: undefined, needsSession: false }, { posts: refuse });
  next.setApiPath(OWN_HOST);
  next.setSessionId('new');
  // The other screen has moved on and signed in elsewhere, but one that is already open keeps the
  // address it started with.
  expect(getApiBase(old.getState())).toBe('/tavrin/');
  await old.api.get('posts').catch(() => {});
  expect(old.getState().sessionId).toBeUndefined();
  // The end of the old session must not wipe the address that was kept for the new one.
  expect(findNextBase()).toBe(OWN_HOST);
});

test('a session that another web view has had renewed goes on in this one, and is nowhere to be read', async () => {
  const renewed = 'a long renewed session';
  await keepRenewal('s1', renewed);
  // What is stored must show neither the old session nor the new one in plain text.
  expect(JSON.stringify({ ...localStorage })).not.toMatch(/a long|s1/);
  const sent: (string | null)[] = [];
  const { session } = startSession({ needsProfileInfo: false, needsBusinessInfo: false });
  // Replaces the stub of `startSession` to see the header of each request. A session other than
  // the renewed one would be refused.
  vi.stubGlobal('fetch', async ({ headers }: Request) => {
    sent.push(headers.get('sessionId'));
    return Response.json({}, { status: headers.get('sessionId') === renewed ? 200 : 401 });
  });
  await session.api.get('posts');
  expect(session.getState().sessionId).toBe(renewed);
  // One request, and already with the renewed session: `s1` was neither tried first nor refused.
  expect(sent).toEqual([renewed]);
});

test.each([
  { cookie: 's1', left: undefined },
  { cookie: 'of whoever signed in since', left: 'of whoever signed in since' },
])('a session that ends takes its own cookie along: $cookie leaves $left', async ({ cookie, left }) => {
  // Set before the session starts. In the first row it belongs to the session `s1` that is about
  // to end, in the second to somebody else.
  keepSessionCookie(cookie);
  // A cookie outlives the test, and the one in the second row is meant to be left over.
  onTestFinished(removeSessionCookie);
  const { session } = startSession({}, { relogin: () => new Response(null, { status: 401 }) });
  await expect.poll(() => session.getState().appError).toBe('global:session-ended');
  expect(readCookie('tvnctx')).toBe(left);
});
