import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useAppContext } from '../../../core/session/AppContext';
import type { LoginResponse } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { type OtpAnswer, OtpTypes } from '../../person/api/twoFactorAuthenticationApi';
import { TwoFactorCodeEntry } from '../../person/shared/oneTimeCode/TwoFactorCodeEntry';
import { describeFailure } from '../context/describeFailure';
import { LoginRoutes } from '../context/LoginRoutes';
import { useIdentityProviderUserInfo } from '../context/LoginStateContext';
import { useAddProfile } from '../identityProviders/useAddProfile';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import type { AuthPageMode } from '../layout/AuthPageMode';
import { PageProgress } from '../layout/PageProgress';
import { useFinishLogin } from '../session/useFinishLogin';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useStartOver } from '../session/useStartOver';

interface TwoFactorAuthenticationPageProps {
  /** The sign-in, or the change of the profile, that waits for the code. */
  loginResponse: LoginResponse;
  pageMode?: AuthPageMode;
  /** Leads on once the code is accepted. Without it, the page does so itself. */
  onAuthenticationSuccess?: () => void;
}

export function TwoFactorAuthenticationPage({
  loginResponse,
  pageMode,
  onAuthenticationSuccess,
}: TwoFactorAuthenticationPageProps) {
  const { t } = useTexts('auth');
  const { getAppState, loadMainData, updateProfile } = useAppContext();
  const navigate = useNavigate();
  const finishLogin = useFinishLogin();
  const provided = useIdentityProviderUserInfo();
  const addProfile = useAddProfile();
  const showMessage = useSnackbarMessage();
  const leave = useLeaveLoginApp();
  const startOver = useStartOver();
  const [isAuthenticated, setIsAuthenticated] = useState(false);
  const { user, isOtpSentForTrustedDevice: isNewDevice } = loginResponse;

  async function signIn({ sessionId }: OtpAnswer) {
    // Somebody who is signed in adds a personal profile, and has just proved that it is theirs.
    if (getAppState().sessionId && provided) {
      return addProfile(provided, true).catch((error) => {
        showMessage('error', describeFailure(error));
        navigate(-1);
      });
    }
    setIsAuthenticated(true);
    finishLogin({ ...loginResponse, user: { ...user, sessionId: sessionId || user.sessionId } });
    leave();
  }

  /** Whoever is signed in stays so, in a session that the server may have renewed since. */
  async function takeProfile({ record }: OtpAnswer) {
    const profile = record ?? user.tavrinProfileApi;
    updateProfile({ ...profile, tavrinProfileApi: profile });
    if (onAuthenticationSuccess) return onAuthenticationSuccess();
    setIsAuthenticated(true);
    // The next page asks again for what is missing.
    await loadMainData(true).catch(() => {});
    navigate(LoginRoutes.VerifyEmail, { replace: true });
  }

  if (isAuthenticated) return <PageProgress />;
  return (
    <AuthPageLayout mode={pageMode} onBack={() => navigate(-1)}>
      <AuthPageContent>
        <TwoFactorCodeEntry
          otpType={isNewDevice ? OtpTypes.UntrustedDevice : OtpTypes.ProfileUpdate}
          customTavrinProfileDetails={user.tavrinProfileApi}
          // Empty, not absent: the call must not go out in the session of somebody who is signed in and adds this
          // profile.
          customSessionId={isNewDevice ? (user.sessionId ?? '') : undefined}
          codeSentToEmailText={
            isNewDevice
              ? t('2FA.when-logging-in-on-a-new-device-confirm-your-identity')
              : t('2FA.in-order-to-change-your-email-please-confirm-code-we-sent')
          }
          codeSentToSmsText={
            isNewDevice
              ? t('2FA.when-logging-in-on-a-new-device-confirm-your-identity-phone')
              : t('2FA.in-order-to-change-your-email-please-confirm-code-we-sent-to-your-phone')
          }
          onSuccess={isNewDevice ? signIn : takeProfile}
          onSessionLost={isNewDevice ? startOver : undefined}
        />
      </AuthPageContent>
    </AuthPageLayout>
  );
}
