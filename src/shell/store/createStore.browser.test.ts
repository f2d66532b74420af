import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { rest } from '../../../dev/api/rest';
import { startTestSession } from '../../../dev/api/startTestSession';
import { startStandInApi } from '../../../dev/api/testApi';
import { people } from '../../../dev/records/people';
import { listenToEvents } from '../../core/bridge/bridge';
import type { ApiCallEndRecord } from '../../core/rest/apiRecords';
import { CONNECTION_LOST } from '../../core/session/appErrors';
import {
  type ErrorHandlingArgs,
  ErrorHandlingStrategy,
  withErrorHandling,
} from '../../core/store/errorHandling';
import { writePersisted } from '../../core/store/persistedState';
import { securityCenterApi } from '../../features/account/api/securityCenterApi';
import { commentsApi } from '../../features/feed/api/commentsApi';
import { NO_FILTER } from '../../features/feed/api/postsPage';
import { selectFeed, setFeedFilter, setSearchText } from '../../features/feed/state/feedSlice';
import { loginApi } from '../../features/person/api/loginApi';
import { i18n } from '../../i18n/i18n';
import { APP_BRIDGE_FROM_CONTEXT_ACTION } from './appReducer';
import { createStore } from './createStore';
import { RESET_ACTION } from './storeActions';

const { Toast, Fatal, Manual } = ErrorHandlingStrategy;
const errorMessage = 'Sorry';
const sessionId = people[1]?.sessionId;

// `told` lists events in their order of arrival. A 401 ends the session under both strategies:
// Manual shows nothing first, Toast speaks before the end. With the 502, `translatedErrorMessage`
// from the body takes the place of "Sorry"; the empty body of the 404 leaves "Sorry", with words
// for the status in brackets.
test.each<{ status: number; body?: object; handling: ErrorHandlingArgs; told: string[] }>([
  {
    status: 404,
    handling: { errorMessage, errorHandlingStrategy: Toast },
    told: ['toast: Sorry (Not found)'],
  },
  {
    status: 502,
    body: { translatedErrorMessage: 'Leider nein' },
    handling: { errorMessage, errorHandlingStrategy: Fatal },
    told: ['error view: Leider nein'],
  },
  { status: 401, handling: { errorHandlingStrategy: Manual }, told: ['session ended'] },
  {
    status: 401,
    handling: { errorMessage, errorHandlingStrategy: Toast },
    told: ['toast: Sorry (Unauthorized)', 'session ended'],
  },
])(
  'a call refused with $status tells the host $told before its end',
  async ({ status, body, handling, told }) => {
    const api = startStandInApi();
    api.override(
      rest.get('authentication/user/unlinkSocialLogin', () => HttpResponse.json(body ?? {}, { status })),
    );
    // All four events go into one array, so that the comparison covers their order across kinds
    // and fails on an extra one.
    const events: string[] = [];
    const stopListening = listenToEvents({
      'global:showToast': ({ text }) => events.push(`toast: ${text}`),
      'global:throwAppError': (text) => events.push(`error view: ${text}`),
      'global:on401': () => events.push('session ended'),
      'global:onApiCallEnd': ({ response }) => events.push(`end: ${response?.status}`),
    });
    onTestFinished(stopListening);
    const session = startTestSession({ sessionId });
    const store = createStore(session.getState(), session.calls);
    const { unlinkSocialLogin } = securityCenterApi.endpoints;
    // Without `unwrap`, the promise resolves for a refused call too, so the check below is
    // reached.
    await store.dispatch(unlinkSocialLogin.initiate(withErrorHandling(handling)));
    expect(events).toEqual([...told, `end: ${status}`]);
  },
);

test('a call that finds no signal says so', async () => {
  startStandInApi().conditions = ['offline'];
  const toasts: unknown[] = [];
  onTestFinished(listenToEvents({ 'global:showToast': ({ text }) => toasts.push(text) }));
  const { unlinkSocialLogin } = securityCenterApi.endpoints;
  // This store gets no call session, and the call brings no `errorMessage`: the toast must consist
  // of the text for the lost connection alone.
  await createStore({ sessionId }).dispatch(
    unlinkSocialLogin.initiate(withErrorHandling({ errorHandlingStrategy: Toast })),
  );
  expect(toasts).toEqual([i18n.t(CONNECTION_LOST)]);
});

test('an answer that its endpoint cannot read is a failure like any other', async () => {
  // The status is 200 and the body is valid JSON, so the failure arises only when the endpoint
  // reads the answer. There is no refusing status to name, hence the bare "Sorry" without
  // brackets.
  startStandInApi().override(rest.post('v1/newsfeed/post/comments', () => HttpResponse.json({})));
  const toasts: unknown[] = [];
  onTestFinished(listenToEvents({ 'global:showToast': ({ text }) => toasts.push(text) }));
  const comment = { postId: 'post', text: 'Splendid', mentionedUserIds: [] };
  const handling = { errorMessage, errorHandlingStrategy: Toast };
  const { createComment } = commentsApi.endpoints;
  await createStore({ sessionId }).dispatch(createComment.initiate({ ...comment, ...handling }));
  expect(toasts).toEqual([errorMessage]);
});

