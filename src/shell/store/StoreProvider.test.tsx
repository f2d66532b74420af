import { StrictMode } from 'react';
import { useStore } from 'react-redux';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { startStandInApi } from '../../../dev/api/testApi';
import { AppContext, type AppContextValue } from '../../core/session/AppContext';
import type { RootState } from '../../core/store/rootState';
import { useGetTrustedDevicesQuery } from '../../features/account/api/securityCenterApi';
import { StoreProvider } from './StoreProvider';

let getState: () => RootState;

function Screen({ profileId }: { profileId: string }) {
  getState = useStore<RootState>().getState;
  const { data } = useGetTrustedDevicesQuery({ tavrinProfileId: profileId });
  return data ? `${data.devices.length} devices of ${profileId}` : 'Loading';
}

const draw = (sessionId: string) => (
  <StrictMode>
    <AppContext value={{ appState: { sessionId } } as AppContextValue}>
      <StoreProvider nonPersistent>
        <Screen profileId={sessionId} />
      </StoreProvider>
    </AppContext>
  </StrictMode>
);

test('a screen calls in the newest session, and leaves an empty store when it must not persist', async () => {
  const api = startStandInApi();
  const screen = await render(draw('first'));
  await expect.element(screen.getByText('3 devices of first')).toBeVisible();
  await screen.rerender(draw('second'));
  await expect.element(screen.getByText('3 devices of second')).toBeVisible();
  const calls = api.requests.map(({ query, headers }) => [query.tavrinProfileId, headers.sessionid]);
  expect(calls).toEqual([
    ['first', 'first'],
    ['second', 'second'],
  ]);
  await screen.unmount();
  expect(getState().app).toEqual({});
});
