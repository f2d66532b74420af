import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import type { Condition } from '../../../../dev/api/conditions';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { listenToEvents } from '../../../core/bridge/bridge';
import type { ApiClient } from '../../../core/rest/ApiClient';
import { createApiClient } from '../../../core/rest/createApiClient';
import { RetrieveMethod } from '../../../core/vocabulary/RetrieveMethod';
import { resendVerificationEmail, verifyEmailByKey } from '../../person/api/emailVerificationCalls';
import {
  getEngagementStatus,
  requestEmployerAccess,
  requestEmployerAccessByEmail,
  resendAddEngagementLink,
} from '../../person/api/engagementCalls';
import { acknowledgeLegalDocument, getTermsOfUse } from '../../person/api/legalDocumentCalls';
import { resendPhoneCode, verifyPhoneCode } from '../../person/api/profileCalls';
import { discoverEnterprise, getBasicEnterpriseProfile } from './enterpriseCalls';
import { setupTavrinProfile, setupTavrinProfileForEmployeeSso } from './profileSetupCalls';
import { requestForgotLoginInfo, resetPassword, verifyResetCode } from './recoveryCalls';
import { authWithTavrinProfile, loginWithPassword } from './signInCalls';

/**
 * Makes a call in somebody's session. Fails when the host hears of a secret: in these tests, each has "secret" in it.
 */
async function makeCall(
  call: (client: ApiClient) => Promise<unknown>,
  conditions: Condition[] = [],
  silentPath = '',
) {
  const api = startStandInApi();
  api.conditions = conditions;
  // Calls that validate a captcha get this id, so a row can tell by "secret-id" that the validated
  // id was sent on, not the token.
  const validated = HttpResponse.json({ record: { reCaptchaSessionId: 'secret-id' } });
  api.override(rest.post('recaptcha/validate', () => validated));
  // Answers the path under test with an empty object. It stands in for POST only, so a silent path
  // must belong to a POST call.
  if (silentPath) api.override(rest.post(silentPath, () => HttpResponse.json({})));
  const told: unknown[] = [];
  // What `listenToEvents` returns runs when the test ends, so that a listener doesn't reach into
  // the next test.
  onTestFinished(listenToEvents({ 'global:onApiCallEnd': (record) => told.push(record) }));
  const session = { sessionId: 'session', enterpriseId: 'enterprise', locationId: 'location' };
  const client = createApiClient(() => session, { on401: () => {}, t: String });
  // A refusal becomes an ordinary value, so the check for secrets below also runs for calls that
  // fail. Tests find it under `refusal`.
  const outcome = await call(client).catch((refusal) => ({ refusal }));
  expect(JSON.stringify(told)).not.toContain('secret');
  return { api, outcome };
}

/**
 * Has an umlaut, spaces, an ampersand and a slash. Unescaped, the slash would split the name into
 * two path segments; it has to arrive as %2F.
 */
const enterpriseName = 'Müller & Co/Nord';
const enterprisePath = 'M%C3%BCller%20%26%20Co%2FNord';
const captchaToken = 'secret-token';
const ada = { email: 'ada@mail.example', firstName: 'Ada', lastName: 'Newcomer' };
const login = { enterpriseName, userName: 'luis', password: 'secret-password' };
const forgotten = {
  lastName: 'Ortega',
  phoneOrEmail: 'luis@harborlane.example',
  retrieveMethod: RetrieveMethod.Email,
  isSocialLoginEnabled: true,
};

interface Row {
  call: (client: ApiClient) => Promise<unknown>;
  path: string;
  /** The headers that must not carry the session's values. */
  blank?: string;
  /**
   * Compared exactly, so a parameter too many fails. An empty object demands that there is no
   * query at all.
   */
  query?: object;
  /**
   * Compared in part: a row names only the fields that matter, and others may be sent too.
   */
  body?: object;
}

