import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { OtpTypes, TwoFactorChannels, twoFactorAuthenticationApi } from './twoFactorAuthenticationApi';

const { sendOtp, verifyOtpDevice } = twoFactorAuthenticationApi.endpoints;
const app = { sessionId: 'mine', enterpriseId: 'ent', locationId: 'loc' };
const request = {
  tavrinProfileApi: { id: 'p1' },
  otpType: OtpTypes.UntrustedDevice,
  otpChannel: TwoFactorChannels.Email,
};

test.each([
  { customSessionId: 'pending', sessionid: 'pending' },
  { customSessionId: undefined, sessionid: 'mine' },
])(
  'a code is asked for in the session $sessionid, whatever the job',
  async ({ customSessionId, sessionid }) => {
    const api = startStandInApi();
    await createStore(app).dispatch(sendOtp.initiate({ ...request, customSessionId }));
    // An undefined custom session gives way to the store's "mine". The enterprise and location go
    // out empty although the store has "ent" and "loc".
    expect(api.requests[0]?.headers).toMatchObject({ sessionid, enterpriseid: '', locationid: '' });
  },
);

test.each([{ headers: { sessionId: 'trusted' } }, { headers: undefined }])(
  'a trusted device goes on with the session of the header: $headers',
  async ({ headers }) => {
    const answer = HttpResponse.json({ sessionId: 'of the body', ok: true }, { headers });
    startStandInApi().override(rest.post('otp/device/verification', () => answer));
    const result = await createStore(app).dispatch(verifyOtpDevice.initiate({ ...request, otp: '123456' }));
    // The header's value is spread over the body's, so "of the body" never gets through: without
    // the header the result is null, not the body's session.
    expect(result.data).toEqual({ ok: true, sessionId: headers?.sessionId ?? null });
  },
);

test('a refusal reaches the caller in its own words', async () => {
  startStandInApi();
  const result = await createStore(app).dispatch(verifyOtpDevice.initiate({ ...request, otp: '000000' }));
  // A mutation's dispatch resolves even when refused, so the refusal is read from `error` and
  // nothing is caught.
  expect(result.error).toMatchObject({ status: 400, data: { errorMessage: 'OTP expired' } });
});
