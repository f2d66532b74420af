import { useState } from 'react';
import { useAttempt } from '../../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import {
  type OtpAnswer,
  type OtpRequest,
  OtpTypes,
  type SubscriptionVerification,
  useVerifyOtpDeviceMutation,
  useVerifyOtpMutation,
} from '../../api/twoFactorAuthenticationApi';
import { describeCodeFailure } from './describeCodeFailure';

interface VerificationOptions extends Pick<SubscriptionVerification, 'workerSubscriptionApi'> {
  request: OtpRequest;
  onSuccess: (answer: OtpAnswer) => unknown;
}

/** Has the server check a code. `errorText` is about the last one, and empty while the next is on its way. */
export function useOtpVerification({ request, workerSubscriptionApi, onSuccess }: VerificationOptions) {
  const [verifyOtp, codeCall] = useVerifyOtpMutation();
  const [verifyOtpDevice, deviceCall] = useVerifyOtpDeviceMutation();
  const showMessage = useSnackbarMessage();
  const [isGoingOn, setIsGoingOn] = useState(false);
  const isDevice = request.otpType === OtpTypes.UntrustedDevice;
  const { isLoading, error } = isDevice ? deviceCall : codeCall;

  const verify = (otp: string): Promise<OtpAnswer> =>
    isDevice
      ? verifyOtpDevice({ ...request, otp }).unwrap()
      : verifyOtp({ ...request, otp, workerSubscriptionApi }).unwrap();

  async function goOn(answer: OtpAnswer) {
    setIsGoingOn(true);
    await onSuccess(answer);
    setIsGoingOn(false);
  }
  const onComplete = useAttempt((otp: string) =>
    verify(otp).then(goOn, (failure) => showMessage('error', describeCodeFailure(failure).message)),
  );

  return {
    /** Also while an accepted code leads on: it has served, and is not to be changed. */
    isVerifying: isLoading || isGoingOn,
    errorText: error && describeCodeFailure(error).line,
    forgetError: isDevice ? deviceCall.reset : codeCall.reset,
    onComplete,
  };
}
