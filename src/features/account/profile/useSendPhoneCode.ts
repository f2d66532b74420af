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
    // Counted before the answer: the count clears the form, where the new code may have been typed by then.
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
    // The pause belongs to the number that got the last code: a corrected number has got none yet.
    secondsToResend: phoneNumber === lastNumber ? secondsToResend : 0,
    isSending: loading,
  };
}
