import styled from '@emotion/styled';
import { useEffect, useEffectEvent } from 'react';
import { CommunicationModule, ConsentLockStatus, isLocked } from '../../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../../core/messaging/MessagingPreferencesContext';
import { useIsConsole } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { ConnectionNotice } from '../../../../ui/feedback/ConnectionNotice';
import { ErrorBoundaryWithFallback } from '../../../../ui/feedback/ErrorBoundaryWithFallback';
import { Loader } from '../../../../ui/feedback/Loader';
import { OffTheClockConsentAlert } from '../../../../ui/layout/OffTheClockConsentAlert';
import { MessengerListScroll } from '../../shared/listPanel';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { useCurrentAnnouncement } from '../currentAnnouncement';
import { useMarkAnnouncementRead } from '../unreadAnnouncements';
import { AnnouncementBody } from './AnnouncementBody';
import { AnnouncementConsoleHeader } from './AnnouncementConsoleHeader';
import { AnnouncementMobileHeader } from './AnnouncementMobileHeader';
import { AnnouncementSurvey } from './AnnouncementSurvey';
import { CloseDetailsButton } from './CloseDetailsButton';
import { DeletedAnnouncement } from './DeletedAnnouncement';

/** The open announcement of the messenger. Whoever sees it has read it. */
export function AnnouncementDetails() {
  const { t } = useTexts('global');
  const announcement = useCurrentAnnouncement();
  if (!announcement) return <Loader blocking={false} />;
  return announcement.hidden ? (
    <DeletedAnnouncement />
  ) : (
    <ErrorBoundaryWithFallback
      key={announcement.objectId}
      errorMessage={t('not-available')}
      backButton={<CloseDetailsButton />}
    >
      <OpenAnnouncement announcement={announcement} />
    </ErrorBoundaryWithFallback>
  );
}

function OpenAnnouncement({ announcement }: { announcement: TargetedAnnouncement }) {
  const Header = useIsConsole() ? AnnouncementConsoleHeader : AnnouncementMobileHeader;
  const Body = announcement.poll ? AnnouncementSurvey : AnnouncementBody;
  const { getConsentLockStatus } = useMessagingPreferences();
  const status = getConsentLockStatus(CommunicationModule.Announcements);
  const isBlurred = isLocked(status) && !announcement.enableOffClock;
  useReadMark(announcement, status !== ConsentLockStatus.Loading && !isBlurred);
  return (
    <>
      <Header announcement={announcement} />
      <ConnectionNotice />
      {isBlurred && <OffTheClockConsentAlert />}
      <Scroll blurred={isBlurred} inert={isBlurred}>
        <Body announcement={announcement} />
      </Scroll>
    </>
  );
}

function useReadMark({ objectId, read }: TargetedAnnouncement, isReadable: boolean) {
  const markRead = useEffectEvent(useMarkAnnouncementRead());
  useEffect(() => {
    // After a failure it counts as unread, and is marked when it is opened again.
    if (isReadable && !read) markRead(objectId).catch(() => undefined);
  }, [objectId, read, isReadable]);
}

const Scroll = styled(MessengerListScroll)(({ theme }) => ({
  display: 'block',
  padding: theme.isConsole ? '20px 25px 30px' : '16px 20px 24px',
  background: theme.colors.bgMain,
}));
