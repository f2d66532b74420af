import { AnnouncementDetails } from '../announcements/details/AnnouncementDetails';
import { ConversationForm } from '../conversation/ConversationForm';
import { ConversationView } from '../conversation/ConversationView';
import { useCurrentConversationUrl } from '../shared/conversationSelection';
import { DetailsPane } from '../shared/DetailsPane';
import { useMessengerView } from '../shared/MessengerStateProvider';
import { MessengerView } from '../state/chatState';

/** What is open beside the list, or in its place. */
export function MessengerDetails({ userId }: { userId: string }) {
  const view = useMessengerView();
  const url = useCurrentConversationUrl();
  if (view === MessengerView.Conversation && url) {
    return <ConversationView key={url} url={url} userId={userId} />;
  }
  if (view === MessengerView.ConversationCreating || view === MessengerView.ConversationEditing) {
    return <ConversationForm key={view} />;
  }
  if (view === MessengerView.Announcement) {
    return (
      <DetailsPane id="announcement">
        <AnnouncementDetails />
      </DetailsPane>
    );
  }
  return null;
}
