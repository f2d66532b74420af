/*
 * Shows the announcement that is open in the messenger and marks it as read. Control narrows step
 * by step: a loader until the record is there, a notice if it is hidden, and otherwise the
 * announcement inside an error boundary. Within that, the lock decides whether the read mark may
 * be set, and the header and body are chosen by platform and by whether there is a poll.
 */
import styled from '@emotion/styled';
import { useEffect, useEffectEvent } from 'react';
import { CommunicationModule } from '../../../../core/messaging/consentLock';
import { useLock } from '../../../../core/messaging/useLock';
import { useIsConsole } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { ConnectionNotice } from '../../../../ui/feedback/ConnectionNotice';
import { ErrorBoundaryWithFallback } from '../../../../ui/feedback/ErrorBoundaryWithFallback';
import { Loader } from '../../../../ui/feedback/Loader';
import { LockableScroll } from '../../shared/LockableScroll';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { useCurrentAnnouncement } from '../currentAnnouncement';
import { useMarkAnnouncementRead } from '../unreadAnnouncements';
import { AnnouncementBody } from './AnnouncementBody';
import { AnnouncementConsoleHeader } from './AnnouncementConsoleHeader';
import { AnnouncementMobileHeader } from './AnnouncementMobileHeader';
import { AnnouncementSurvey } from './AnnouncementSurvey';
import { CloseDetailsButton } from './CloseDetailsButton';
import { UnavailableAnnouncement } from './UnavailableAnnouncement';

/** The open announcement of the messenger. Whoever sees it has read it. */
export function AnnouncementDetails() {
  const { t } = useTexts('global');
  const announcement = useCurrentAnnouncement();
  // This covers both an id that isn't set and one whose record is not in the state yet.
  if (!announcement) return <Loader blocking={false} />;
  // The key gives each announcement a fresh boundary. Without it, an error in one would still be
  // showing after another is opened.
  return announcement.hidden ? (
    <UnavailableAnnouncement />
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
  // Both choices are components defined at module level, so their identity is stable and a new
  // render does not mount them again.
  const Header = useIsConsole() ? AnnouncementConsoleHeader : AnnouncementMobileHeader;
  const Body = announcement.poll ? AnnouncementSurvey : AnnouncementBody;
  const { isLocked, isKnown } = useLock(CommunicationModule.Announcements, announcement);
  // This has to stand above the early return, since hooks must run in the same order on every
  // render.
  useReadMark(announcement, !isLocked);
  if (!isKnown) return <Loader blocking={false} />;
  return (
    <>
      <Header announcement={announcement} />
      <ConnectionNotice />
      <Scroll module={CommunicationModule.Announcements} content={announcement}>
        <Body announcement={announcement} />
      </Scroll>
    </>
  );
}

/**
 * A locked announcement is not marked. Once the lock opens, `isReadable` turns true, the effect
 * runs again and the mark is set; if `read` is true by then, nothing is sent.
 */
function useReadMark({ objectId, read }: TargetedAnnouncement, isReadable: boolean) {
  // The effect event always calls the latest `markRead` without being a dependency, so a new
  // function from the hook does not send the mark again.
  const markRead = useEffectEvent(useMarkAnnouncementRead());
  useEffect(() => {
    // After a failure it counts as unread, and is marked when it is opened again.
    if (isReadable && !read) markRead(objectId).catch(() => undefined);
  }, [objectId, read, isReadable]);
}

const Scroll = styled(LockableScroll)(({ theme }) => ({
  display: 'block',
  padding: theme.isConsole ? '20px 25px 30px' : '16px 20px 24px',
  background: theme.colors.bgMain,
}));
