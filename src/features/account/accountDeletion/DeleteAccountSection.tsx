/*
 * Draws the card with the delete button and, while `showDeleteAccountModal` is set, the deletion
 * over it: in a dialog on the console, in a cover page elsewhere. The flag lives in the store, so
 * pages deep inside the flow can close it without being handed a callback.
 */
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicButton } from '../../../ui/buttons/ClassicButton';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { CoverPage } from '../layout/CoverPage';
import { SecuritySectionCard } from '../layout/SecuritySectionCard';
import { useSecurityCenterActions, useSecurityCenterState } from '../state/securityCenterSlice';
import { DeleteAccountFlow } from './DeleteAccountFlow';
import { useCloseDeleteAccount } from './useCloseDeleteAccount';

export function DeleteAccountSection() {
  const { t } = useTexts('securityCenter');
  const isConsole = useIsConsole();
  const { showDeleteAccountModal } = useSecurityCenterState();
  const { setShowDeleteAccountModal } = useSecurityCenterActions();
  // For the close controls of both frames. It is more than clearing the flag, since leaving after
  // a deletion also has to sign the person out.
  const close = useCloseDeleteAccount();
  // The host's way back only closes the page. Signing out after a deletion is for the page's own button.
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, () => setShowDeleteAccountModal(false));
  // The frame and the flow are mounted only while the flag is set, so each opening begins with a
  // new router and a new waiting time on the first page.
  return (
    <SecuritySectionCard
      title={t('delete-account')}
      description={t('this-will-completely-delete-your-tavrin-profile')}
      button={<ClassicButton danger label={t('delete')} onClick={() => setShowDeleteAccountModal(true)} />}
    >
      {showDeleteAccountModal &&
        (isConsole ? (
          <ConfirmDialog isOpen showTimesIcon onClose={close} description={<DeleteAccountFlow />} />
        ) : (
          <CoverPage label={t('delete-account')} onClose={close}>
            <DeleteAccountFlow />
          </CoverPage>
        ))}
    </SecuritySectionCard>
  );
}
