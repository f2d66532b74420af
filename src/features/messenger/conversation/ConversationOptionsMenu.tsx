/*
 * Offers editing, deleting and leaving a conversation. Deleting starts straight from the menu,
 * while leaving asks in a dialog first. When either succeeds, control goes through "finish", which
 * settles the outbox and then tells the parent; when it throws, a warning appears and the
 * conversation stays open.
 */
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { useWarningSnackbar } from '../../../ui/feedback/useWarningSnackbar';
import { ActionsMenu } from '../../../ui/menus/ActionsMenu';
import { useChat } from '../chat/ChatProvider';
import type { ChatChannel } from '../chat/ChatService';
import type { ChatParticipant } from '../state/participantsState';
import { useLeaveConversation } from './useLeaveConversation';

interface ConversationOptionsMenuProps {
  channel: ChatChannel;
  userId: string;
  me?: ChatParticipant;
  /**
   * The header sets this by the number of members; with two, there is no item for leaving.
   */
  canLeave: boolean;
  onEdit: () => void;
  /** Called when the conversation has been deleted or left. */
  onGone: () => void;
}

export function ConversationOptionsMenu({
  channel,
  userId,
  me,
  canLeave,
  onEdit,
  onGone,
}: ConversationOptionsMenuProps) {
  const { t } = useTexts('global');
  const { service, outbox } = useChat();
  const showWarning = useWarningSnackbar();
  const leaveConversation = useLeaveConversation(channel.url, me);
  const [isLeaving, setIsLeaving] = useState(false);
  // Members of the channel are compared with the user's id as it is, unlike the participants in
  // the header, whose ids have another form.
  const isOperator = channel.members.some((member) => member.userId === userId && member.isOperator);

  // Runs after the server has agreed, so a failed attempt leaves the outbox for this channel
  // alone. The parent comes last, because it closes the conversation.
  function finish() {
    outbox?.abandon(channel.url);
    onGone();
  }

  async function remove() {
    try {
      await service?.deleteChannel(channel.url);
      finish();
    } catch {
      showWarning(t('unable-to-delete-conversation'), 'error');
    }
  }

  async function leave() {
    // The dialog closes before the request starts, so it can't be approved a second time while the
    // first is under way.
    setIsLeaving(false);
    try {
      await leaveConversation();
      finish();
    } catch {
      showWarning(t('something-went-wrong'), 'error');
    }
  }

  const items = [{ text: t('edit-conversation'), handleClick: onEdit }];
  if (isOperator) items.push({ text: t('delete-conversation'), handleClick: remove });
  if (canLeave) items.push({ text: t('leave-conversation'), handleClick: () => setIsLeaving(true) });
  return (
    <span id="tavrin_consCC_messages_Chat_Message_Options_btn">
      <ActionsMenu channel items={items} />
      <ConfirmDialog
        isOpen={isLeaving}
        title={t('leave-conversation-title')}
        description={t('leave-conversation-description')}
        approveText={t('leave')}
        onApprove={leave}
        onCancel={() => setIsLeaving(false)}
      />
    </span>
  );
}
