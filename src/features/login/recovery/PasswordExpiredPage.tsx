import { useRef, useState } from 'react';
import { Navigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { isRefusal } from '../../../core/rest/createApiClient';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { useTexts } from '../../../i18n/useTexts';
import { useChangePasswordMutation } from '../../person/api/loginApi';
import type { NewPassword } from '../../person/shared/newPassword/NewPasswordFields';
import { LockIcon } from '../../person/shared/pageIcons';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { useFinishLogin } from '../session/useFinishLogin';
import { NewPasswordForm } from './NewPasswordForm';
import { PasswordChangedPage } from './PasswordChangedPage';
import { useNoteChange } from './useNoteChange';

/** Stands between an expired password and the session that the sign-in has brought. */
export function PasswordExpiredPage() {
  const { t } = useTexts('auth');
  const { state, update } = useLoginStateContext();
  const [changePassword] = useChangePasswordMutation();
  const finishLogin = useFinishLogin();
  const noteChange = useNoteChange();
  const [isChanged, setIsChanged] = useState(false);
  const unsettled = useRef<string>(undefined);
  usePageTitle(isChanged ? '' : t('password-expiration.change-password'));

  if (isChanged) return <PasswordChangedPage />;
  const { answer, currentPassword = '' } = state.interruptedLogin ?? {};
  const user = answer?.user;
  if (!user) return <Navigate to={LoginRoutes.Login} replace />;

  /**
   * After a lost answer the server may have the new password already, and then refuses the old one, which was right a
   * moment ago.
   */
  async function change(passwords: NewPassword) {
    const { newPassword } = passwords;
    try {
      await changePassword({ ...passwords, currentPassword, sessionId: user?.sessionId }).unwrap();
    } catch (error) {
      const { errorString } = (error as AppCallError).data ?? {};
      if (errorString === 'IncorrectPassword' && unsettled.current === newPassword) return;
      if (!isRefusal(error)) unsettled.current = newPassword;
      throw error;
    }
  }

  async function save(passwords: NewPassword) {
    await change(passwords);
    noteChange();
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
