import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { useLock } from '../../../../core/messaging/useLock';
import { HiddenText } from '../../../../ui/labels/HiddenText';
import { InitialsAvatar } from '../../../../ui/people/InitialsAvatar';
import {
  MessengerHeaderActions,
  MessengerHeaderBar,
  MessengerHeaderIdentity,
  MessengerHeaderSubtitle,
  MessengerHeaderTexts,
  MessengerHeaderTitle,
} from '../../shared/paneHeader';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { useIsOwnAnnouncement } from '../currentAnnouncement';
import { AnnouncementDate } from './AnnouncementDate';
import { AnnouncementHeaderMenu } from './AnnouncementHeaderMenu';
import { CloseDetailsButton } from './CloseDetailsButton';

/** Who has sent the announcement, and what the sender can do with it. */
export function AnnouncementConsoleHeader({ announcement }: { announcement: TargetedAnnouncement }) {
  const { title, sender } = announcement;
  const { isLocked } = useLock(CommunicationModule.Announcements, announcement);
  const isOwn = useIsOwnAnnouncement(announcement);
  return (
    <MessengerHeaderBar>
      {/* The list beside it shows the title already. */}
      <HiddenText as="h1" inert={isLocked}>
        {title}
      </HiddenText>
      <MessengerHeaderIdentity>
        <InitialsAvatar size="small" src={sender} aria-hidden />
        <MessengerHeaderTexts>
          <MessengerHeaderTitle as="div" dir="auto">
            {sender?.displayName}
          </MessengerHeaderTitle>
          <MessengerHeaderSubtitle>
            <AnnouncementDate announcement={announcement} />
          </MessengerHeaderSubtitle>
        </MessengerHeaderTexts>
      </MessengerHeaderIdentity>
      <MessengerHeaderActions>
        {isOwn && <AnnouncementHeaderMenu announcement={announcement} />}
        <CloseDetailsButton />
      </MessengerHeaderActions>
    </MessengerHeaderBar>
  );
}
