/*
 * Reads and changes the caller's profile in the shared records. `readProfile` takes it from the
 * caller's login data, and `change` merges fields into the stored one; handlers that answer with
 * the result read it again afterwards. A new phone number waits in `newPhoneNumber` with a status
 * of its own, until the right code moves it to `phoneNumber`.
 */
import { HttpResponse } from 'msw';
import type { TavrinProfile } from '../../../src/core/session/sessionRecords';
import { findCaller, type HandlerSet, refuse, rest } from '../../api/rest';
import { describeLogin } from '../../records/people';

type Sent<Record> = { record: Record };

/** The signed-in person's own profile. "123456" is the code on the phone, "000000" one that is too old. */
export const profileServiceHandlers: HandlerSet = (records) => {
  const readProfile = (request: Request) => describeLogin(findCaller(records, request)).user.tavrinProfileApi;

  // Fields that `changes` leaves out keep their value, but a field that is present as `undefined`
  // overwrites the old one. Handlers below clear fields that way. A caller without a profile gets
  // one.
  const change = (request: Request, changes: TavrinProfile) => {
    const caller = findCaller(records, request);
    caller.profile = { ...caller.profile, ...changes };
  };

  return [
    rest.put<Sent<TavrinProfile>>('user/tavrinProfile', async ({ request }) => {
      // The two captcha fields are taken out here, so that they don't end up in the stored
      // profile.
      const { captchaTokenValue, reCaptchaSessionId, ...record } = (await request.clone().json()).record;
      const isTaken = records.people.some(({ email }) => email === record.newEmail);
      if (isTaken) return refuse('EmailInUse');
      const profile = readProfile(request);
      // A status starts again only when its value differs from the present one: sending the same
      // `newPhoneNumber` once more gives `false`, whose spread adds nothing. The statuses come
      // after `record` and so win over any that were sent.
      const changes: TavrinProfile = {
        ...record,
        ...(record.newEmail !== profile.newEmail && {
          emailVerificationStatus: 'ProfileEmailPendingVerification',
        }),
        ...(record.newPhoneNumber !== profile.newPhoneNumber && { newPhoneVerificationStatus: 'None' }),
      };
      // On a new device a code has to come first.
      if (findCaller(records, request).account === 'newDevice') {
        // Shows the profile as it would become, but stores nothing: the next reading still gives
        // the old one.
        return HttpResponse.json({ record: { ...profile, ...changes, isOtpSent: true } });
      }
      change(request, changes);
      // Read again, as `profile` above dates from before the change.
      return HttpResponse.json({ record: readProfile(request) });
    }),
    rest.get('worker/me/details', ({ request }) =>
      HttpResponse.json({
        record: { tavrinProfileApi: readProfile(request), externalEmployee: { mealWaived: false } },
      }),
    ),
    rest.get('worker/:id/timeClockPin', () => HttpResponse.json({ record: { pin: '4711' } })),

    rest.post('user/tavrinProfile/phone/code', ({ request }) => {
      const phoneVerificationStatus = 'PhonePendingVerification';
      // With a new number waiting, the code is for that one, and the present number keeps its
      // status. The answer calls the field `phoneVerificationStatus` in both cases.
      const isNew = Boolean(readProfile(request).newPhoneNumber);
      change(
        request,
        isNew ? { newPhoneVerificationStatus: phoneVerificationStatus } : { phoneVerificationStatus },
      );
      return HttpResponse.json({ record: { phoneVerificationStatus } });
    }),
    rest.post<Sent<{ code: string }>>('user/tavrinProfile/phone/verify', async ({ request }) => {
      const { code } = (await request.clone().json()).record;
      // Both refusals say "InvalidCode" with status 400. Only `record.status` tells a code that is
      // too old from a wrong one.
      if (code === '000000') return refuse('InvalidCode', 400, { record: { status: 'Expired' } });
      if (code !== '123456') return refuse('InvalidCode');
      const { phoneNumber, newPhoneNumber } = readProfile(request);
      // Confirms whichever number the code was for. A waiting `newPhoneNumber` takes the place of
      // `phoneNumber`; with none, `||` keeps the present number and only its status changes. The
      // waiting field is emptied, so the next code is for the number now in use.
      change(request, {
        phoneNumber: newPhoneNumber || phoneNumber,
        phoneVerificationStatus: 'PhoneVerified',
        newPhoneNumber: '',
        newPhoneVerificationStatus: undefined,
      });
      return HttpResponse.json({ record: { phoneVerificationStatus: 'PhoneVerified' } });
    }),

    rest.get('user/tavrinProfile/email', ({ request }) =>
      HttpResponse.json({ record: { tavrinProfileApi: readProfile(request) } }),
    ),
    rest.delete('user/tavrinProfile/newEmail', ({ request }) => {
      // Named with `undefined` because the merge in `change` would keep a field that is left out.
      // `email` isn't touched.
      change(request, { newEmail: undefined, emailVerificationStatus: 'EmailVerified' });
      return HttpResponse.json({});
    }),
  ];
};
