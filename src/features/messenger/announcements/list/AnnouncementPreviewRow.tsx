import styled from '@emotion/styled';
import { memo, Suspense } from 'react';
import { MessageHtml } from '../../../../ui/html/MessageHtml';
import { lateText } from '../../../../ui/text/lateText';
import { PersonAvatar } from '../../../content/shared/PersonAvatar';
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
            <Suspense fallback={<TimeRoom />}>
              <AnnouncementTime createdDate={createdDate} />
            </Suspense>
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

const AnnouncementTime = lateText(async () => (await import('./AnnouncementTime')).AnnouncementTime);

/** As wide as most times are, so that a long title doesn't move when they come. */
const TimeRoom = styled.span({ display: 'inline-block', width: '5em' });

/** A link would take taps from the row, which is a button itself. */
const removeLinks = (html: string) => html.replace(/<\/?a\b[^>]*>/gi, '');

/** Paragraphs and lists run on in the one line that there is. */
const Preview = styled(ChannelPreviewText)({
  '& *': { display: 'inline', margin: 0, padding: 0, fontSize: 'inherit' },
  '& :is(p, li)::after': { content: '" "' },
});
