import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { PERSONAL_HEADERS } from '../../../core/rest/sessionHeaders';
import type { LoginResponse } from '../../../core/session/sessionRecords';

/** Where the people of an enterprise sign in. */
export interface EnterpriseMetaData {
  enterpriseId?: string;
  enterpriseName?: string;
  enterpriseDisplayName?: string;
  /** The data centre of the enterprise: the API lies below it. */
  appURL?: string;
  loginURL?: string;
  ssoURL?: string;
  mobileSsoURL?: string;
  ssoLogoutUrl?: string;
  logoUrl?: string;
}

/** What the sign-in pages show of an enterprise. `name` is the one that requests carry. */
export interface EnterpriseProfile {
  name: string;
  enterpriseId: string;
  displayName: string;
  logoUrl?: string;
  /** Fills the back of the page in the console. */
  splashUrl?: string;
}

/** `content` is HTML; `objectId` says which version somebody accepts. */
export interface LegalDocument {
  objectId: string;
  content: string;
}

/** Without a `user`, or with one of the flags, another step has to come first. */
export interface LoginAnswer extends Partial<LoginResponse> {
  /** The password has expired. */
  changePasswordRequire?: boolean;
  /** The device is new, and a code is on its way. */
  isOtpSentForTrustedDevice?: boolean;
}

/** A sign-in may fail with more than its `errorString`: with where to go instead, or with words of the enterprise. */
export interface LoginRefusal extends ApiErrorBody {
  loginFailureContext?: {
    reason?: 'RequiresSSORedirect' | 'RequiresDCRedirect' | 'PasswordResetRedirect' | (string & {});
    redirectURL?: string;
    appUrl?: string;
    mobileSsoURL?: string;
    customMessage?: string;
  };
}

export interface PasswordLogin {
  enterpriseName: string;
  userName: string;
  password: string;
  captchaToken?: string;
}

/** The `errorString` of a sign-in whose captcha was not accepted. */
export const CAPTCHA_REFUSED = 'CaptchaRefused';

export async function discoverEnterprise(api: ApiClient, enterpriseName: string) {
  const path = `url-discover/customer/${encodeURIComponent(enterpriseName)}`;
  const { records } = await api.get<{ records?: EnterpriseMetaData[] }>(path);
  return records?.[0];
}

export async function getBasicEnterpriseProfile(api: ApiClient, name: string) {
  const path = `business/queryBasicEnterpriseProfile/${encodeURIComponent(name)}`;
  const headers = { enterpriseId: '', sessionId: '' };
  const { record } = await api.get<{ record: EnterpriseProfile }>(path, undefined, headers);
  return record;
}

export async function loginWithPassword(api: ApiClient, login: PasswordLogin) {
  const { enterpriseName, userName, password, captchaToken } = login;
  return api.post<LoginAnswer>('authentication/v2/user/login', {
    enterpriseName,
    sourceSystem: 'tavrin',
    userName,
    passwordPlainText: password,
    reCaptchaSessionId: captchaToken ? await validateCaptcha(api, captchaToken) : '',
  });
}

async function validateCaptcha(api: ApiClient, captchaToken: string) {
  try {
    const answer = await api.post<{ record: { reCaptchaSessionId: string } }>('recaptcha/validate', {
      captchaToken,
    });
    return answer.record.reCaptchaSessionId;
  } catch (error) {
    throw isNoConnection(error) ? error : { ...(error as ApiErrorBody), errorString: CAPTCHA_REFUSED };
  }
}

/** The terms that somebody has yet to accept, if there are any. `isInitial`: they have never accepted one. */
export async function getTermsOfUse(api: ApiClient, isInitial: boolean, country?: string | null) {
  const { records } = await api.get<{ records?: LegalDocument[] }>(
    `legaldocument/${isInitial ? 'initial' : ''}`,
    { type: 'TermsOfUse', country: country || 'US' },
    { ...PERSONAL_HEADERS, ...(isInitial && { sessionId: '' }) },
  );
  return records?.[0];
}

export function acknowledgeLegalDocument(api: ApiClient, objectId: string) {
  const path = `legaldocument/${encodeURIComponent(objectId)}/acknowledge`;
  return api.post(path, undefined, PERSONAL_HEADERS);
}
