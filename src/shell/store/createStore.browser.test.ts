import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { rest } from '../../../dev/api/rest';
import { startStandInApi } from '../../../dev/api/testApi';
import { people } from '../../../dev/records/people';
import { listenToEvents } from '../../core/bridge/bridge';
import type { ApiCallEndRecord } from '../../core/rest/apiRecords';
import { type ErrorHandlingArgs, ErrorHandlingStrategy } from '../../core/store/errorHandling';
import { NO_FILTER } from '../../features/feed/api/postsPage';
import { setFeedFilter, setSearchText } from '../../features/feed/state/feedSlice';
import { loginApi } from '../../features/login/api/loginApi';
import { createStore } from './createStore';
import { RESET_ACTION } from './rootReducer';

const { Toast, Fatal, Manual } = ErrorHandlingStrategy;
const errorMessage = 'Sorry';
const sessionId = people[1]?.sessionId;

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
    api.override(rest.get('idp/clientId', () => HttpResponse.json(body ?? {}, { status })));
    const events: string[] = [];
    const stopListening = listenToEvents({
      'global:showToast': ({ text }) => events.push(`toast: ${text}`),
      'global:throwAppError': (text) => events.push(`error view: ${text}`),
      'global:on401': () => events.push('session ended'),
      'global:onApiCallEnd': ({ response }) => events.push(`end: ${response?.status}`),
    });
    onTestFinished(stopListening);
    await createStore({ sessionId }).dispatch(loginApi.endpoints.getIdpClientIds.initiate(handling));
    expect(events).toEqual([...told, `end: ${status}`]);
  },
);

test('the host learns of a call without its secrets', async () => {
  startStandInApi();
  const records: ApiCallEndRecord[] = [];
  onTestFinished(listenToEvents({ 'global:onApiCallEnd': (record) => records.push(record) }));
  const passwords = { currentPassword: 'croissant', newPassword: 'brioche', repeatNewPassword: 'brioche' };
  const store = createStore({ sessionId, enterpriseId: 'ent' });
  await store.dispatch(loginApi.endpoints.changePassword.initiate({ ...passwords, sessionId: 'pending' }));

  expect(records).toMatchObject([
    { url: `${location.origin}/tavrin/user/changePassword`, enterpriseId: 'ent' },
  ]);
  expect(records[0]?.headers).toMatchObject({ enterpriseid: 'ent' });
  expect(JSON.stringify(records)).not.toMatch(new RegExp(`croissant|brioche|pending|${sessionId}`));
});

test('the next screen finds the persisted fields alone, until the session ends', () => {
  const first = createStore({});
  first.dispatch(setSearchText('bread'));
  first.dispatch(setFeedFilter({ ...first.getState().feed.filter, authorOnly: true }));
  first.dispatch({ type: RESET_ACTION });
  expect(first.getState().feed.filter.authorOnly).toBe(false);

  const second = createStore({});
  expect(second.getState().feed).toMatchObject({ searchText: '', filter: { authorOnly: true } });
  second.dispatch({ type: 'global:on401' });
  expect(second.getState().feed.filter.authorOnly).toBe(true);
  expect(createStore({}).getState().feed.filter.authorOnly).toBe(false);
});

test.each([{ filter: null }, { filter: { authorOnly: 'yes' } }, { filter: [] }, null])(
  'of stored fields that no longer fit, such as %o, the next screen takes none',
  (stored) => {
    localStorage.setItem('store:feed', JSON.stringify(stored));
    onTestFinished(() => localStorage.removeItem('store:feed'));
    expect(createStore({}).getState().feed.filter).toEqual(NO_FILTER);
  },
);
