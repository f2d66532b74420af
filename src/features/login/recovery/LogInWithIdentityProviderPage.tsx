/*
 * Offers the Google or Apple button to someone whose account search ended at an identity provider,
 * and below it a link that asks for a password reset or the user name all the same. The provider
 * comes with the route, while the details typed earlier come from the shared login state, and the
 * page needs both. `recover` sends those details again with a fresh captcha token, and
 * `RecoveryFailure` shows what the hook reports when that fails.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { Navigate, useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { IdpType } from '../../../core/vocabulary/IdpType';
import { useTexts } from '../../../i18n/useTexts';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { UnderlinedText } from '../../person/shared/AuthLinkText';
import { ConsoleCaptcha } from '../../person/shared/captcha/ConsoleCaptcha';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { AppleSignInButton, GoogleSignInButton } from '../identityProviders/SignInButton';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { LoggingInCover } from '../layout/LoggingInCover';
import { RecoveryFailure } from './RecoveryFailure';
import { useRestoreAccountAccess } from './useRestoreAccountAccess';

/** Reminds people that they sign in through Google or Apple. A password can still be had. */
export function LogInWithIdentityProviderPage() {
  const { t } = useTexts('auth');
  const { idpType } = useRouteState<{ idpType: IdpType }>();
  const { forgottenLogin } = useLoginState();
  // The fallback serves just the render that ends in the redirect below: the hooks that need this
  // value have to run before any early return.
  const isForgetPassword = forgottenLogin?.isForgetPassword ?? true;
  const navigate = useNavigate();
  const [captchaToken, setCaptchaToken] = useState('');
  const [isSending, setIsSending] = useState(false);
  const { captcha, restoreAccountAccess, ...failure } = useRestoreAccountAccess({
    isForgetPassword,
    searchForSocialLoginAccount: false,
  });
  usePageTitle(isForgetPassword ? t('forgot-password') : t('forgot-username'));
  // Route state is missing when the address is opened directly, and the login state may hold no
  // details. Either way the person starts at the form that collects them.
  if (!idpType || !forgottenLogin) return <Navigate to={ForgotLoginInfoRoutes.Main} replace />;

  const recover = async () => {
    setIsSending(true);
    // The token comes after the spread, so it wins over one that the stored details may still
    // carry.
    await restoreAccountAccess({ ...forgottenLogin, captchaToken });
    // The link opens up again here, unless a captcha is in use: the emptied token then keeps it
    // disabled until the captcha gives a new one.
    setIsSending(false);
    // A captcha token serves once.
    setCaptchaToken('');
  };
  // Two providers are told apart by this one flag, so any type other than Google gets Apple's text
  // and button.
  const isGoogle = idpType === IdpType.Google;
  return (
    <LoggingInCover>
      <AuthTopicPage
        id="forgot-login-info-log-in-with-idp"
        title={
          isGoogle
            ? t('looks-like-you-have-been-using-google-to-sign-in-to-tavrin')
            : t('looks-like-you-have-been-using-apple-to-sign-in-to-tavrin')
        }
        onBack={() => navigate(-1)}
      >
        <ProviderRow>
          {isGoogle ? <GoogleSignInButton fullWidth /> : <AppleSignInButton fullWidth />}
        </ProviderRow>
        {captcha.siteKey && <ConsoleCaptcha siteKey={captcha.siteKey} onChange={setCaptchaToken} />}
        <UnderlinedText
          disabled={isSending || Boolean(captcha.siteKey && !captchaToken)}
          style={{ fontWeight: 500 }}
          onClick={recover}
        >
          {isForgetPassword
            ? t('click-here-to-reset-your-tavrin-profile-password')
            : t('click-here-to-retrieve-your-tavrin-profile-username')}
        </UnderlinedText>
        <RecoveryFailure {...failure} followLink={() => navigate(-1)} />
      </AuthTopicPage>
    </LoggingInCover>
  );
}

const ProviderRow = styled.div({ display: 'flex', width: '100%' });
