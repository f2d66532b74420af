import { useRef } from 'react';
import { Navigate, useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import type { NewPassword } from '../../person/shared/newPassword/NewPasswordFields';
import { LockIcon } from '../../person/shared/pageIcons';
import { useSignInApi } from '../../person/shared/signInApi';
import { resetPassword } from '../api/recoveryCalls';
import { ForgotLoginInfoRoutes, LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { NewPasswordForm } from './NewPasswordForm';
import { useNoteChange } from './useNoteChange';

/** Whoever has shown a reset code chooses a new password. */
export function ResetPasswordPage() {
  const { t } = useTexts('auth');
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const showMessage = useSnackbarMessage();
  const unsettled = useRef<string>(undefined);
  const noteChange = useNoteChange();
  const { resetCode: code = '' } = state;
  usePageTitle(t('reset-password'));
  if (!code) return <Navigate to={ForgotLoginInfoRoutes.Main} replace />;

  async function save({ newPassword, repeatNewPassword }: NewPassword) {
    try {
      await resetPassword(api, { newPassword, confirmPassword: repeatNewPassword, code });
      noteChange();
    } catch (error) {
      const isUnsettled = unsettled.current === newPassword;
      if (!isRefusal(error)) unsettled.current = newPassword;
      else if (isUnsettled) return trySignIn();
      throw error;
    }
    navigate(ForgotLoginInfoRoutes.Success, { replace: true, state: { isForgetPassword: true } });
    return update({ resetCode: undefined });
  }

  /** A code serves once. Refused after a lost answer, it may have done so, which only a sign-in can tell. */
  function trySignIn() {
    showMessage('info', t('your-password-may-have-been-changed'));
    navigate(LoginRoutes.Login);
  }

  return (
    <AuthTopicPage
      id="reset-password-page"
      icon={<LockIcon />}
      title={t('reset-password')}
      onBack={() => navigate(-1)}
    >
      <NewPasswordForm save={save} />
    </AuthTopicPage>
  );
}
