/*
 * Picks the pane that belongs to the current view and loads its code when it is first needed. View
 * and url come from shared state that the list writes to, so opening something there is enough to
 * change what is drawn here. While a part loads, a loader shows; if loading fails, a pane with the
 * failure does.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useNextPart } from '../../../loading/useNextPart';
import { Loader } from '../../../ui/feedback/Loader';
import { OnDemand } from '../../../ui/OnDemand';
import { useChat } from '../chat/ChatProvider';
import { useCurrentConversationUrl } from '../shared/conversationSelection';
import { DetailsPane } from '../shared/DetailsPane';
import { useMessengerView, useSetMessengerView } from '../shared/MessengerStateProvider';
import { PaneCloseButton } from '../shared/PaneCloseButton';
import { MessengerView } from '../state/chatState';

/**
 * Used for opening a conversation and for loading it ahead. A module that has been imported once
 * is not fetched again, so the later call finds it ready.
 */
const loadConversation = () => import('../conversation/ConversationView');
const loadForm = () => import('../conversation/ConversationForm');
const loadAnnouncement = () => import('../announcements/details/AnnouncementDetails');
const loadComposer = () => import('../announcements/composer/AnnouncementComposerPage');

/** What is open beside the list, or in its place. */
export function MessengerDetails({ userId }: { userId: string }) {
  const view = useMessengerView();
  const url = useCurrentConversationUrl();
  // Without a service no conversation can be opened, so nothing is loaded ahead.
  const { service } = useChat();
  // Most people open a conversation next.
  useNextPart(service ? loadConversation : undefined);

  const setView = useSetMessengerView();
  // Called without a failure while loading. After one, the part that would have brought its own
  // way out is missing, so the close button here leads back to the empty view.
  const fallback = (failure?: ReactNode) =>
    failure ? (
      <DetailsPane>
        <Corner>
          <PaneCloseButton close={() => setView(MessengerView.Empty)} />
        </Corner>
        {failure}
      </DetailsPane>
    ) : (
      <Loader blocking={false} />
    );
  switch (view) {
    case MessengerView.Conversation:
      // The inner key gives each conversation a component of its own, so that state from one can't
      // show up in the next.
      return url ? (
        <OnDemand key={view} fallback={fallback} load={loadConversation}>
          {({ ConversationView }) => <ConversationView key={url} url={url} userId={userId} />}
        </OnDemand>
      ) : null;
    case MessengerView.ConversationCreating:
    // Creating and editing share one form, but the key differs, so switching between them starts
    // it afresh.
    case MessengerView.ConversationEditing:
      return (
        <OnDemand key={view} fallback={fallback} load={loadForm}>
          {({ ConversationForm }) => <ConversationForm />}
        </OnDemand>
      );
    case MessengerView.Announcement:
      return (
        <OnDemand key={view} fallback={fallback} load={loadAnnouncement}>
          {({ AnnouncementDetails }) => (
            <DetailsPane id="announcement">
              <AnnouncementDetails />
            </DetailsPane>
          )}
        </OnDemand>
      );
    case MessengerView.AnnouncementCreating:
    case MessengerView.AnnouncementEditing:
    // Surveys are written in the composer for announcements, again keyed by view.
    case MessengerView.SurveyCreating:
      return (
        <OnDemand key={view} fallback={fallback} load={loadComposer}>
          {({ AnnouncementComposerPage }) => <AnnouncementComposerPage />}
        </OnDemand>
      );
    // The empty view, among others: nothing is drawn beside the list.
    default:
      return null;
  }
}

const Corner = styled.div({ alignSelf: 'flex-end', padding: 8 });
