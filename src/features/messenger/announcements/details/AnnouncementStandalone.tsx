import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { ClientErrorStatus } from '../../../../core/store/errorStatus';
import { ErrorView } from '../../../../ui/feedback/ErrorView';
import { PageSection } from '../../../../ui/layout/PageSection';
import { MessengerStateProvider } from '../../shared/MessengerStateProvider';
import { ScreenFrame } from '../../shared/ScreenFrame';
import { AnnouncementDetails } from './AnnouncementDetails';
import { DeletedAnnouncement } from './DeletedAnnouncement';
import { useLoadAnnouncement } from './useLoadAnnouncement';

/** One announcement alone, as the app opens it from its own list or a notification. */
export function AnnouncementStandalone({ objectId }: { objectId: string }) {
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

function LoadedAnnouncement({ objectId }: { objectId: string }) {
  const { error, reload } = useLoadAnnouncement(objectId);
  if (!error) return <AnnouncementDetails />;
  const { status } = error as { status?: number };
  return status === ClientErrorStatus.NotFound ? <DeletedAnnouncement /> : <ErrorView reload={reload} />;
}
