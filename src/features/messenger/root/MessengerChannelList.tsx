/*
 * Draws the list side of the messenger and decides, from the open tab and from whether chat is
 * enabled, which list, search text and create button it shows. The search text lives here and is
 * handed down to whichever list is drawn, so it carries over when the tab changes. Closing the
 * pane and starting a conversation both go through leave, which can first ask about unsaved work;
 * the action is passed as a callback and must not run before that.
 */
import { memo, useCallback, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { holdKeyboard } from '../../../core/platform/holdKeyboard';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { SearchInput } from '../../../ui/controls/SearchInput';
import { AddIcon } from '../../../ui/icons/AddIcon';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { type TabEntry, TabsBar } from '../../../ui/navigation/TabsBar';
import { useChat } from '../chat/ChatProvider';
import { useSetEditingChannel } from '../shared/conversationSelection';
import { LockableScroll } from '../shared/LockableScroll';
import { useLeaving } from '../shared/leaving';
import {
  MessengerCreateButton,
  MessengerListArrow,
  MessengerListHeader,
  MessengerListHeaderRow,
  MessengerListPanel,
  MessengerListTitle,
  MessengerSearchBar,
} from '../shared/listPanel';
import { useMessengerTab, useSetMessengerTab, useSetMessengerView } from '../shared/MessengerStateProvider';
import { PaneCloseButton } from '../shared/PaneCloseButton';
import { MessengerTab, MessengerView } from '../state/chatState';
import { AnnouncementsOfTab } from './AnnouncementsOfTab';
import { ChannelList } from './ChannelList';
import { CreateAnnouncementMenu } from './CreateAnnouncementMenu';

/** The list panel: tabs, a search, what can be created, and the list itself. */
export const MessengerChannelList = memo(function MessengerChannelList({
  tabs,
}: {
  /**
   * Compared by identity, because the component is memoised: a new array with the same tabs draws
   * the panel again. An empty one hides the bar.
   */
  tabs: TabEntry<MessengerTab>[];
}) {
  const { t } = useTexts('messenger');
  const { isConsole, hasPermission } = useAppContext();
  const tab = useMessengerTab();
  const setTab = useSetMessengerTab();
  const setView = useSetMessengerView();
  const leave = useLeaving();
  const setEditingChannel = useSetEditingChannel();
  const [search, setSearch] = useState('');
  // Kept the same between renders, as it is handed to the event hook and to the list of
  // announcements.
  const clearSearch = useCallback(() => setSearch(''), []);
  // The panel may stay mounted when the messenger closes, and would otherwise show the old search
  // on reopening. The close button below sends this very event.
  useIntegrationEvent(INTEGRATION_EVENTS.chat.onClose, clearSearch);

  const isChat = tab === MessengerTab.Messages;
  const { isEnabled, service } = useChat();
  // The tab alone picks the consent module and the menu for announcements. The list, the
  // placeholder and the button for a new conversation also need chat to be enabled; without it,
  // the announcements are listed.
  const isChatShown = isEnabled && isChat;

  // Runs inside leave, so by now any unsaved work has been dealt with. The button that leads here
  // is disabled until there is a service.
  function createConversation() {
    // Comes before the view changes: the form is loaded on demand, so its text field may not exist
    // yet.
    holdKeyboard('text');
    // The same form creates and edits, and gets no props from MessengerDetails. A channel left
    // over from an earlier edit has to be cleared, or the form could take it up.
    setEditingChannel(null);
    setView(MessengerView.ConversationCreating);
  }

  return (
    <MessengerListPanel>
      {isConsole && <MessengerListArrow />}
      <MessengerListHeader>
        {isConsole ? (
          <MessengerListHeaderRow>
            <MessengerListTitle>{t('title-channel-list')}</MessengerListTitle>
            <PaneCloseButton
              id="tavrin_consCC_messages_Close_btn"
              close={() => leave(() => dispatchIntegrationEvent(INTEGRATION_EVENTS.chat.onClose))}
            />
          </MessengerListHeaderRow>
        ) : (
          <HiddenText as="h1">{t('title-channel-list')}</HiddenText>
        )}
        {tabs.length > 0 && <TabsBar tab={tab} tabs={tabs} onChange={setTab} />}
      </MessengerListHeader>
      <LockableScroll module={isChat ? CommunicationModule.Chat : CommunicationModule.Announcements}>
        <MessengerSearchBar>
          <SearchInput
            id="tavrin_consCC_messages_Search_field"
            value={search}
            onChange={(event) => setSearch(event.currentTarget.value)}
            onClear={clearSearch}
            placeholder={isChatShown ? t('search-channel') : t('search-announcements')}
          />
          {isChatShown && hasPermission('send.messages') && (
            <MessengerCreateButton
              primary
              id="tavrin_consCC_messages_Chat_CreateMessage_btn"
              type="button"
              label={
                <>
                  {t('create-message')} <AddIcon />
                </>
              }
              disabled={!service}
              onClick={() => leave(createConversation)}
            />
          )}
          {!isChat && <CreateAnnouncementMenu />}
        </MessengerSearchBar>
        {isChatShown ? (
          <ChannelList search={search} />
        ) : (
          <AnnouncementsOfTab search={search} clearSearch={clearSearch} />
        )}
      </LockableScroll>
    </MessengerListPanel>
  );
});
