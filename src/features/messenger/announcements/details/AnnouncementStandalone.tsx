/*
 * Gives one announcement a messenger state of its own and chooses what fills the screen.
 * `LoadedAnnouncement` starts the load, which writes into that state; the details get no props and
 * depend on what is stored there. Editing comes before all else, then the details as long as
 * nothing has failed, then one of two failure views.
 */
import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { ErrorView } from '../../../../ui/feedback/ErrorView';
import { Loader } from '../../../../ui/feedback/Loader';
import { PageSection } from '../../../../ui/layout/PageSection';
import { OnDemand } from '../../../../ui/OnDemand';
import { MessengerStateProvider, useMessengerView } from '../../shared/MessengerStateProvider';
import { ScreenFrame } from '../../shared/ScreenFrame';
import { MessengerView } from '../../state/chatState';
import { isUnavailable } from '../announcementCalls';
import { AnnouncementDetails } from './AnnouncementDetails';
import { UnavailableAnnouncement } from './UnavailableAnnouncement';
import { useLoadAnnouncement } from './useLoadAnnouncement';

/** One announcement alone, as the app opens it from its own list or a notification. */
export function AnnouncementStandalone({ objectId }: { objectId: string }) {
  // The key drops the whole state when another id comes, so nothing of the previous announcement
  // is left. The loading part has to be inside the provider, as its hooks use that state.
  return (
    <MessengerStateProvider key={objectId}>
      <ScreenFrame>
        <PageSection fullWidth transparent consentModule={CommunicationModule.Announcements}>
          <LoadedAnnouncement objectId={objectId} />
        </PageSection>
      </ScreenFrame>
    </MessengerStateProvider>
  );
}

const loadComposer = () => import('../composer/AnnouncementNewForm');

function LoadedAnnouncement({ objectId }: { objectId: string }) {
  // Called before the check for editing, so loading goes on behind the composer, and a failure
  // then doesn't replace the form.
  const { hasFailed, error, reload } = useLoadAnnouncement(objectId);
  const isEditing = useMessengerView() === MessengerView.AnnouncementEditing;
  if (isEditing) {
    return (
      <OnDemand fallback={(failure = <Loader blocking={false} />) => failure} load={loadComposer}>
        {({ AnnouncementNewForm }) => <AnnouncementNewForm />}
      </OnDemand>
    );
  }
  if (!hasFailed) return <AnnouncementDetails />;
  // A refusal such as a 403 won't change by asking again, so it gets no retry; other failures do.
  return isUnavailable(error) ? <UnavailableAnnouncement /> : <ErrorView reload={reload} />;
}
