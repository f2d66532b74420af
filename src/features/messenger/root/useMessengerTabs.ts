/*
 * Works out which tabs the messenger shows, with their badges, and keeps the selected tab in line
 * with them. Permissions and preferences decide which tabs exist, and the unread counts only
 * whether a badge shows. The first tab is selected on mount, whenever another tab becomes the
 * first, and when a caller runs `resetTab`.
 */
import { useCallback, useEffect, useMemo, useReducer } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { TabEntry } from '../../../ui/navigation/TabsBar';
import { useUnreadAnnouncementsCount } from '../announcements/unreadAnnouncements';
import { useSetMessengerTab } from '../shared/MessengerStateProvider';
import { MessengerTab } from '../state/chatState';

/** The tabs that this person has, and the way back to the first of them, where the messenger starts. */
export function useMessengerTabs(hasUnreadMessages: boolean) {
  const { t } = useTexts('messenger');
  const { hasPermission } = useAppContext();
  const { isChatEnabled, isAnnouncementsEnabled } = useMessagingPreferences();
  const hasUnreadAnnouncements = useUnreadAnnouncementsCount() > 0;
  const setTab = useSetMessengerTab();
  // The preferences are read by calling functions during render, so a change in them redraws
  // nothing by itself. Raising this counter forces a render that asks them again.
  const [, recompute] = useReducer((count: number) => count + 1, 0);
  useIntegrationEvent(INTEGRATION_EVENTS.chat.refreshTabs, recompute);

  const hasAnnouncements = hasPermission('view.announcements') && isAnnouncementsEnabled();
  const hasChat = isChatEnabled();
  // The same tabs as long as they show the same: a bar of tabs measures itself at each drawing.
  const tabs = useMemo(() => {
    const announcements: TabEntry<MessengerTab> = {
      id: 'tavrin_cons_interface_messages_Announcements_tab',
      label: t('announcements'),
      value: MessengerTab.Announcements,
      showBadge: hasUnreadAnnouncements,
    };
    const chat: TabEntry<MessengerTab> = {
      id: 'tavrin_cons_interface_messages_Chat_tab',
      label: t('chat'),
      value: MessengerTab.Messages,
      showBadge: hasUnreadMessages,
    };
    // The order matters, as the first entry is where the messenger starts: announcements if there
    // are any, else the chat. With neither, the list is empty.
    return [...(hasAnnouncements ? [announcements] : []), ...(hasChat ? [chat] : [])];
  }, [t, hasAnnouncements, hasChat, hasUnreadAnnouncements, hasUnreadMessages]);

  const firstTab = tabs[0]?.value ?? MessengerTab.Announcements;
  const resetTab = useCallback(() => setTab(firstTab), [setTab, firstTab]);
  // `resetTab` changes only with the first tab. If announcements are switched off, the selection
  // moves to the chat, but a new badge leaves the chosen tab alone.
  useEffect(resetTab, [resetTab]);
  return { tabs, resetTab };
}