test('the host learns of a call without its secrets', async () => {
  startStandInApi();
  const records: ApiCallEndRecord[] = [];
  onTestFinished(listenToEvents({ 'global:onApiCallEnd': (record) => records.push(record) }));
  // These are words that appear nowhere else in a record, so that finding one can only mean a
  // leak.
  const passwords = { currentPassword: 'croissant', newPassword: 'brioche', repeatNewPassword: 'brioche' };
  const store = createStore({ sessionId, enterpriseId: 'ent' });
  await store.dispatch(loginApi.endpoints.changePassword.initiate({ ...passwords, sessionId: 'pending' }));

  // For arrays, `toMatchObject` compares the length as well: one call must give exactly one
  // record.
  expect(records).toMatchObject([
    { url: `${location.origin}/tavrin/user/changePassword`, enterpriseId: 'ent' },
  ]);
  expect(records[0]?.headers).toMatchObject({ enterpriseid: 'ent' });
  // Searching the whole record as text finds a secret at any depth, be it in the URL, the headers
  // or a body.
  expect(JSON.stringify(records)).not.toMatch(/croissant|brioche|pending/);
});

test('calls renew the session and go on in it, except those that name one of their own', async () => {
  const api = startStandInApi();
  const session = startTestSession({ sessionId: 'old' });
  const store = createStore(session.getState(), session.calls);
  // The store's `app` key changes by this action alone. Without the subscription it would stay at
  // "old" after the session has moved on.
  session.subscribe(() =>
    store.dispatch({ type: APP_BRIDGE_FROM_CONTEXT_ACTION, payload: session.getState() }),
  );
  api.override(
    rest.post('user/changePassword', () => HttpResponse.json({}, { headers: { sessionId: 'new' } })),
    rest.get('idp/clientId', async ({ request }) => {
      if (request.headers.get('sessionId') === 'new') return HttpResponse.json({ record: {} });
      // Holds back the answer to the call sent under "old" until the session is "new", then
      // refuses it. The call can succeed only if it is sent again with the new id, which the line
      // above answers.
      await expect.poll(() => session.getState().sessionId).toBe('new');
      return HttpResponse.json({}, { status: 401 });
    }),
  );
  const passwords = { currentPassword: 'a', newPassword: 'b', repeatNewPassword: 'b' };
  const { changePassword, getIdpClientIds } = loginApi.endpoints;
  // Not awaited here: its answer waits for the password change further down, so awaiting it now
  // would block the test.
  const overtaken = store.dispatch(getIdpClientIds.initiate(undefined));
  await store.dispatch(changePassword.initiate({ ...passwords, sessionId: 'pending' }));
  // The answer to the call above carried "new" in its header too, but that call named "pending" as
  // its own session, so the shared one must not move. The next call names none and does renew it.
  expect(session.getState().sessionId).toBe('old');
  await store.dispatch(changePassword.initiate(passwords));
  expect((await overtaken).isSuccess).toBe(true);
  expect(session.getState().sessionId).toBe('new');
});

test('the next screen finds the persisted fields alone, until the session ends', () => {
  const first = createStore({});
  first.dispatch(setSearchText('bread'));
  first.dispatch(setFeedFilter({ ...selectFeed(first.getState()).filter, authorOnly: true }));
  // The filter is still waiting out the write delay. A reset writes what is pending before it
  // empties the store, so the test needs no pause, and the emptied filter isn't stored over the
  // kept one.
  first.dispatch({ type: RESET_ACTION });
  expect(selectFeed(first.getState()).filter.authorOnly).toBe(false);

  const second = createStore({});
  // `searchText` was set to "bread" as well, but isn't among the persisted fields of `feed`, so it
  // starts empty.
  expect(selectFeed(second.getState())).toMatchObject({ searchText: '', filter: { authorOnly: true } });
  expect(selectFeed(createStore({ sessionId }).getState()).filter.authorOnly).toBe(false);
  // `on401Listener` turns this into a purge, which removes the stored fields but leaves this
  // store's state alone: `second` keeps its filter, and a store created afterwards starts without
  // it.
  second.dispatch({ type: 'global:on401' });
  expect(selectFeed(second.getState()).filter.authorOnly).toBe(true);
  expect(selectFeed(createStore({}).getState()).filter.authorOnly).toBe(false);
});

test('an old web view whose session ends leaves the next person what they have kept', () => {
  writePersisted('feed', { filter: { ...NO_FILTER, authorOnly: true } }, sessionId);
  // The purge passes on the id of its own store, "old", so what was stored under `sessionId` has
  // to outlive it.
  createStore({ sessionId: 'old' }).dispatch({ type: 'global:on401' });
  expect(selectFeed(createStore({ sessionId }).getState()).filter.authorOnly).toBe(true);
});

// Three ways to be wrong: null, a field of the wrong type, and a list. As `typeof` says "object"
// for null and lists too, that check alone would let them through. The filter must then equal
// `NO_FILTER` as a whole, with nothing merged in.
test.each([{ filter: null }, { filter: { authorOnly: 'yes' } }, { filter: [] }])(
  'of stored fields that no longer fit, such as %o, the next screen takes none',
  (stored) => {
    writePersisted('feed', stored);
    expect(selectFeed(createStore({}).getState()).filter).toEqual(NO_FILTER);
  },
);
