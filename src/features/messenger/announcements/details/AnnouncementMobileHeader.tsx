import styled from '@emotion/styled';
import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { useLock } from '../../../../core/messaging/useLock';
import { InitialsAvatar } from '../../../../ui/people/InitialsAvatar';
import { cutLabel } from '../../../../ui/text/cutLabel';
import { LOCKED } from '../../shared/listPanel';
import {
  MessengerHeaderBar,
  MessengerHeaderIdentity,
  MessengerHeaderSubtitle,
  MessengerHeaderTitle,
} from '../../shared/paneHeader';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { AnnouncementDate } from './AnnouncementDate';
import { CloseDetailsButton } from './CloseDetailsButton';

/** The title, and under it who has sent the announcement, and when. */
export function AnnouncementMobileHeader({ announcement }: { announcement: TargetedAnnouncement }) {
  const { title, sender } = announcement;
  const { isLocked } = useLock(CommunicationModule.Announcements, announcement);
  return (
    <>
      <AnnouncementTitleBar>
        {/* It can tell as much as the text. */}
        <Title dir="auto" inert={isLocked}>
          {cutLabel(title)}
        </Title>
        <CloseDetailsButton />
      </AnnouncementTitleBar>
      <AnnouncementSenderBar>
        <MessengerHeaderIdentity>
          <InitialsAvatar size={20} src={sender} aria-hidden />
          <SenderName dir="auto">{cutLabel(sender?.displayName)}</SenderName>
        </MessengerHeaderIdentity>
        <MessengerHeaderSubtitle>
          <AnnouncementDate announcement={announcement} />
        </MessengerHeaderSubtitle>
      </AnnouncementSenderBar>
    </>
  );
}

const AnnouncementTitleBar = styled(MessengerHeaderBar)({ alignItems: 'center', minHeight: 56 });

/** Whole, however long it is: nothing else on the phone shows it. */
const Title = styled(MessengerHeaderTitle)({
  flex: 1,
  textAlign: 'center',
  whiteSpace: 'normal',
  overflowWrap: 'anywhere',
  '&[inert]': LOCKED,
});

const AnnouncementSenderBar = styled(MessengerHeaderBar)({
  flexWrap: 'wrap',
  alignItems: 'center',
  paddingBottom: 0,
  borderBottom: 0,
  // In large letters the date goes below the name.
  '&& > *': { flexBasis: 'auto', maxWidth: '100%' },
});

const SenderName = styled(MessengerHeaderSubtitle)({ fontWeight: 500 });
