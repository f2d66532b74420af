import { useRef, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { isRefusal } from '../../../core/rest/createApiClient';
import { PERSONAL_HEADERS } from '../../../core/rest/sessionHeaders';
import { useAppContext, useTavrinProfile } from '../../../core/session/AppContext';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useChangePasswordMutation } from '../../login/api/loginApi';
import type { NewPassword } from '../../login/shared/newPassword/NewPasswordFields';
import { securityCenterApi, type TrustedDevicesInfo } from '../api/securityCenterApi';
import { useTrustedDevices } from './useTrustedDevices';

export interface PasswordFields extends NewPassword {
  currentPassword: string;
}

/** Sends the form. When the server refuses, what has been typed stays, and the person reads why. */
export function useChangePassword(form: UseFormReturn<PasswordFields>, onChanged: () => void) {
  const { t } = useTexts('securityCenter');
  const dispatch = useStoreDispatch();
  const [changePassword, { isLoading }] = useChangePasswordMutation();
  const showMessage = useSnackbarMessage();
  const hasChanged = useHasChanged();
  const unsettled = useRef<string>(undefined);

  /** After a lost answer the server may have the new password already, and then refuses the old one. */
  async function change(passwords: PasswordFields) {
    const { newPassword } = passwords;
    try {
      await changePassword(passwords).unwrap();
    } catch (error) {
      if (!isRefusal(error)) unsettled.current = newPassword;
      else if (unsettled.current === newPassword && (await hasChanged())) return;
      throw error;
    }
  }

  const submit = form.handleSubmit(async (passwords) => {
    try {
      await change(passwords);
      dispatch(securityCenterApi.util.invalidateTags(['securityCenterInfo']));
      onChanged();
      showMessage('success');
    } catch (error) {
      const { errorString } = (error as AppCallError).data ?? {};
      if (errorString === 'IncorrectPassword') {
        form.setError(
          'currentPassword',
          { message: t('old-password-is-not-correct') },
          { shouldFocus: true },
        );
      } else {
        showMessage('error', errorString || t('could-not-change-your-password-please-try-again'));
      }
    }
  });
  return { submit, isLoading };
}

/** Gives a function that asks the server whether the password is another one than when the form was opened. */
function useHasChanged() {
  const { quietApi } = useAppContext();
  const { tavrinProfileId } = useTavrinProfile();
  const [changedBefore] = useState(useTrustedDevices().data?.passwordChangedLastTime);
  return async () => {
    const { record } = await quietApi.get<{ record: TrustedDevicesInfo }>(
      'user/trustedDevices',
      { tavrinProfileId },
      PERSONAL_HEADERS,
    );
    return changedBefore !== undefined && record.passwordChangedLastTime !== changedBefore;
  };
}
