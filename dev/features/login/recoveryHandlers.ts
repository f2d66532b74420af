import { HttpResponse } from 'msw';
import { type HandlerSet, refuse, rest } from '../../api/rest';
import type { Person } from '../../records/people';

interface ForgottenLogin {
  record: { lastName: string; phoneOrEmail: string; isSocialLoginEnabled: boolean };
}

/** Help for people who have forgotten how they sign in. "123456" is the code that gets them a new password. */
export const recoveryHandlers: HandlerSet = ({ people }) => {
  let owner: Person | undefined;
  const refuseStranger = (status: number) =>
    refuse('UserNotFound', status, { errorMessage: 'Oops, we could not find your account.' });

  return [
    rest.post<ForgottenLogin>('user/v2/:kind/forgot', async ({ request }) => {
      const { lastName, phoneOrEmail, isSocialLoginEnabled } = (await request.json()).record;
      // Any phone number finds everybody: only the last name has to be right.
      const isReached = ({ email }: Person) => email === phoneOrEmail || phoneOrEmail.startsWith('+');
      owner = people.find((person) => person.lastName === lastName && isReached(person));
      if (!owner) return refuseStranger(404);
      if (owner.account === 'locked') {
        return refuse('TooManyAttempts', 403, { errorMessage: 'Too many attempts', record: 'PT5M' });
      }
      return HttpResponse.json({ record: { idpType: isSocialLoginEnabled ? owner.idpType : undefined } });
    }),
    rest.post<{ resetCode: string }>('user/resetCode/verify', async ({ request }) => {
      const { resetCode } = await request.json();
      return resetCode === '123456' ? HttpResponse.json({}) : refuseStranger(400);
    }),
    rest.post<{ code: string; newPassword: string }>('user/password/reset', async ({ request }) => {
      const { code, newPassword } = await request.json();
      if (code !== '123456' || !owner) return refuse('InvalidResetCode');
      // The next sign-in then asks for a code, as on a device that the server has never seen.
      Object.assign(owner, { password: newPassword, account: 'newDevice' });
      return HttpResponse.json({});
    }),
  ];
};