test.each<Row>([
  {
    call: (api) => discoverEnterprise(api, { enterpriseName }),
    path: `url-discover/customer/${enterprisePath}`,
  },
  {
    // The profile is the same for everybody, so neither the enterprise nor the session is named,
    // while the location header keeps its value.
    call: (api) => getBasicEnterpriseProfile(api, enterpriseName),
    path: `business/queryBasicEnterpriseProfile/${enterprisePath}`,
    blank: 'enterpriseid sessionid',
  },
  {
    // No country is given here, and the query is expected to fall back to US. Somebody who has
    // never accepted terms is asked without a session.
    call: (api) => getTermsOfUse(api, { initial: true }),
    path: 'legaldocument/initial',
    query: { type: 'TermsOfUse', country: 'US' },
    blank: 'enterpriseid locationid sessionid',
  },
  {
    call: (api) => getTermsOfUse(api, { initial: false, country: 'DE' }),
    path: 'legaldocument/',
    query: { type: 'TermsOfUse', country: 'DE' },
    blank: 'enterpriseid locationid',
  },
  {
    call: (api) => acknowledgeLegalDocument(api, 'a/b'),
    path: 'legaldocument/a%2Fb/acknowledge',
    blank: 'enterpriseid locationid',
  },
  {
    call: (api) => loginWithPassword(api, login),
    path: 'authentication/v2/user/login',
    body: { sourceSystem: 'tavrin', passwordPlainText: 'secret-password', reCaptchaSessionId: '' },
  },
  {
    call: (api) => authWithTavrinProfile(api, login),
    path: 'authentication/authWithTavrinProfile',
    body: { enterpriseName, sourceSystem: 'tavrin', passwordPlainText: 'secret-password' },
  },
  {
    // The token itself also goes out, as the whole record is spread into the body. The partial
    // comparison lets that pass.
    call: (api) => requestForgotLoginInfo(api, { ...forgotten, captchaToken }, 'userName'),
    path: 'user/v2/userName/forgot',
    body: { record: { ...forgotten, reCaptchaSessionId: 'secret-id' } },
  },
  {
    call: (api) => verifyResetCode(api, { resetCode: 'secret-code', lastName: 'Ortega' }),
    path: 'user/resetCode/verify',
  },
  {
    call: (api) => resetPassword(api, { newPassword: 'secret', confirmPassword: 'secret', code: 'secret' }),
    path: 'user/password/reset',
  },
  {
    // The fields change their names on the way: the e-mail address also serves as `userName`, and
    // `UUId` goes out as `subscriberId`.
    call: (api) =>
      setupTavrinProfile(api, { ...ada, legalDocId: 'terms', reCaptchaSessionId: '', UUId: 'apple-ada' }),
    path: 'user/v3/setupTavrinProfile',
    body: { tavrinProfileApi: ada, userProfileApi: { userName: ada.email, subscriberId: 'apple-ada' } },
  },
  {
    call: (api) =>
      setupTavrinProfileForEmployeeSso(api, { ...ada, enterpriseName, enterpriseId: 'e1', captchaToken }),
    path: 'user/v2/setupTavrinProfileForEmployeeSSO',
    body: { enterpriseId: 'e1', empId: '', legalDocId: '', reCaptchaSessionId: 'secret-id' },
  },
  {
    // The plus sign has to survive: unescaped in a query, it would be read as a space.
    call: (api) => resendVerificationEmail(api, 'ada+work@mail.example', captchaToken),
    path: 'user/v2/resendVerificationEmail',
    query: { email: 'ada+work@mail.example', reCaptchaSessionId: 'secret-id' },
    body: { enterpriseId: '' },
  },
  { call: (api) => resendVerificationEmail(api), path: 'user/v2/resendVerificationEmail', query: {} },
  {
    call: (api) => verifyEmailByKey(api, 'secret-key', enterpriseName),
    path: 'user/verifyEmail',
    body: { level: 'Enterprise', record: { emailVerificationKey: 'secret-key', enterpriseName } },
    blank: 'enterpriseid sessionid',
  },
  {
    call: (api) => requestEmployerAccess(api, 'e1', '4711'),
    path: 'engagement/requestEmployerAccess',
    body: { enterpriseId: 'e1', empId: '4711' },
    blank: 'enterpriseid',
  },
  {
    call: (api) => requestEmployerAccessByEmail(api, 'e1'),
    path: 'engagement/requestEmployerAccessByEmail',
    blank: 'enterpriseid locationid',
  },
  {
    call: (api) => resendAddEngagementLink(api, 'e1'),
    path: 'engagement/resendAddEngagementLink',
    blank: 'enterpriseid',
  },
  {
    call: (api) => getEngagementStatus(api, 'e1'),
    path: 'user/engagement/status',
    query: { enterpriseId: 'e1' },
    blank: 'enterpriseid',
  },
])('$path goes out without the $blank of the session', async ({ call, path, blank = '', query, body }) => {
  const { api } = await makeCall(call);
  // Calls with a captcha make a request to validate it first, so the one under test is the last.
  const sent = api.requests.at(-1);
  expect(sent).toMatchObject({ path, ...(body && { body }) });
  if (query) expect(sent?.query).toEqual(query);
  const names = ['enterpriseid', 'locationid', 'sessionid'];
  // The names are joined in the order of the array, so `blank` has to list them in that order:
  // "enterpriseid sessionid", not the reverse. A header that is missing altogether doesn't count
  // as blank. Rows without `blank` expect that none of the three is empty.
  expect(names.filter((name) => sent?.headers[name] === '').join(' ')).toBe(blank);
});

