/*
 * Builds the top of an open announcement on the console: a bar with the sender, the date and the
 * actions, and the title beneath it. The announcement is passed down to the parts, which take from
 * it what they show. Closing is offered to everybody, the menu only to the sender.
 */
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
import { AnnouncementTitle } from './AnnouncementTitle';
import { CloseDetailsButton } from './CloseDetailsButton';

/** Who has sent the announcement, what the sender can do with it, and its title. */
export function AnnouncementConsoleHeader({ announcement }: { announcement: TargetedAnnouncement }) {
  // The sender may be missing. The name then stays blank, and `useIsOwnAnnouncement` returns
  // false, so no menu appears.
  const { sender } = announcement;
  // This decides only what is displayed. The avatar is hidden from screen readers because the name
  // stands right beside it, and `dir="auto"` lets a name run in the direction of its own script.
  const isOwn = useIsOwnAnnouncement(announcement);
  return (
    <>
      <MessengerHeaderBar>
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
      <AnnouncementTitle announcement={announcement} />
    </>
  );
}
