import { useState } from 'react';
import { useTavrinProfile } from '../../../../core/session/AppContext';
import type { TavrinProfile } from '../../../../core/session/sessionRecords';
import type { AppCallError } from '../../../../core/store/appBaseQuery';
import { useTexts } from '../../../../i18n/useTexts';
import { useAttempt } from '../../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import {
  type OtpAnswer,
  type OtpTypes,
  type SubscriptionVerification,
  TwoFactorChannels,
  useResendOtpMutation,
  useSendOtpMutation,
} from '../../api/twoFactorAuthenticationApi';
import { useResendDelay } from '../resend/useResendDelay';
import { describePhone } from '../usePhoneVerificationStatus';
import { maskEmail, maskPhoneNumberInText } from './maskContacts';
import { useOtpVerification } from './useOtpVerification';

export interface OtpCodeOptions extends Pick<SubscriptionVerification, 'workerSubscriptionApi'> {
  otpType: OtpTypes;
  /** Whose code it is; the signed-in person's unless told otherwise. */
  customTavrinProfileDetails?: TavrinProfile;
  /** The session of a sign-in that waits for the code. */
  customSessionId?: string;
  /** Where the first code has gone; to the e-mail address unless told otherwise. */
  firstChannel?: TwoFactorChannels;
  /** Until its promise has settled, the code counts as being checked. */
  onSuccess: (answer: OtpAnswer) => unknown;
  /** The server has forgotten the session that the code belongs to: no code can complete it any more. */
  onSessionLost?: () => void;
}

/** A one-time code: sent to one of the person's contacts, sent again after a delay, and checked. */
export function useOtpCode({ customTavrinProfileDetails, ...options }: OtpCodeOptions) {
  const { otpType, customSessionId, onSessionLost } = options;
  const { t } = useTexts('auth');
  const ownProfile = useTavrinProfile();
  const showMessage = useSnackbarMessage();
  const [otpChannel, changeOTPChannel] = useState(options.firstChannel ?? TwoFactorChannels.Email);
  const { secondsToResend, startFrom, endDelay } = useResendDelay(Date.now);
  const [resendCount, setResendCount] = useState(0);
  const [sendOtp] = useSendOtpMutation();
  const [resendOtp] = useResendOtpMutation();

  const tavrinProfileApi = customTavrinProfileDetails ?? ownProfile;
  const request = { tavrinProfileApi, otpType, otpChannel, customSessionId };
  const { phoneNumber, phoneVerificationStatus } = describePhone(tavrinProfileApi);
  const verification = useOtpVerification({ ...options, request, reportFailure });

  function reportFailure(error: unknown, message: string) {
    if (onSessionLost && (error as AppCallError).status === 401) onSessionLost();
    else showMessage('error', message);
  }

  function reportSent(channel: TwoFactorChannels) {
    const isEmail = channel === TwoFactorChannels.Email;
    showMessage('success', t(isEmail ? '2FA.the-code-is-sent-as-email' : '2FA.the-code-is-sent-as-sms'));
  }

  function reportNotSent(error: unknown, channel: TwoFactorChannels) {
    endDelay();
    const isEmail = channel === TwoFactorChannels.Email;
    reportFailure(
      error,
      t(isEmail ? '2FA.could-not-send-the-code-as-email' : '2FA.could-not-send-the-code-as-sms'),
    );
  }

  /** Sends the first code, where the server hasn't done so. "refusedCountry": it can't send any to this person's phone. */
  const sendCode = useAttempt(async () => {
    startFrom(Date.now());
    try {
      await sendOtp(request).unwrap();
      reportSent(otpChannel);
      return 'sent';
    } catch (error) {
      if ((error as AppCallError).data?.errorString === 'COUNTRYCODEMISMATCH') {
        showMessage('error', t('onboard:instant-pay.Not-a-valid-country'));
        return 'refusedCountry';
      }
      reportNotSent(error, otpChannel);
      return 'failed';
    }
  });

  /** Makes room for the new code at once: it may arrive, and be typed, before the answer does. */
  function resend(channel: TwoFactorChannels) {
    startFrom(Date.now());
    setResendCount((count) => count + 1);
    verification.forgetError();
    return resendOtp({ ...request, otpChannel: channel }).unwrap();
  }

  const resendCode = useAttempt(async () => {
    try {
      await resend(otpChannel);
      showMessage('success', t('2FA.the-code-is-sent-again'));
    } catch (error) {
      endDelay();
      reportFailure(error, t('2FA.could-not-resend-the-code'));
    }
  });

  /** Sends the next code to the other contact. */
  const toggleOtpChannel = useAttempt(async () => {
    const { Email, SMS } = TwoFactorChannels;
    const other = otpChannel === Email ? SMS : Email;
    changeOTPChannel(other);
    try {
      await resend(other);
      reportSent(other);
    } catch (error) {
      changeOTPChannel(otpChannel);
      reportNotSent(error, other);
    }
  });

  return {
    ...verification,
    otpChannel,
    maskedEmail: maskEmail(tavrinProfileApi.email || ''),
    maskedPhoneNumber: maskPhoneNumberInText(phoneNumber),
    canSendCodeAsSms: phoneVerificationStatus === 'PhoneVerified',
    secondsToResend,
    /** The `key` of the code input: each new code gets an empty one. */
    resendCount,
    sendCode,
    resendCode,
    toggleOtpChannel,
    changeOTPChannel,
  };
}
