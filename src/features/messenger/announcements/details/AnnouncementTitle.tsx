import styled from '@emotion/styled';
import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { useLock } from '../../../../core/messaging/useLock';
import { cutLabel } from '../../../../ui/text/cutLabel';
import { LOCKED } from '../../shared/listPanel';
import { MessengerHeaderTitle } from '../../shared/paneHeader';
import type { TargetedAnnouncement } from '../../state/announcementsState';

export function AnnouncementTitle({ announcement }: { announcement: TargetedAnnouncement }) {
  const { isLocked } = useLock(CommunicationModule.Announcements, announcement);
  return (
    // A title can tell as much as the text, so it is locked, too.
    <Title dir="auto" inert={isLocked}>
      {cutLabel(announcement.title)}
    </Title>
  );
}

/** The title breaks into lines: only the list cuts it to one. */
const Title = styled(MessengerHeaderTitle)(({ theme }) => ({
  whiteSpace: 'normal',
  overflowWrap: 'anywhere',
  '&[inert]': LOCKED,
  ...(theme.isConsole ? { padding: '20px 25px 0' } : { flex: 1, textAlign: 'center' }),
}));
