/*
 * Checks, in a real render, that a session's change of id reaches the Redux store at once and the
 * headers of the next request. A small probe component hands the store's `getState` out to the
 * test and sends one query per profile, so the steps must run in order: draw, dispatch, draw
 * again, unmount.
 */
import { StrictMode } from 'react';
import { useStore } from 'react-redux';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { startTestSession } from '../../../dev/api/startTestSession';
import { startStandInApi } from '../../../dev/api/testApi';
import type { RootState } from '../../core/store/rootState';
import { useGetTrustedDevicesQuery } from '../../features/account/api/securityCenterApi';
import { StoreProvider } from './StoreProvider';

/**
 * Set whenever `Screen` draws, so that the test can still read the store after the unmount.
 */
let getState: () => RootState;

function Screen({ profileId }: { profileId: string }) {
  getState = useStore<RootState>().getState;
  const { data } = useGetTrustedDevicesQuery({ tavrinProfileId: profileId });
  return data ? `${data.devices.length} devices of ${profileId}` : 'Loading';
}

test('a call goes out in the newest session, and an empty store stays when it must not persist', async () => {
  const api = startStandInApi();
  const session = startTestSession({ sessionId: 'first' });
  const draw = (profileId: string) => (
    <StrictMode>
      <StoreProvider session={session} nonPersistent>
        <Screen profileId={profileId} />
      </StoreProvider>
    </StrictMode>
  );
  const screen = await render(draw('first'));
  await expect.element(screen.getByText('3 devices of first')).toBeVisible();
  // The store has the new session before React draws anew.
  session.dispatch({ type: 'set sessionId', data: 'second' });
  expect(getState().app.sessionId).toBe('second');
  await screen.rerender(draw('second'));
  await expect.element(screen.getByText('3 devices of second')).toBeVisible();
  // The exact list also rules out extra calls: a repeat from `StrictMode`'s double mounting, or
  // `['first', 'second']`, the old profile asked for again in the new session.
  const calls = api.requests.map(({ query, headers }) => [query.tavrinProfileId, headers.sessionid]);
  expect(calls).toEqual([
    ['first', 'first'],
    ['second', 'second'],
  ]);
  await screen.unmount();
  expect(getState().app).toEqual({});
});
