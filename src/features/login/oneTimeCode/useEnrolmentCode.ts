import { useNavigate } from 'react-router';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import {
  type OtpAnswer,
  OtpTypes,
  type TwoFactorChannels,
} from '../../person/api/twoFactorAuthenticationApi';
import { useOtpCode } from '../../person/shared/oneTimeCode/useOtpCode';
import { LoginRoutes } from '../context/LoginRoutes';
import type { AuthPageMode } from '../layout/AuthPageMode';

/** The instant-pay subscription that a code confirms. The page before hands it over as route state. */
export interface Enrolment {
  appId?: string;
  subscriptionStatus?: string;
  /** Where the code has gone. */
  otpChannel?: TwoFactorChannels;
}

/** For a screen that shows the pages of an enrolment in its own frame, and takes their steps itself. */
export interface EnrolmentPageProps extends Enrolment {
  mode?: AuthPageMode;
  next?: (channel: TwoFactorChannels) => void;
  goBack?: () => void;
  cancel?: () => void;
}

/** The code that an enrolment waits for. `sendCode` resolves with whether it has gone out. */
export function useEnrolmentCode(props: EnrolmentPageProps, onSuccess: (answer: OtpAnswer) => unknown) {
  const navigate = useNavigate();
  const routeState = useRouteState<Enrolment>();
  const otpChannel = props.otpChannel ?? routeState.otpChannel;
  const enrolment = {
    appId: props.appId ?? routeState.appId ?? '',
    subscriptionStatus: props.subscriptionStatus ?? routeState.subscriptionStatus ?? '',
  };
  const code = useOtpCode({
    otpType: OtpTypes.QELLEnrollment,
    firstChannel: otpChannel,
    workerSubscriptionApi: enrolment,
    onSuccess,
  });

  async function sendCode() {
    const outcome = await code.sendCode();
    if (outcome === 'refusedCountry') {
      if (props.cancel) props.cancel();
      else navigate(LoginRoutes.RereruzIdaConnect, { replace: true });
    }
    return outcome === 'sent';
  }
  return { ...code, enrolment, sendCode };
}
