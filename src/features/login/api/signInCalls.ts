import type { ApiClient, CallHeaders } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import type { LoginResponse, TavrinProfile } from '../../../core/session/sessionRecords';
import type { IdpType } from '../../../core/vocabulary/IdpType';
import { validateCaptcha } from '../../person/api/validateCaptcha';

/** Without a `user`, or with one of the flags, another step has to come first. */
export interface LoginAnswer extends Partial<LoginResponse> {
  /** The password has expired. */
  changePasswordRequire?: boolean;
  /** The device is new, and a code is on its way. */
  isOtpSentForTrustedDevice?: boolean;
  /** What the identity provider tells of somebody who has signed in through one. */
  userInfo?: IdentityProviderUserInfo;
}

export interface IdentityProviderUserInfo {
  firstName?: string;
  lastName?: string;
  email?: string;
  /** The provider's own id of the person. */
  UUId?: string;
  /** Which provider it was. */
  idpType?: IdpType;
  /** The fields that the provider has not told: the person has typed them, and may change them. */
  typedFields?: ('email' | 'firstName' | 'lastName')[];
  /** No provider tells these: the person has typed them, too. */
  phoneNumber?: string;
  country?: string;
  state?: string;
}

/** A refusal may say more than its `errorString`: where to go instead, or something in the enterprise's own words. */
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

export async function loginWithPassword(api: ApiClient, login: PasswordLogin) {
  const { enterpriseName, userName, password, captchaToken } = login;
  return api.post<LoginAnswer>('authentication/v2/user/login', {
    enterpriseName,
    sourceSystem: 'tavrin',
    userName,
    passwordPlainText: password,
    reCaptchaSessionId: await validateCaptcha(api, { captchaToken }),
  });
}

interface AuthCodeLogin {
  authCode: string;
  idpType: IdpType;
  enterpriseName?: string;
}

/** Signs in with the code of an identity provider. The answer has no `user` when the person has no account yet. */
export function loginWithAuthCode(api: ApiClient, login: AuthCodeLogin, headers?: CallHeaders) {
  const body = { ...login, sourceSystem: 'tavrin' };
  return api.post<LoginAnswer>('authentication/user/socialLogin', body, headers);
}

interface TavrinProfileLogin extends Omit<PasswordLogin, 'captchaToken'> {
  idpType?: IdpType;
}

/**
 * Joins the personal profile to somebody who has signed in through the enterprise's own page. Answers the profile, where
 * the server shows it.
 */
export async function authWithTavrinProfile(api: ApiClient, login: TavrinProfileLogin) {
  const { enterpriseName, userName, password, idpType } = login;
  const { record } = await api.post<{ record?: TavrinProfile | null }>(
    'authentication/authWithTavrinProfile',
    {
      enterpriseName,
      sourceSystem: 'tavrin',
      userName,
      passwordPlainText: password,
      idpType,
    },
  );
  return record;
}
