import { Navigate } from 'react-router';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { describePhone } from '../../person/shared/usePhoneVerificationStatus';
import { LoginRoutes } from '../context/LoginRoutes';
import { EnterVerificationCodePage } from './EnterVerificationCodePage';
import type { EnrolmentPageProps } from './useEnrolmentCode';
import { VerificationChannelPage } from './VerificationChannelPage';

/** Begins the proof of who enrols for instant pay. Whoever has confirmed a phone number chooses where the code goes. */
export function TwoFactorAuthenticationNewPage(props: EnrolmentPageProps) {
  const profile = useCurrentProfile();
  if (!profile) return <Navigate to={LoginRoutes.Login} replace />;
  const { phoneVerificationStatus } = describePhone(profile.tavrinProfileApi);
  const Page =
    phoneVerificationStatus === 'PhoneVerified' ? VerificationChannelPage : EnterVerificationCodePage;
  return <Page {...props} />;
}
