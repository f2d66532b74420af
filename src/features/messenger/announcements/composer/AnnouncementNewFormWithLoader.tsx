/*
 * Gives the form the surroundings that the messenger otherwise provides: its state, a screen frame
 * and a section tied to the consent for announcements.
 */
import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { PageSection } from '../../../../ui/layout/PageSection';
import { MessengerStateProvider } from '../../shared/MessengerStateProvider';
import { ScreenFrame } from '../../shared/ScreenFrame';
import type { MessengerView } from '../../state/chatState';
import { AnnouncementNewForm } from './AnnouncementNewForm';

/** The composer alone, on the phone: of a survey when the app says so. */
export function AnnouncementNewFormWithLoader({ formView }: { formView?: MessengerView }) {
  // The state provider has to enclose the form, which reads the view from it. The key mounts a new
  // form when formView changes, so a survey doesn't inherit the state of an announcement.
  return (
    <MessengerStateProvider>
      <ScreenFrame>
        <PageSection fullWidth transparent consentModule={CommunicationModule.Announcements}>
          <AnnouncementNewForm key={formView} formView={formView} />
        </PageSection>
      </ScreenFrame>
    </MessengerStateProvider>
  );
}
