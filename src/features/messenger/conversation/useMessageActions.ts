import { useMemo } from 'react';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useChat } from '../chat/ChatProvider';
import type { ShownMessage } from './useConversation';

/** What people can do with their own messages. They stay the same functions, so that rows needn't be redrawn. */
export function useMessageActions(url: string) {
  const { service, outbox } = useChat();
  const showMessage = useSnackbarMessage();
  return useMemo(
    () => ({
      /** What has been typed and not saved. It is still there after a look into another conversation. */
      edits: outbox?.texts.editsOf(url),
      /** Tells whether it worked. */
      async update({ messageId }: ShownMessage, text: string) {
        try {
          await service?.updateMessage(url, messageId, text);
          return true;
        } catch {
          showMessage('error');
          return false;
        }
      },
      async remove({ messageId, status }: ShownMessage) {
        if (status) outbox?.drop(url, messageId);
        else await service?.deleteMessage(url, messageId).catch(() => showMessage('error'));
      },
      resend: ({ messageId }: ShownMessage) => outbox?.resend(url, messageId),
    }),
    [service, outbox, url, showMessage],
  );
}

export type MessageActions = ReturnType<typeof useMessageActions>;
