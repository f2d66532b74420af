/*
 * Has a person replace an expired password before the interrupted sign-in goes on. The old
 * password and the server's answer wait in `interruptedLogin`. `change` sends the new password and
 * decides whether a refusal really is one; `save` then finishes the login, clears the interrupted
 * state and switches to `PasswordChangedPage`.
 */
import { useState } from 'react';
import { Navigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { useTexts } from '../../../i18n/useTexts';
import { useChangePasswordMutation } from '../../person/api/loginApi';
import type { NewPassword } from '../../person/shared/newPassword/NewPasswordFields';
import { LockIcon } from '../../person/shared/pageIcons';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { useFinishLogin } from '../session/useFinishLogin';
import { useStartOver } from '../session/useStartOver';
import { NewPasswordForm } from './NewPasswordForm';
import { PasswordChangedPage } from './PasswordChangedPage';
import { useNewPassword } from './useNewPassword';

/** Stands between an expired password and the session that the sign-in has brought. */
export function PasswordExpiredPage() {
  const { t } = useTexts('auth');
  const { state, update } = useLoginStateContext();
  const [changePassword] = useChangePasswordMutation();
  const finishLogin = useFinishLogin();
  const startOver = useStartOver();
  const { send, settle, isUnsettled } = useNewPassword();
  const [isChanged, setIsChanged] = useState(false);
  usePageTitle(isChanged ? '' : t('password-expiration.change-password'));

  // Has to stand before the check for a user: `save` clears `interruptedLogin`, so the check would
  // send a person to the login page instead of showing the success.
  if (isChanged) return <PasswordChangedPage />;
  const { answer, currentPassword = '' } = state.interruptedLogin ?? {};
  const user = answer?.user;
  if (!user) return <Navigate to={LoginRoutes.Login} replace />;

  async function change(passwords: NewPassword) {
    // Asked before sending, so that it tells about earlier attempts with this password and not
    // about the one that starts now.
    const mayBeChanged = isUnsettled(passwords.newPassword);
    const call = changePassword({ ...passwords, currentPassword, sessionId: user?.sessionId }).unwrap();
    try {
      await send(passwords.newPassword, call);
    } catch (error) {
      const { data, status } = error as AppCallError;
      // The server no longer knows the session. The error is still thrown below, which keeps
      // `save` from finishing a login that has ended.
      if (status === 401) startOver();
      // Suppose `Croissant1` was saved but the answer got lost. On the second try the old password
      // no longer fits, so `IncorrectPassword` shows that the first try worked, and `change`
      // returns as if it had succeeded. Without an unsettled attempt the same refusal means what
      // it says.
      if (data?.errorString !== 'IncorrectPassword' || !mayBeChanged) throw error;
      settle();
    }
  }

  async function save(passwords: NewPassword) {
    await change(passwords);
    // The check repeats the one above because TypeScript doesn't carry that narrowing into a
    // function declaration.
    if (user) finishLogin({ ...answer, user });
    update({ interruptedLogin: undefined, isLoggingIn: true });
    setIsChanged(true);
  }
  return (
    <AuthTopicPage
      icon={<LockIcon />}
      title={t('password-expiration.your-password-has-expired')}
      text={t('password-expiration.please-change-your-password')}
      onBack={() => dispatchIntegrationEvent(INTEGRATION_EVENTS.login.goBack)}
    >
      <NewPasswordForm
        save={save}
        failureKey="auth:password-expiration.could-not-reset-your-password-please-try-again-later"
      />
    </AuthTopicPage>
  );
}
