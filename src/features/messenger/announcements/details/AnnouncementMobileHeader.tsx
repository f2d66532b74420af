/*
 * Builds both bars from the shared messenger header bar and hands the whole announcement on to the
 * title and the date, while it reads the sender itself. It holds no state. The close button gets
 * no props: it looks up the current view in the messenger state and draws nothing in the other
 * views.
 */
import styled from '@emotion/styled';
import { InitialsAvatar } from '../../../../ui/people/InitialsAvatar';
import { cutLabel } from '../../../../ui/text/cutLabel';
import {
  MessengerHeaderBar,
  MessengerHeaderIdentity,
  MessengerHeaderSubtitle,
} from '../../shared/paneHeader';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { AnnouncementDate } from './AnnouncementDate';
import { AnnouncementTitle } from './AnnouncementTitle';
import { CloseDetailsButton } from './CloseDetailsButton';

/** The title, and under it who has sent the announcement, and when. */
export function AnnouncementMobileHeader({ announcement }: { announcement: TargetedAnnouncement }) {
  // The sender can be missing: the name is then cut from undefined. The avatar is hidden from
  // screen readers because the name stands right beside it.
  const { sender } = announcement;
  return (
    <>
      <AnnouncementTitleBar>
        <AnnouncementTitle announcement={announcement} />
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

/**
 * The doubled `&&` makes this selector outrank the single class that the children bring, so their
 * own flex basis gives way and they can wrap.
 */
const AnnouncementSenderBar = styled(MessengerHeaderBar)({
  flexWrap: 'wrap',
  alignItems: 'center',
  paddingBottom: 0,
  borderBottom: 0,
  // In large letters the date goes below the name.
  '&& > *': { flexBasis: 'auto', maxWidth: '100%' },
});

const SenderName = styled(MessengerHeaderSubtitle)({ fontWeight: 500 });
