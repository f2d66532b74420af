/*
 * Checks how `getActiveSocialLogin` picks one sign-in out of the server's record and formats its
 * time.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { securityCenterApi } from './securityCenterApi';

// Tavrin comes first but is no social sign-in, so it's passed over. Apple then wins over Google by
// its place in the record, not by its time, and 15:30 reads 3:30 PM.
test.each([
  {
    record: { Tavrin: '2026-05-02T08:00', Apple: '2026-05-01T15:30', Google: '2026-05-03' },
    login: { idpType: 'Apple', lastLoginTime: 'May 1, 2026 3:30 PM' },
  },
  { record: { Tavrin: '2026-05-02T08:00' }, login: null },
])('the linked sign-in of $record is $login', async ({ record, login }) => {
  startStandInApi().override(
    rest.get('authentication/user/activeSocialLogin', () => HttpResponse.json({ record })),
  );
  const query = createStore({}).dispatch(securityCenterApi.endpoints.getActiveSocialLogin.initiate());
  expect((await query).data).toEqual(login);
});
