import { useRef } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { useChat } from '../chat/ChatProvider';
import type { ChatService } from '../chat/ChatService';
import type { ChatParticipant } from '../state/participantsState';
import { NOTICE_TYPE } from './groupMessages';

/**
 * Gives the function that takes this person out of a conversation, and says so there. It fails when they are still in.
 */
export function useLeaveConversation(url: string, me?: ChatParticipant) {
  const { t } = useTexts('messenger');
  const { service } = useChat();
  const noticeRequestId = useRef<string>(undefined);

  return async () => {
    if (!service) return;
    const { firstName = '', lastName = '' } = me ?? {};
    const notice = { message: t('user-leave', { firstName, lastName }), customType: NOTICE_TYPE };
    // The notice goes first: nobody can write to a conversation that they have left. Without it, they leave all the
    // same.
    const keepRequestId = (id: string) => {
      noticeRequestId.current = id;
    };
    // After a lost answer, the notice may be there already: under the same request id it isn't there twice.
    const noticeId = await service
      .send(url, notice, keepRequestId, noticeRequestId.current)
      .catch(() => undefined);
    try {
      await service.leaveChannel(url);
    } catch (error) {
      if (noticeId !== undefined) {
        takeBack(service, url, noticeId);
        noticeRequestId.current = undefined;
      }
      throw error;
    }
  };
}

/** Deletes the notice at once, or as soon as there is a connection again. */
function takeBack(service: ChatService, url: string, messageId: number) {
  const remove = () => service.deleteMessage(url, messageId);
  remove().catch(() => {
    const stopListening = service.onReconnect(() => {
      stopListening();
      remove().catch(() => undefined);
    });
  });
}
