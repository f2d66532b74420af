import { useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '../../../core/store/rootState';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { useUnmountAnswer } from '../../../ui/forms/useUnmountAnswer';
import { findAttribute } from '../form/formValues';
import { selectChatCopilot } from '../state/chatCopilotSlice';
import { findCurrent } from '../state/chatCopilotState';

/** Closes the chat, after a question when the shift in it has changes that nobody else sees yet. */
export function useLeaveChat(onClose: () => void) {
  const { t } = useTexts(['chatCopilot', 'global']);
  const { getState } = useStore<RootState>();
  const [isAsking, setIsAsking] = useState(false);
  // The app asks this when somebody goes back without the chat's own button.
  const [unpublished] = useState(() => ({
    get current() {
      return hasUnpublishedChanges(getState());
    },
  }));
  useUnmountAnswer(unpublished);
  const stay = () => setIsAsking(false);
  return {
    leave: () => (hasUnpublishedChanges(getState()) ? setIsAsking(true) : onClose()),
    confirmDialog: (
      <ConfirmDialog
        // At the end of the page, the dialog would lie below the console's panel.
        disablePortal
        isOpen={isAsking}
        title={t('pending-changes')}
        description={t('confirm-message-before-close-chat')}
        cancelText={t('global:back')}
        approveText={t('exit-anyway')}
        onCancel={stay}
        onApprove={onClose}
      />
    ),
  };
}

/** Whether the form in the last good answer says so, whatever else that holds. Only a shift is edited in forms. */
function hasUnpublishedChanges(state: RootState) {
  const { topics, currentTopic } = selectChatCopilot(state);
  const current = findCurrent(topics[currentTopic]?.chatHistory);
  const form = current?.response.actions.find((action) => action.form)?.form;
  return Boolean(findAttribute(form, 'hasUnpublishedChanges'));
}
