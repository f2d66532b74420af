import { useRef, useState } from 'react';
import { isRefusal } from '../../../../core/rest/createApiClient';
import { useAppContext, useTavrinProfile } from '../../../../core/session/AppContext';
import { useAttempt } from '../../../../ui/feedback/useAttempt';
import {
  type OtpAnswer,
  type OtpRequest,
  OtpTypes,
  type SubscriptionVerification,
  useVerifyOtpDeviceMutation,
  useVerifyOtpMutation,
} from '../../api/twoFactorAuthenticationApi';
import { describeCodeFailure } from './describeCodeFailure';
import { findConfirmedProfile } from './findConfirmedProfile';

interface VerificationOptions extends Pick<SubscriptionVerification, 'workerSubscriptionApi'> {
  request: OtpRequest;
  onSuccess: (answer: OtpAnswer) => unknown;
  /** Says why the code wasn't accepted. */
  reportFailure: (error: unknown, message: string) => void;
}

/** Has the server check a code. `errorText` is about the last one, and empty while the next is on its way. */
export function useOtpVerification(options: VerificationOptions) {
  const { request, workerSubscriptionApi, onSuccess, reportFailure } = options;
  const [verifyOtp, codeCall] = useVerifyOtpMutation();
  const [verifyOtpDevice, deviceCall] = useVerifyOtpDeviceMutation();
  const [isGoingOn, setIsGoingOn] = useState(false);
  const { quietApi } = useAppContext();
  const profile = useTavrinProfile();
  const [profileBefore] = useState(profile);
  const hasLostAnswer = useRef(false);
  const isDevice = request.otpType === OtpTypes.UntrustedDevice;
  const { isLoading, error } = isDevice ? deviceCall : codeCall;

  const send = (otp: string): Promise<OtpAnswer> =>
    isDevice
      ? verifyOtpDevice({ ...request, otp }).unwrap()
      : verifyOtp({ ...request, otp, workerSubscriptionApi }).unwrap();

  async function verify(otp: string) {
    try {
      return await send(otp);
    } catch (failure) {
      hasLostAnswer.current ||= !isRefusal(failure);
      const record = hasLostAnswer.current && (await findChange());
      if (record) return { record };
      throw failure;
    }
  }

  /**
   * Finds the profile that a code has changed although the answer got lost. The code can't be sent again: it serves
   * once.
   */
  async function findChange() {
    if (request.otpType !== OtpTypes.ProfileUpdate) return undefined;
    setIsGoingOn(true);
    const change = findConfirmedProfile(quietApi, profileBefore, request.tavrinProfileApi);
    const record = await change.catch(() => undefined);
    setIsGoingOn(false);
    return record;
  }

  async function goOn(answer: OtpAnswer) {
    setIsGoingOn(true);
    await onSuccess(answer);
    setIsGoingOn(false);
  }
  const onComplete = useAttempt((otp: string) =>
    verify(otp).then(goOn, (failure) => reportFailure(failure, describeCodeFailure(failure).message)),
  );

  const isVerifying = isLoading || isGoingOn;
  return {
    /** Also while an accepted code leads on, so that nobody types another one. */
    isVerifying,
    errorText: !isVerifying && error && describeCodeFailure(error).line,
    forgetError: isDevice ? deviceCall.reset : codeCall.reset,
    onComplete,
  };
}
