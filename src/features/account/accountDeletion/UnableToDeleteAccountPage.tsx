/*
 * Explains why the profile can't be deleted and what has to happen first: all employments must be
 * removed. There is no way to try again from here; the button closes the whole flow, and the next
 * opening starts at the first page.
 */
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { SecurityPageHeader, SecurityPageLayout } from '../layout/SecurityPageLayout';
import { useSecurityCenterActions } from '../state/securityCenterSlice';
import { DeletionFailedIllustration } from './deletionIcons';

/** Shown when the server refuses: an employer still counts on the profile. */
export function UnableToDeleteAccountPage() {
  const { t } = useTexts(['auth', 'global']);
  // Nothing has been deleted at this point, so clearing the flag is enough.
  // `useCloseDeleteAccount` is for exits that may follow a deletion.
  const { setShowDeleteAccountModal } = useSecurityCenterActions();
  usePageTitle('');
  return (
    <SecurityPageLayout>
      <SecurityPageHeader>
        <DeletionFailedIllustration />
        <h1>{t('account-deletion.unable-to-delete')}</h1>
        <p>{t('account-deletion.we-are-unable-to-delete-your-tavrin-profile-as-it-has-active-engagement')}</p>
        <p>{t('account-deletion.in-order-to-delete-your-profile-all-employments-must-be-removed')}</p>
      </SecurityPageHeader>
      <ClassicBigButton purple onClick={() => setShowDeleteAccountModal(false)}>
        {t('global:close')}
      </ClassicBigButton>
    </SecurityPageLayout>
  );
}
