import { Navigate, useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { resetPassword } from '../api/recoveryCalls';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { useLoginStateContext, useSignInApi } from '../context/LoginStateContext';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { LockIcon } from '../shared/pageIcons';
import { NewPasswordForm } from './NewPasswordForm';

/** Whoever has shown a reset code chooses a new password. */
export function ResetPasswordPage() {
  const { t } = useTexts('auth');
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const { resetCode: code } = state;
  usePageTitle(t('reset-password'));
  if (!code) return <Navigate to={ForgotLoginInfoRoutes.Main} replace />;
  return (
    <AuthTopicPage
      id="reset-password-page"
      icon={<LockIcon />}
      title={t('reset-password')}
      onBack={() => navigate(-1)}
    >
      <NewPasswordForm
        save={async ({ newPassword, repeatNewPassword }) => {
          await resetPassword(api, { newPassword, confirmPassword: repeatNewPassword, code });
          navigate(ForgotLoginInfoRoutes.Success, { replace: true, state: { isForgetPassword: true } });
          update({ resetCode: undefined });
        }}
      />
    </AuthTopicPage>
  );
}
