/*
 * Asks for a one-time code as the last step before the account goes. `TwoFactorCodeEntry` does the
 * asking, with one text for a code sent by email and one for SMS, and its success runs the
 * callback from `useFinishDeletion`.
 */
import { useTexts } from '../../../i18n/useTexts';
import { OtpTypes } from '../../person/api/twoFactorAuthenticationApi';
import { TwoFactorCodeEntry } from '../../person/shared/oneTimeCode/TwoFactorCodeEntry';
import { SecurityPageLayout } from '../layout/SecurityPageLayout';
import { useFinishDeletion } from './useDeleteAccount';

/** The server deletes the account as soon as it gets the right code. */
export function DeleteAccountTwoFactorPage() {
  const { t } = useTexts('auth');
  // A hook is called within this JSX, so no early return may come before it.
  return (
    <SecurityPageLayout>
      <TwoFactorCodeEntry
        otpType={OtpTypes.DeleteAccount}
        codeSentToEmailText={t('2FA.before-deleting-your-account-please-verify-your-identity')}
        codeSentToSmsText={t('2FA.before-deleting-your-account-please-verify-your-identity-phone')}
        onSuccess={useFinishDeletion()}
      />
    </SecurityPageLayout>
  );
}
