/*
 * Sends a code through one of two mutations, chosen by the request's type, and returns the loading
 * flag, error and reset of that same one. A good answer goes to `onSuccess`; a failure is shown
 * twice, as a passing message and as `errorText`.
 */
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
  onSuccess: (answer: OtpAnswer) => void;
}

/** Has the server check a code. `errorText` is about the last one, and empty while the next is on its way. */
export function useOtpVerification({ request, workerSubscriptionApi, onSuccess }: VerificationOptions) {
  const [verifyOtp, codeCall] = useVerifyOtpMutation();
  const [verifyOtpDevice, deviceCall] = useVerifyOtpDeviceMutation();
  const showMessage = useSnackbarMessage();
  const isDevice = request.otpType === OtpTypes.UntrustedDevice;
  const { isLoading, error } = isDevice ? deviceCall : codeCall;

  // `unwrap` makes a refused code reject; without it the failure would arrive as an ordinary
  // result and reach `onSuccess`.
  const verify = (otp: string): Promise<OtpAnswer> =>
    isDevice
      ? verifyOtpDevice({ ...request, otp }).unwrap()
      : verifyOtp({ ...request, otp, workerSubscriptionApi }).unwrap();

  return {
    isVerifying: isLoading,
    errorText: error && describeCodeFailure(error).line,
    forgetError: isDevice ? deviceCall.reset : codeCall.reset,
    // Both handlers sit in one `then`, so an exception inside `onSuccess` is not reported as a
    // wrong code.
    onComplete: (otp: string) =>
      verify(otp).then(onSuccess, (failure) => showMessage('error', describeCodeFailure(failure).message)),
  };
}
