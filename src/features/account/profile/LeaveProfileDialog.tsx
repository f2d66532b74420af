import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { closeTopLayer } from '../../../ui/dialogs/closeTopLayer';

const { unmountIfCan, unmount } = INTEGRATION_EVENTS.mobileProfileManagement;

/** Answers the host, which wants to leave: at once, or after a question when that would lose input. */
export function LeaveProfileDialog() {
  const { t } = useTexts('profile');
  const { isDirty } = useFormState();
  const [isOpen, setIsOpen] = useState(false);
  // The changes have been saved while the question stood open: nothing would be lost now.
  if (isOpen && !isDirty) setIsOpen(false);

  useIntegrationEvent(unmountIfCan, () => {
    // The host's way back first closes an open dialog, such as the one for the code that a change waits for.
    if (closeTopLayer()) return;
    if (isDirty) setIsOpen(true);
    else dispatchIntegrationEvent(unmount);
  });
  return (
    <ConfirmDialog
      isOpen={isOpen}
      description={t('profileManagement.you-made-changes-to-your-profile-you-sure-you-want-to-leave')}
      onCancel={() => setIsOpen(false)}
      approveText={t('profileManagement.close-and-discard-changes')}
      onApprove={() => dispatchIntegrationEvent(unmount)}
    />
  );
}
