import type { ReactNode } from 'react';
import { render } from 'vitest-browser-react';
import type { HostOptions } from '../../src/core/session/sessionRecords';
import { AppShell } from '../../src/shell/AppShell';
import { people } from '../records/people';
import type { StandInApi } from './standInApi';
import { startTestSession } from './startTestSession';
import { startStandInApi } from './testApi';

/**
 * Draws a part of a screen as the app would, for somebody of the stand-in's people, with every provider real. `prepare`
 * changes records and answers before the first call.
 */
export async function renderInApp(
  ui: ReactNode,
  userName = 'luis',
  more: HostOptions = {},
  prepare: (api: StandInApi) => void = () => {},
) {
  const person = people.find((one) => one.userName === userName);
  if (!person) throw new Error(`dev/records/people.ts has nobody with the user name "${userName}"`);
  const api = startStandInApi();
  prepare(api);
  const options = {
    sessionId: person.sessionId,
    locationId: person.businessId,
    // Empties the store with the screen. Otherwise it writes to the browser's storage a little later, into the next test.
    nonPersistent: true,
    ...more,
  };
  const session = startTestSession(options);
  session.startLoading();
  const shell = { session, hostOptions: options, onFirstContent: () => {} };
  return { api, session, screen: await render(<AppShell {...shell}>{ui}</AppShell>) };
}