test.each<Pick<Row, 'call' | 'path'> & { known: unknown }>([
  {
    call: (api) => setupTavrinProfile(api, { ...ada, legalDocId: '', reCaptchaSessionId: '' }),
    path: 'user/v3/setupTavrinProfile',
    known: {},
  },
  {
    // The answer has no record, so the result has to be filled from what was sent. `toEqual`
    // overlooks undefined fields, such as the phone number that nobody gave.
    call: (api) => setupTavrinProfileForEmployeeSso(api, { ...ada, enterpriseName, enterpriseId: '' }),
    path: 'user/v2/setupTavrinProfileForEmployeeSSO',
    known: { tavrinProfileApi: ada },
  },
  {
    call: (api) => verifyPhoneCode(api, '123456', 'profile'),
    path: 'user/tavrinProfile/phone/verify',
    known: 'PhoneVerified',
  },
  {
    call: (api) => resendPhoneCode(api, ada),
    path: 'user/tavrinProfile/phone/code',
    known: 'PhonePendingVerification',
  },
])('$path has done its work, also when it says nothing about it', async ({ call, path, known }) => {
  // The path of the row is also the silent path, so the call gets a good answer without any
  // content.
  const { outcome } = await makeCall(call, [], path);
  expect(outcome).toEqual(known);
});

test('a company that does not exist is no failure', async () => {
  const { outcome } = await makeCall((api) => discoverEnterprise(api, { enterpriseName: 'nobody' }));
  // A failure would show as an object with `refusal`, so undefined proves that the call resolved
  // without a result.
  expect(outcome).toBeUndefined();
});

test('a profile with an address that is taken is refused for that reason', async () => {
  const taken = { ...ada, email: forgotten.phoneOrEmail, enterpriseName, enterpriseId: '' };
  const { outcome } = await makeCall((api) => setupTavrinProfileForEmployeeSso(api, taken));
  // The status and the error string of the server stay in the refusal, and `isEmailInUse` is
  // added. Had the call found the profile to be the person's own, it would have resolved instead.
  expect(outcome).toEqual({ refusal: { status: 400, errorString: 'INVALID_INPUT', isEmailInUse: true } });
});

test('an e-mail that the server could not send counts as a failure', async () => {
  const { outcome } = await makeCall((api) => resendVerificationEmail(api), ['500@resendVerificationEmail']);
  expect(outcome).toMatchObject({ refusal: { status: 500 } });
});
