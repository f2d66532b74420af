import { useCallback, useEffect, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import {
  useLoadUnreadAnnouncementsCount,
  useUnreadAnnouncementsCount,
} from '../announcements/unreadAnnouncements';
import { useChat } from '../chat/ChatProvider';
import { useCurrentConversationUrl } from '../shared/conversationSelection';

/** Counts the chat messages that wait, and tells the host whenever these or the announcements change. */
export function useUnreadMessages() {
  const { service } = useChat();
  const currentUrl = useCurrentConversationUrl();
  const announcementsCount = useUnreadAnnouncementsCount();
  const loadAnnouncementsCount = useLoadUnreadAnnouncementsCount();
  const [messagesCount, setMessagesCount] = useState(0);

  const refresh = useCallback(() => {
    // Without an answer the last count stays: it is nearer the truth than none.
    service?.countUnread().then(setMessagesCount, () => undefined);
  }, [service]);

  useEffect(() => void loadAnnouncementsCount(), [loadAnnouncementsCount]);
  useSeenAgain(loadAnnouncementsCount);
  useIntegrationEvent(INTEGRATION_EVENTS.global.reload, loadAnnouncementsCount);
  useIntegrationEvent(INTEGRATION_EVENTS.announcement.forceReload, loadAnnouncementsCount);
  useIntegrationEvent(INTEGRATION_EVENTS.announcement.onSaved, loadAnnouncementsCount);
  useEffect(
    () =>
      service?.onUnreadChange(() => {
        refresh();
        // The server doesn't tell when an announcement arrives, so this is a good moment to ask.
        loadAnnouncementsCount();
      }),
    [service, refresh, loadAnnouncementsCount],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: an opened conversation counts as read.
  useEffect(refresh, [refresh, currentUrl]);

  useEffect(() => {
    const unreadMessagesCount = messagesCount + announcementsCount;
    dispatchIntegrationEvent(INTEGRATION_EVENTS.chat.updateUnreadMessagesCount, { unreadMessagesCount });
  }, [messagesCount, announcementsCount]);

  return messagesCount;
}
