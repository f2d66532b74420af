import { useState } from 'react';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { resendPhoneCode } from '../../person/api/profileCalls';
import { useResendCountdown } from '../../person/shared/resend/useResendCountdown';
import { describePhone } from '../../person/shared/usePhoneVerificationStatus';
import { useSetPhoneVerificationStatus } from './useSetPhoneVerificationStatus';

/** Sends codes to the profile's phone number, with a pause after each. */
export function useSendPhoneCode(profile: TavrinProfile) {
  const setStatus = useSetPhoneVerificationStatus();
  const showMessage = useSnackbarMessage();
  const [resendCount, setResendCount] = useState(0);
  const { phoneNumber } = describePhone(profile);
  const [lastNumber, setLastNumber] = useState(phoneNumber);
  const { resendVerification, secondsToResend, loading } = useResendCountdown({
    request: resendPhoneCode,
    timerId: 'PhoneVerification',
  });

  const sendCode = useAttempt(async (showToast = true) => {
    // At once: the code may arrive, and be typed, before the answer does.
    if (showToast) setResendCount((count) => count + 1);
    try {
      const status = await resendVerification(profile);
      setLastNumber(phoneNumber);
      if (showToast) showMessage('success');
      setStatus(status);
    } catch {
      showMessage('error');
    }
  });
  return {
    sendCode,
    resendCount,
    // Whoever corrects a mistyped number has got no code yet: the pause is that of the other one.
    secondsToResend: phoneNumber === lastNumber ? secondsToResend : 0,
    isSending: loading,
  };
}
