/*
 * Answers the requests of the sign-in pages from the records it is given. A password sign-in takes
 * two calls: the captcha token is first exchanged for a session id, and the login call then uses
 * that id up. What the login answers depends on the person's account state, which also decides
 * whether terms are owed. Changing the password or acknowledging the terms sets that state to
 * "active", so the next sign-in goes straight through. The two captcha sets live as long as one
 * call of the handler set.
 */
import { HttpResponse } from 'msw';
import { findCaller, type HandlerSet, refuse, rest } from '../../api/rest';
import { describeLogin } from '../../records/people';

interface SentLogin {
  userName: string;
  passwordPlainText: string;
  reCaptchaSessionId: string;
}

interface SentPasswords {
  currentPassword: string;
  newPassword: string;
  repeatNewPassword: string;
}

/** Sign-in by password, with a captcha, and through a provider. Each person of the company shows one way in which it can end. */
export const signInHandlers: HandlerSet = (records) => {
  const { enterprise, secondEnterprise, ssoEnterprise, people } = records;
  // Session ids that were handed out and not yet used for a login. The login handler takes them
  // out again.
  const captchaSessions = new Set<string>();
  const spentCaptchaTokens = new Set<string>();

  return [
    rest.get('url-discover/customer/:name', ({ params, request }) => {
      // This local name hides the outer enterprise within the handler. findEnterprise still sees
      // the outer one, as it is declared outside.
      const enterprise = findEnterprise(params.name);
      // An unknown name is no error here, just an empty list, while the profile request below
      // refuses it with 404.
      if (!enterprise) return HttpResponse.json({ records: [] });
      const appURL = new URL('/tavrin', request.url).href;
      // Two fields go out under longer names and the others pass through as they are, so an
      // employer with an ssoURL keeps it in the answer.
      const { name: enterpriseName, displayName: enterpriseDisplayName, ...more } = enterprise;
      const found = { ...more, enterpriseName, enterpriseDisplayName, appURL, loginURL: appURL };
      return HttpResponse.json({ records: [found] });
    }),
    rest.get('business/queryBasicEnterpriseProfile/:name', ({ params }) => {
      const record = findEnterprise(params.name);
      return record ? HttpResponse.json({ record }) : refuse('EnterpriseNotFound', 404);
    }),
    rest.get('idp/clientId', () =>
      HttpResponse.json({ record: { googleClientId: 'google-client', appleClientId: 'apple-client' } }),
    ),

    // Google knows one of our people, Apple somebody without an account.
    rest.post<{ idpType: 'Google' | 'Apple' }>('authentication/user/socialLogin', async ({ request }) => {
      const { idpType } = await request.json();
      if (idpType === 'Google') return HttpResponse.json(describeLogin(findCaller(records, request)));
      const userInfo = {
        firstName: 'Ada',
        lastName: 'Newcomer',
        email: 'ada@mail.example',
        UUId: 'apple-ada',
      };
      return HttpResponse.json({ userInfo });
    }),

    rest.get('recaptcha/siteKey', () => HttpResponse.json({ record: records.captcha })),
    rest.post<{ captchaToken: string }>('recaptcha/validate', async ({ request }) => {
      const { captchaToken } = await request.json();
      // A token works once: "abc" gets a session the first time and InvalidCaptcha the second. The
      // token "expired" is refused from the start.
      const isSpent = captchaToken === 'expired' || spentCaptchaTokens.has(captchaToken);
      if (!captchaToken || isSpent) return refuse('InvalidCaptcha');
      spentCaptchaTokens.add(captchaToken);
      const reCaptchaSessionId = crypto.randomUUID();
      captchaSessions.add(reCaptchaSessionId);
      return HttpResponse.json({ record: { reCaptchaSessionId } });
    }),

    rest.post<SentLogin>('authentication/v2/user/login', async ({ request }) => {
      const { userName, passwordPlainText, reCaptchaSessionId } = await request.json();
      // Set.delete tells whether the id was there and removes it in the same step, so a wrong
      // password uses up the session too and the next try needs a new captcha. With the captcha
      // switched off, the id isn't looked at.
      const isHuman = !records.captcha.isCaptchaEnabled || captchaSessions.delete(reCaptchaSessionId);
      if (!isHuman) return refuse('InvalidCaptcha');
      const person = people.find((candidate) => [candidate.userName, candidate.email].includes(userName));
      // Checked before the password, so a locked person is told so whatever password was typed.
      if (person?.account === 'locked') return refuse('FailedLoginUserIsLocked');
      // An unknown name leaves person undefined, which ends in the same refusal as a wrong
      // password.
      if (person?.password !== passwordPlainText) return refuse('InvalidCredentials');
      return HttpResponse.json({
        ...describeLogin(person),
        changePasswordRequire: person.account === 'passwordExpired',
        isOtpSentForTrustedDevice: person.account === 'newDevice',
      });
    }),
    rest.post<SentPasswords>('user/changePassword', async ({ request }) => {
      const { currentPassword, newPassword, repeatNewPassword } = await request.json();
      const caller = findCaller(records, request);
      if (caller.password !== currentPassword) return refuse('IncorrectPassword');
      if (newPassword !== repeatNewPassword) return refuse('PasswordsDiffer');
      // This changes the person in the records, so the next login compares with the new password
      // and no longer asks for a change.
      Object.assign(caller, { password: newPassword, account: 'active' });
      records.security.info.passwordChangedLastTime = 'Just now';
      return HttpResponse.json({});
    }),

    rest.get('legaldocument/', ({ request }) => {
      const isOwed = findCaller(records, request).account === 'termsNotAccepted';
      return HttpResponse.json({ records: isOwed ? [TERMS] : [] });
    }),
    rest.get('legaldocument/initial', () => HttpResponse.json({ records: [TERMS] })),
    rest.post('legaldocument/:id/acknowledge', ({ request }) => {
      findCaller(records, request).account = 'active';
      return HttpResponse.json({});
    }),
  ];

  // Matches the whole name in any case: "Dockside" finds "dockside", "dock" finds nothing. A
  // missing name becomes an empty string, so toLowerCase has something to work on.
  function findEnterprise(name = '') {
    return [enterprise, secondEnterprise, ssoEnterprise].find(
      (candidate) => candidate.name === name.toLowerCase(),
    );
  }
};

const TERMS = {
  objectId: 'terms-2026',
  content: `<h1>Terms of use</h1>${'<p>Be kind to your colleagues, and keep your password to yourself.</p>'.repeat(12)}`,
};
