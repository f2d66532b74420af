/*
 * Sends and checks one-time codes, and carries out what a right code permits. The code itself is
 * fixed, so sending stores nothing and a code can be verified without having been sent. Both
 * verifications check it before they touch the caller's record, so a refused code changes nothing.
 */
import { HttpResponse } from 'msw';
import type { TavrinProfile } from '../../../src/core/session/sessionRecords';
import type {
  OtpTypes,
  TwoFactorChannels,
} from '../../../src/features/person/api/twoFactorAuthenticationApi';
import { findCaller, type HandlerSet, refuse, rest } from '../../api/rest';

interface SentCode {
  tavrinProfileApi: TavrinProfile;
  otp: string | null;
  otpType: `${OtpTypes}`;
  otpChannel: `${TwoFactorChannels}`;
}

/** "123456" is the code that was sent, "000000" one that is too old. Any other code is wrong. */
export const oneTimeCodeHandlers: HandlerSet = (records) => {
  // Returns the refusal, or undefined for the right code, so callers pass on whatever they get. A
  // null code counts as a mismatch.
  const verify = ({ otp }: SentCode) => {
    if (otp === '123456') return undefined;
    const errorMessage = otp === '000000' ? 'OTP expired' : 'OTP mismatch';
    return HttpResponse.json({ errorMessage }, { status: 400 });
  };

  return [
    // Instant pay exists in the United States alone.
    rest.post<SentCode>('otp/send', async ({ request }) => {
      const { otpChannel, tavrinProfileApi } = await request.json();
      // The country matters for text messages only; on any other channel a profile from abroad
      // passes.
      const isAbroad = otpChannel === 'SMS' && tavrinProfileApi.country !== 'US';
      return isAbroad ? refuse('COUNTRYCODEMISMATCH') : HttpResponse.json({});
    }),
    rest.post('otp/resend', () => HttpResponse.json({})),
    rest.post<SentCode>('otp/verification', async ({ request }) => {
      const sent = await request.json();
      const refusal = verify(sent);
      if (refusal) return refusal;
      const caller = findCaller(records, request);
      // This flag belongs to the exchange and not to the profile, so it is neither stored nor sent
      // back.
      const { isOtpSent, ...record } = sent.tavrinProfileApi;
      if (sent.otpType === 'DeleteAccount') caller.account = 'locked';
      if (sent.otpType === 'ProfileUpdate') caller.profile = record;
      return HttpResponse.json({ record });
    }),
    rest.post<SentCode>('otp/device/verification', async ({ request }) => {
      const caller = findCaller(records, request);
      const refusal = verify(await request.json());
      if (refusal) return refusal;
      // Confirming the device makes the account active, and the session id goes back in a header,
      // with an empty body.
      caller.account = 'active';
      return HttpResponse.json({}, { headers: { sessionId: caller.sessionId } });
    }),
  ];
};
