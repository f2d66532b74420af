import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { people } from '../../../../dev/records/people';
import { createApiClient } from '../../../core/rest/createApiClient';
import {
  cancelPendingEmailChange,
  getTimeClockPin,
  getWorkerDetails,
  updateTavrinProfile,
  verifyPhoneCode,
} from './profileCalls';

test('a person changes the profile, and learns why something was refused', async () => {
  const standIn = startStandInApi();
  const session = { sessionId: people[1]?.sessionId };
  const api = createApiClient(() => session, { on401: () => {}, t: String });
  // The empty known profile would only count if the details held none; the other fields come from
  // the latest one.
  const change = (newEmail: string) =>
    updateTavrinProfile(api, {}, (latest) => ({ ...latest, nickName: 'Lu', newEmail }));

  await expect(change(people[0]?.email ?? '')).rejects.toMatchObject({ isEmailInUse: true });
  expect(await change('lu@new.example')).toMatchObject({ nickName: 'Lu', newEmail: 'lu@new.example' });
  // An answer may leave out what it has saved.
  standIn.override(rest.put('user/tavrinProfile', () => HttpResponse.json({})));
  expect(await change('lulu@new.example')).toMatchObject({ newEmail: 'lu@new.example' });
  await cancelPendingEmailChange(api);
  const { tavrinProfileApi } = await getWorkerDetails(api);
  expect(tavrinProfileApi).toMatchObject({ nickName: 'Lu', email: people[1]?.email });
  // Cancelling removes only the waiting address; the nickname saved along with it stays.
  expect(tavrinProfileApi).not.toHaveProperty('newEmail');

  await expect(verifyPhoneCode(api, '000000', 'profile')).rejects.toMatchObject({
    record: { status: 'Expired' },
  });
  expect(await getTimeClockPin(api, 'worker/2')).toBe('4711');
});
