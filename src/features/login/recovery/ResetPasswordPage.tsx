/*
 * Turns a reset code from the shared login state into a new password. Without a code the person
 * goes back to the start of the recovery. A success leads to the closing page and drops the code;
 * a failure goes on to `NewPasswordForm`, which shows it, except when a refusal may mean that an
 * earlier attempt has worked.
 */
import { Navigate, useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useTexts } from '../../../i18n/useTexts';
import type { NewPassword } from '../../person/shared/newPassword/NewPasswordFields';
import { LockIcon } from '../../person/shared/pageIcons';
import { useSignInApi } from '../../person/shared/signInApi';
import { resetPassword } from '../api/recoveryCalls';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useSignInPage } from '../context/useSignInPage';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { NewPasswordForm } from './NewPasswordForm';
import { useNewPassword } from './useNewPassword';

/** Whoever has shown a reset code chooses a new password. */
export function ResetPasswordPage() {
  const { t } = useTexts('auth');
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const { send, isUnsettled } = useNewPassword();
  const signInPage = useSignInPage();
  const { resetCode: code = '' } = state;
  usePageTitle(t('reset-password'));
  if (!code) return <Navigate to={ForgotLoginInfoRoutes.Main} replace />;

  async function save({ newPassword, repeatNewPassword }: NewPassword) {
    // Has to be asked before `send`, while it still speaks of earlier attempts. A first refusal
    // therefore shows its reason in the form, but one that follows a lost answer leads to the
    // sign-in.
    const mayBeChanged = isUnsettled(newPassword);
    try {
      await send(newPassword, resetPassword(api, { newPassword, confirmPassword: repeatNewPassword, code }));
    } catch (error) {
      // A code serves once. After a lost answer it may have done so, which only a sign-in can tell.
      if (mayBeChanged && isRefusal(error)) return navigate(signInPage);
      throw error;
    }
    // Leaving comes before clearing: with the code gone first, the redirect above could win over
    // the success page. `replace` takes this form out of the history, so a step back doesn't
    // return to a used code.
    navigate(ForgotLoginInfoRoutes.Success, { replace: true, state: { isForgetPassword: true } });
    return update({ resetCode: undefined });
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
