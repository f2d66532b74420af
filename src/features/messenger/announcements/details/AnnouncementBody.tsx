/*
 * Stacks the content of an announcement that has no poll: message, pictures, files, then the
 * summary and buttons for reactions. The attachments are read once from the record, and the same
 * list goes to the media and the file component. If neither reactions nor acknowledgement are
 * enabled, the last part is missing altogether.
 */
import styled from '@emotion/styled';
import { readAttachments } from '../../../../ui/attachments/attachmentRecords';
import { PostFiles } from '../../../content/shared/media/PostFiles';
import { PostMedia } from '../../../content/shared/media/PostMedia';
import { PostMessage } from '../../../content/shared/message/PostMessage';
import { TranslationCategory } from '../../../content/shared/writingHelpVocabulary';
import type { TargetedAnnouncement } from '../../state/announcementsState';
import { AnnouncementActions } from './AnnouncementActions';
import { AnnouncementReactionsSummary } from './AnnouncementReactionsSummary';

/** The message, its pictures and files, and what people think of it. */
export function AnnouncementBody({ announcement }: { announcement: TargetedAnnouncement }) {
  const { message, locale, enableReactions, enableAcknowledgement } = announcement;
  const attachments = readAttachments(announcement.attachments);
  // One of the two is enough: with reactions off and acknowledgement on, the summary and the
  // actions both appear, and `AnnouncementActions` leaves out the like button by itself.
  const hasReactions = enableReactions || enableAcknowledgement;
  return (
    <Column>
      <Message data-last={!hasReactions}>
        <PostMessage
          isWhole
          text={message ?? ''}
          locale={locale}
          translationCategory={TranslationCategory.Announcement}
        />
      </Message>
      <PostMedia isWhole post={{ title: announcement.title ?? undefined, attachments }} />
      <PostFiles attachments={attachments} />
      {hasReactions && (
        <>
          <AnnouncementReactionsSummary announcement={announcement} />
          <AnnouncementActions announcement={announcement} />
        </>
      )}
    </Column>
  );
}

const Column = styled.div({ display: 'flex', flexDirection: 'column', gap: 16 });

/**
 * The dividing line is otherwise the top border of the actions row. Without that row, the message
 * draws a line of its own.
 */
const Message = styled.div(({ theme }) => ({
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.postHeading,
  '&[data-last=true]': { paddingBottom: 16, borderBottom: `1px solid ${theme.colors.divider}` },
}));
