import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useTexts } from '../../../../i18n/useTexts';
import { ConfirmDialog } from '../../../../ui/dialogs/ConfirmDialog';

/**
 * Leads to the phone's own settings: nothing else can let push notifications through once they are switched off there.
 */
export function EnableNotificationsDialog({ isOpen, close }: { isOpen: boolean; close: () => void }) {
  const { t } = useTexts('notificationsCenter');
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={t('enable-notifications')}
      description={t('to-enable-notifications-enable-go-to-settings')}
      approveText={t('open-settings')}
      onApprove={() => {
        dispatchIntegrationEvent(INTEGRATION_EVENTS.notificationsCenter.openNotificationsSettings);
        close();
      }}
      onCancel={close}
    />
  );
}
