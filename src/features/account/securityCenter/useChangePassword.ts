import { useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useChangePasswordMutation } from '../../person/api/loginApi';
import type { NewPassword } from '../../person/shared/newPassword/NewPasswordFields';
import { securityCenterApi } from '../api/securityCenterApi';

export interface PasswordFields extends NewPassword {
  currentPassword: string;
}

/** Sends the form. When the server refuses, what has been typed stays, and the person reads why. */
export function useChangePassword(form: UseFormReturn<PasswordFields>, onChanged: () => void) {
  const { t } = useTexts('securityCenter');
  const dispatch = useStoreDispatch();
  const [changePassword, { isLoading }] = useChangePasswordMutation();
  const showMessage = useSnackbarMessage();
  /** Whether an answer got lost: the new password may count already, and the old one is then refused. */
  const isUnsettled = useRef(false);

  const change = useAttempt(async (passwords: PasswordFields) => {
    try {
      await changePassword(passwords).unwrap();
      dispatch(securityCenterApi.util.invalidateTags(['securityCenterInfo']));
      onChanged();
      showMessage('success');
    } catch (error) {
      const { status, data } = error as AppCallError;
      const { errorString = '' } = data ?? {};
      if (errorString === 'IncorrectPassword') {
        const message = isUnsettled.current
          ? t('old-password-may-be-changed-already')
          : t('old-password-is-not-correct');
        form.setError('currentPassword', { message }, { shouldFocus: true });
      } else if (typeof status !== 'number') {
        isUnsettled.current = true;
        showMessage('error', t('global:please-check-your-internet-connection-and-try-again'));
      } else {
        const reason = isCode(errorString) ? '' : errorString;
        showMessage('error', reason || t('could-not-change-your-password-please-try-again'));
      }
    }
  });
  return { submit: form.handleSubmit(change), isLoading };
}

/** Whether the server names the reason with a code, such as "PasswordUsedBefore", and not in a sentence for people. */
const isCode = (text: string) => /^[\w.-]+$/.test(text);
