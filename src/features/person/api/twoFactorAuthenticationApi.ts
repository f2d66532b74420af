import { createApi } from '@reduxjs/toolkit/query/react';
import { PERSONAL_HEADERS } from '../../../core/rest/sessionHeaders';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { type AppRequest, appBaseQuery, readJson } from '../../../core/store/appBaseQuery';
import type { ErrorHandlingArgs } from '../../../core/store/errorHandling';
import { joinStore } from '../../../core/store/joinStore';

/** Why a one-time code is asked for. */
export enum OtpTypes {
  ProfileUpdate = 'ProfileUpdate',
  DeleteAccount = 'DeleteAccount',
  UntrustedDevice = 'UntrustedDevice',
  QELLEnrollment = 'QELLEnrollment',
}

export enum TwoFactorChannels {
  Email = 'Email',
  SMS = 'SMS',
}

export interface OtpRequest extends ErrorHandlingArgs {
  /** The profile of whoever gets the code. */
  tavrinProfileApi: TavrinProfile;
  otpType: OtpTypes;
  otpChannel: TwoFactorChannels;
  /**
   * The session of a sign-in that waits for its code, or an empty text when it has none yet. Left out, the code belongs
   * to the screen's session.
   */
  customSessionId?: string;
}

export interface OtpVerification extends OtpRequest {
  otp: string;
}

export interface SubscriptionVerification extends OtpVerification {
  /** The instant-pay enrolment that the code confirms. */
  workerSubscriptionApi?: { appId: string; subscriptionStatus: string };
}

export interface OtpAnswer {
  /** The new profile, when the code has confirmed a change of it. */
  record?: TavrinProfile | null;
  /** The session to go on with, when the code has made this device a trusted one. */
  sessionId?: string | null;
}

/** Refusals name "OTP mismatch" or "OTP expired" as `errorMessage`. */
export const twoFactorAuthenticationApi = createApi({
  reducerPath: 'twoFactorAuthenticationApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    /** Refused with the `errorString` "COUNTRYCODEMISMATCH" when the phone can't get codes. */
    sendOtp: build.mutation<unknown, OtpRequest>({
      query: (request) => buildRequest('/otp/send', request, {}),
    }),
    resendOtp: build.mutation<unknown, OtpRequest>({
      query: (request) => buildRequest('/otp/resend', request, { otp: null }),
    }),
    verifyOtp: build.mutation<OtpAnswer, SubscriptionVerification>({
      query: ({ otp, workerSubscriptionApi, ...request }) =>
        buildRequest('/otp/verification', request, { otp, workerSubscriptionApi }),
    }),
    /** Checks a code that makes this device a trusted one. */
    verifyOtpDevice: build.mutation<OtpAnswer, OtpVerification>({
      query: ({ otp, ...request }) => ({
        ...buildRequest('/otp/device/verification', request, { otp }),
        readAnswer: async (response) => ({
          ...(await readJson(response)),
          sessionId: response.headers.get('sessionId'),
        }),
      }),
    }),
  }),
});
joinStore(twoFactorAuthenticationApi);

export const { useSendOtpMutation, useResendOtpMutation, useVerifyOtpMutation, useVerifyOtpDeviceMutation } =
  twoFactorAuthenticationApi;

function buildRequest(url: string, request: OtpRequest, code: object): AppRequest {
  const { tavrinProfileApi, otpType, otpChannel, customSessionId } = request;
  return {
    url,
    method: 'POST',
    headers: { ...PERSONAL_HEADERS, sessionId: customSessionId },
    body: { tavrinProfileApi, otpType, otpChannel, ...code },
  };
}
