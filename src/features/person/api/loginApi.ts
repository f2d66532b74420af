import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import type { ErrorHandlingArgs } from '../../../core/store/errorHandling';
import { joinStore } from '../../../core/store/joinStore';

export interface IdpClientIds {
  googleClientId?: string;
  appleClientId?: string;
}

export interface PasswordChange extends ErrorHandlingArgs {
  currentPassword: string;
  newPassword: string;
  repeatNewPassword: string;
  /** The session of a sign-in that waits for the change. Without it, the signed-in person's password changes. */
  sessionId?: string;
}

export interface CaptchaInfo {
  siteKey: string;
  isCaptchaEnabled: boolean;
}

interface CaptchaInfoRequest extends ErrorHandlingArgs {
  /** Gives a disabled captcha without asking the server. */
  shouldIgnore?: boolean;
  enterpriseId?: string;
  /** Not sent: with it, the store keeps an answer for phones and one for the console. */
  isMobile?: boolean;
}

export const loginApi = createApi({
  reducerPath: 'loginApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getIdpClientIds: build.query<IdpClientIds, ErrorHandlingArgs | undefined>({
      query: () => '/idp/clientId',
      transformResponse: (answer: { record: IdpClientIds }) => answer.record,
    }),
    /** Refused with the `errorString` "IncorrectPassword" when the current password is wrong. */
    changePassword: build.mutation<unknown, PasswordChange>({
      query: ({ currentPassword, newPassword, repeatNewPassword, sessionId }) => ({
        url: '/user/changePassword',
        method: 'POST',
        body: { currentPassword, newPassword, repeatNewPassword },
        headers: { sessionId: sessionId || undefined },
      }),
    }),
    /** Gives the captcha session id that a sign-in sends along. */
    validateCaptchaToken: build.mutation<string, ErrorHandlingArgs & { body: { captchaToken: string } }>({
      query: ({ body: { captchaToken } }) => ({
        url: '/recaptcha/validate',
        method: 'POST',
        body: { captchaToken },
      }),
      transformResponse: (answer: { record: { reCaptchaSessionId: string } }) =>
        answer.record.reCaptchaSessionId,
    }),
    getCaptchaInfo: build.query<CaptchaInfo, CaptchaInfoRequest>({
      async queryFn({ shouldIgnore, enterpriseId }, _api, _options, send) {
        if (shouldIgnore) return { data: { siteKey: '', isCaptchaEnabled: false } };
        const headers = { enterpriseId: enterpriseId || undefined };
        const { data, error } = await send({ url: '/recaptcha/siteKey', headers });
        const { record } = (data ?? {}) as { record?: Partial<CaptchaInfo> | null };
        if (!record) return { error: error ?? { status: 'PARSING_ERROR' } };
        const { siteKey = '', isCaptchaEnabled = Boolean(siteKey) } = record;
        return { data: { siteKey, isCaptchaEnabled } };
      },
    }),
  }),
});
joinStore(loginApi);

export const {
  useGetIdpClientIdsQuery,
  useChangePasswordMutation,
  useValidateCaptchaTokenMutation,
  useGetCaptchaInfoQuery,
} = loginApi;
