import styled from '@emotion/styled';
import { memo } from 'react';
import { parseUtcText } from '../../../../core/dates/formatDates';
import { useTexts } from '../../../../i18n/useTexts';
import { MessageHtml } from '../../../../ui/html/MessageHtml';
import { PersonAvatar } from '../../../feed/shared/PersonAvatar';
import { RelativeTime } from '../../../feed/shared/RelativeTime';
import {
  ChannelPreviewBody,
  ChannelPreviewFooter,
  ChannelPreviewHeader,
  ChannelPreviewRow,
  ChannelPreviewText,
  ChannelPreviewTime,
  ChannelPreviewTitle,
  UnreadDot,
} from '../../shared/channelPreview';
import type { TargetedAnnouncement } from '../../state/announcementsState';

interface AnnouncementPreviewRowProps {
  announcement: TargetedAnnouncement;
  isCurrent: boolean;
  /** Pass a stable function: it keeps the other rows as they are. */
  open: (objectId: string) => void;
}

export const AnnouncementPreviewRow = memo(function AnnouncementPreviewRow({
  announcement: { objectId, title, previewText, createdDate, sender, read, hidden },
  isCurrent,
  open,
}: AnnouncementPreviewRowProps) {
  const { t } = useTexts(['global', 'messenger']);
  return (
    <ChannelPreviewRow
      hidden={hidden}
      isCurrentChannel={isCurrent}
      aria-current={isCurrent || undefined}
      onClick={() => open(objectId)}
    >
      <PersonAvatar person={sender ?? undefined} size={40} />
      <ChannelPreviewBody>
        <ChannelPreviewHeader>
          <ChannelPreviewTitle dir="auto">{title}</ChannelPreviewTitle>
          <ChannelPreviewTime>
            <RelativeTime date={createdDate && parseUtcText(createdDate)} justNow={t('just-now')} />
          </ChannelPreviewTime>
        </ChannelPreviewHeader>
        <ChannelPreviewFooter>
          <Preview dir="auto">
            <MessageHtml html={removeLinks(previewText ?? '')} />
          </Preview>
          <UnreadDot visible={!read} />
        </ChannelPreviewFooter>
      </ChannelPreviewBody>
    </ChannelPreviewRow>
  );
});

/** The row itself is what gets pressed. */
const removeLinks = (html: string) => html.replace(/<\/?a\b[^>]*>/gi, '');

/** Paragraphs and lists run on in the one line that there is. */
const Preview = styled(ChannelPreviewText)({
  '& *': { display: 'inline', margin: 0, padding: 0 },
  '& :is(p, li)::after': { content: '" "' },
});
