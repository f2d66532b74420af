/*
 * Draws the e-mail row of the profile form, with a label after the input that tells how far the
 * address is confirmed. The input takes its value from the form around it, while the label goes by
 * the profile in the session, so the two can differ while somebody types. Tapping the label either
 * opens the dialog about a pending change or has a link sent and then opens the link dialog.
 */
import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { useAppContext, useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useEmailFieldRules } from '../../person/shared/accountFields/accountFieldRules';
import { emailInput } from '../../person/shared/accountFields/emailInput';
import { useIsIdpProfile } from '../state/useIsIdpProfile';
import { useEmailLinkDialog } from './EmailLinkDialog';
import { PendingEmailDialog } from './PendingEmailDialog';
import { ProfileStatusLabel } from './ProfileStatusLabel';
import { ProfileTextField } from './ProfileTextField';
import type { ProfileFields } from './profileFields';
import { useVerifyEmail } from './useVerifyEmail';

/** The person's e-mail address. A new one counts once the link that goes to it has been opened. */
export function ProfileEmailField() {
  const { t } = useTexts('profile');
  const isIdpProfile = useIsIdpProfile();
  const rules = useEmailFieldRules();
  return (
    <ProfileTextField
      name="email"
      // Google or Apple names the address here: the person couldn't mend one that is missing.
      rules={isIdpProfile ? undefined : rules}
      placeholder={t('profileManagement.e-mail')}
      disabled={isIdpProfile}
      autoComplete="off"
      attributes={emailInput}
      endAdornment={<EmailStatus />}
      room="18ch"
    />
  );
}

/** Whether the saved address is confirmed, not the one that is being typed. */
function EmailStatus() {
  const { t } = useTexts(['profile', 'onboard']);
  const { email, emailVerificationStatus, isProfileEmployeeOwned } = useTavrinProfile();
  const { getAppState } = useAppContext();
  // Listens to this one field, so that typing elsewhere in the form doesn't draw the label again.
  const { dirtyFields } = useFormState<ProfileFields>({ name: 'email', exact: true });
  const { verifyEmail, loading } = useVerifyEmail();
  const openEmailLinkDialog = useEmailLinkDialog();
  const [isPendingDialogOpen, setIsPendingDialogOpen] = useState(false);

  async function startVerification() {
    // `verifyEmail` writes the address into the session's `newEmail` before it resolves, so the
    // state is read after the wait: the values of this render are older. On false no link went
    // out, and no dialog opens.
    if (await verifyEmail()) openEmailLinkDialog(getAppState().profile?.tavrinProfileApi?.newEmail);
  }

  // A pending change shows its label even while somebody types, since `dirtyFields` isn't asked
  // here.
  if (emailVerificationStatus === 'ProfileEmailPendingVerification') {
    return (
      <>
        <ProfileStatusLabel
          text={t('profileManagement.change-pending')}
          onClick={() => setIsPendingDialogOpen(true)}
        />
        {isPendingDialogOpen && <PendingEmailDialog onClose={() => setIsPendingDialogOpen(false)} />}
      </>
    );
  }
  // Without a saved address there is nothing to send a link to, hence the check of `email`.
  if (emailVerificationStatus === 'None' && isProfileEmployeeOwned && email) {
    return (
      <ProfileStatusLabel
        text={t('onboard:account-creation.verify')}
        disabled={loading}
        onClick={startVerification}
      />
    );
  }
  // Typing over a confirmed address hides the label, and typing the saved one again brings it
  // back, as the field then equals its default value.
  if (emailVerificationStatus === 'EmailVerified' && !dirtyFields.email) {
    return <ProfileStatusLabel text={t('profileManagement.verified')} />;
  }
  // Reached, for example, with the null status that `useCancelEmailChange` may leave behind.
  return null;
}
