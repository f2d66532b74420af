/*
 * Plays sign-up on the shared `people` records: it adds newcomers, gives callers a profile, checks
 * a profile's password and confirms addresses. Both ways to a new profile ask `isTaken` before
 * they write, so a refusal changes nothing. A newcomer without a provider starts as
 * "emailUnconfirmed", until `user/verifyEmail` makes the account active.
 */
import { HttpResponse } from 'msw';
import type { TavrinProfile } from '../../../src/core/session/sessionRecords';
import { findCaller, type HandlerSet, refuse, rest } from '../../api/rest';
import { describeLogin, type Person, person } from '../../records/people';

interface NewProfile {
  tavrinProfileApi: TavrinProfile;
  userProfileApi: { passwordPlainText?: string; idpType?: Person['idpType'] };
}

/** New personal profiles, and the confirmation of their e-mail addresses. No two have the same address. */
export const personalProfileHandlers: HandlerSet = (records) => {
  const { people } = records;
  // Compares with both the login's and the profile's address, letter for letter. An empty or
  // absent address is never taken, so several people may have none.
  const isTaken = (email?: string | null) =>
    people.some((other) => email && [other.email, other.profile?.email].includes(email));

  return [
    rest.post<NewProfile>('user/v3/setupTavrinProfile', async ({ request }) => {
      const { tavrinProfileApi, userProfileApi } = await request.json();
      const { firstName = '', lastName = '', email = '' } = tavrinProfileApi;
      if (isTaken(email)) return refuse('INVALID_INPUT');
      // The number follows from the length of the list: after five people comes number 6. It stays
      // unique as long as nobody is removed.
      const newcomer = person(people.length + 1, firstName, lastName, 'Newcomer', {
        email,
        password: userProfileApi.passwordPlainText,
        idpType: userProfileApi.idpType,
        // Google and Apple have confirmed the address already.
        account: userProfileApi.idpType ? 'active' : 'emailUnconfirmed',
        isWithoutEmployer: true,
      });
      // Added to the shared list itself, so that other handlers find the newcomer too.
      people.push(newcomer);
      return HttpResponse.json({ record: describeLogin(newcomer).user });
    }),
    rest.post<NewProfile>('user/v2/setupTavrinProfileForEmployeeSSO', async ({ request }) => {
      const { tavrinProfileApi } = await request.json();
      if (isTaken(tavrinProfileApi.email)) return refuse('INVALID_INPUT');
      // Replaces the caller's whole profile and doesn't merge with an older one. The status comes
      // after the spread, so it wins over one that was sent.
      const profile: TavrinProfile = {
        ...tavrinProfileApi,
        emailVerificationStatus: 'ProfileEmailPendingVerification',
      };
      findCaller(records, request).profile = profile;
      return HttpResponse.json({ record: { tavrinProfileApi: profile } });
    }),
    rest.post<{ userName: string; passwordPlainText: string; idpType?: string }>(
      'authentication/authWithTavrinProfile',
      async ({ request }) => {
        const { userName, passwordPlainText, idpType } = await request.json();
        // `userName` may hold a user name, a login's address or a profile's address. The first
        // person who fits is taken.
        const owner = people.find((other) =>
          [other.userName, other.email, other.profile?.email].includes(userName),
        );
        // After a sign-in through Google or Apple, the provider's name is sent in place of the password.
        if (!owner || passwordPlainText !== (idpType || owner.password)) return refuse('InvalidCredentials');
        return HttpResponse.json({ record: describeLogin(owner).user.tavrinProfileApi });
      },
    ),

    rest.post('user/v2/resendVerificationEmail', ({ request }) => {
      const email = new URL(request.url).searchParams.get('email');
      // The caller's own address counts as taken too, so it needs this exception. An address that
      // nobody has also gets the empty answer.
      const isOwn = email === findCaller(records, request).email;
      return !isOwn && isTaken(email) ? refuse('INVALID_INPUT') : HttpResponse.json({});
    }),
    // The link of the newest profile. Every key fits, but for "expired".
    rest.post<{ record: { emailVerificationKey: string } }>('user/verifyEmail', async ({ request }) => {
      const { emailVerificationKey } = (await request.json()).record;
      if (emailVerificationKey === 'expired') return refuse('EmailVerificationTimeExpired');
      // Newcomers are added at the end, so the search from the end finds the newest. When nobody
      // waits for confirmation, the answer is the same and nothing changes.
      const newcomer = people.findLast(({ account }) => account === 'emailUnconfirmed');
      if (newcomer) newcomer.account = 'active';
      return HttpResponse.json({});
    }),
  ];
};
