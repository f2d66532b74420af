/*
 * Ends the recovery with one of three messages: the password has changed, or the user name went
 * out by email or by phone. Which one applies is read from the route state that the previous page
 * passed along, so a visit without it goes back to the start of the recovery. Closing leads to the
 * sign-in.
 */
import { Navigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { openNativeApp } from '../../../core/platform/openNativeApp';
import { RetrieveMethod } from '../../../core/vocabulary/RetrieveMethod';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { EmailIcon, SuccessCheckIcon } from '../../person/shared/pageIcons';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { useIsConsoleOnMobileDevice } from '../context/useIsConsoleOnMobileDevice';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { useReturnToSignIn } from '../session/useReturnToSignIn';

interface RestoredInfo {
  /** Off, it was the user name that was forgotten. */
  isForgetPassword: boolean;
  /**
   * Matters for a forgotten user name alone. `ResetPasswordPage` comes here with nothing but
   * `isForgetPassword: true`.
   */
  retrieveMethod: RetrieveMethod;
}

/** Says that the password has changed, or that the user name is on its way. */
export function LoginInfoRestoredPage() {
  const { t } = useTexts('auth');
  const { isForgetPassword, retrieveMethod } = useRouteState<RestoredInfo>();
  const isConsoleOnMobileDevice = useIsConsoleOnMobileDevice();
  const returnToSignIn = useReturnToSignIn();
  usePageTitle(t('onboard:onboarding-steps.that-is-it'));
  // Compared with `undefined` because `false` is a proper answer here: a plain falsy check would
  // turn away everyone who asked for their user name.
  if (isForgetPassword === undefined) return <Navigate to={ForgotLoginInfoRoutes.Main} replace />;

  // Worked out in both cases but shown only for a user name. Any method other than email gets the
  // phone text.
  const sentText =
    retrieveMethod === RetrieveMethod.Email
      ? t('your-username-is-sent-to-your-email')
      : t('your-username-is-sent-to-your-phone');
  function close() {
    // Opening the app doesn't replace the return below, which happens on every device.
    if (isConsoleOnMobileDevice) openNativeApp('login');
    returnToSignIn();
  }
  return (
    <AuthTopicPage
      id="login-info-restored-page"
      icon={isForgetPassword ? <SuccessCheckIcon /> : <EmailIcon />}
      title={isForgetPassword ? t('your-password-has-been-changed') : sentText}
    >
      <ClassicBigButton purple id="login-info-restored-continue-button" onClick={close}>
        {t('global:close')}
      </ClassicBigButton>
    </AuthTopicPage>
  );
}
