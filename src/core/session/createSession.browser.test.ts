import { afterEach, expect, test, vi } from 'vitest';
import { listenToEvents } from '../bridge/bridge';
import { createSession } from './createSession';
import type { AppState } from './sessionRecords';

type Answers = Record<string, (url: string) => Response | Promise<Response>>;

const LOGIN = {
  user: {
    userName: 'kim',
    tavrinProfileApi: { id: 'p1' },
    userPermissions: { permissionNames: ['send.post'] },
  },
  enterprise: { name: 'Harbor' },
  userAccountQueryResponse: { employments: [{ title: 'Cook' }] },
};
const ANSWERS: Answers = {
  relogin: () => Response.json(LOGIN),
  getBusiness: (url) =>
    Response.json({ businessId: url.split('/').pop(), name: 'Pier 4', firstDayOfWeek: 2 }),
};

let end = () => {};
let calendar = Promise.resolve();
afterEach(() => {
  end();
  vi.unstubAllGlobals();
});

function startSession(hostOptions: Partial<AppState>, answers: Answers = {}) {
  const requests: string[] = [];
  vi.stubGlobal('fetch', async ({ url }: Request) => {
    requests.push(new URL(url).pathname);
    const [, answer] = Object.entries({ ...ANSWERS, ...answers }).find(([part]) => url.includes(part)) ?? [];
    return answer?.(url) ?? Response.error();
  });
  const session = createSession(
    { sessionId: 's1', locationId: 'l1', needsProfileInfo: true, needsBusinessInfo: true, ...hostOptions },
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
  await vi.waitFor(() => expect(session.getState().businessLoaded).toBe(true));
  expect(session.getState()).toMatchObject({
    profile: { id: 'p1', userName: 'kim', jobTitle: 'Cook', permissionNames: ['send.post'] },
    enterpriseData: { name: 'Harbor' },
    business: { name: 'Pier 4' },
  });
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
  { case: 'there is no session', options: { sessionId: undefined }, requests: [] },
  {
    case: 'the host passed the business',
    options: { relyOnPassedSetup: true, business: { businessId: 'l9', firstDayOfWeek: 0 } },
    requests: ['/tavrin/authentication/relogin'],
  },
])('when $case, only $requests is asked', async ({ options, requests: expected }) => {
  const { requests } = startSession(options);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(requests).toEqual(expected);
});

test('the location chosen last stays, whatever order the answers come in', async () => {
  const slow = new Promise<Response>((resolve) => {
    setTimeout(() => resolve(Response.json({ businessId: 'slow' })), 40);
  });
  const { session } = startSession({}, { 'getBusiness/slow': () => slow });
  await vi.waitFor(() => expect(session.getState().businessLoaded).toBe(true));
  document.dispatchEvent(new CustomEvent('global:businessChanged', { detail: { businessId: 'slow' } }));
  document.dispatchEvent(new CustomEvent('global:businessChanged', { detail: { businessId: 'quick' } }));
  await slow;
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(session.getState()).toMatchObject({ businessLoaded: true, business: { businessId: 'quick' } });
});

test('a 401 ends the session, and an answer that was still on its way does not bring the person back', async () => {
  const late = new Promise<Response>((resolve) => setTimeout(() => resolve(Response.json(LOGIN)), 30));
  const { session, requests } = startSession(
    {},
    { relogin: () => late, posts: () => Response.json({}, { status: 401 }) },
  );
  await session.api.get('posts').catch(() => {});
  expect(session.getState().sessionId).toBeUndefined();
  await late;
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(session.getState().profile).toBeUndefined();
  await expect(session.askEarly('posts')).rejects.toThrow();
  await session.loadMainData(true);
  expect(requests).toEqual(['/tavrin/authentication/relogin', '/tavrin/posts']);
});

test('a 401 while the dates still load leaves no business behind', async () => {
  let finishCalendar = () => {};
  calendar = new Promise((resolve) => {
    finishCalendar = resolve;
  });
  const { session, requests } = startSession({}, { posts: () => Response.json({}, { status: 401 }) });
  await vi.waitFor(() => expect(requests).toContain('/tavrin/business/getBusiness/l1'));
  await session.api.get('posts').catch(() => {});
  finishCalendar();
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(session.getState().businessLoaded).toBeFalsy();
});

test('a session that begins after the screen was taken down loads nothing', async () => {
  const { session, requests } = startSession({ sessionId: undefined });
  session.end();
  session.setSessionId('late');
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(requests).toEqual([]);
});

test.each([
  { apiPath: '/other/', isTaken: true },
  { apiPath: 'https://elsewhere.example/', isTaken: false },
  { apiPath: 'javascript:alert(1)', isTaken: false },
])('the API can move to $apiPath: $isTaken', ({ apiPath, isTaken }) => {
  const { session } = startSession({ sessionId: undefined });
  if (isTaken) session.setApiPath(apiPath);
  else expect(() => session.setApiPath(apiPath)).toThrow();
  expect(session.getState().apiPath).toBe(isTaken ? apiPath : undefined);
  session.clearAppState();
});
