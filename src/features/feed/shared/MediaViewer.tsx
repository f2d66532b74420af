/*
 * Draws one picture as a square button and decides what a tap does. With `onShowMore` the tap goes
 * there alone; otherwise `open` tells the host through two events and then calls `onOpen`. The
 * tile shows a scaled picture, while the host and the console's new tab get the full address.
 */
import styled from '@emotion/styled';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { isWebAddress } from '../../../core/platform/isWebAddress';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import type { Attachment } from '../../../ui/attachments/attachmentRecords';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { AddIcon } from '../../../ui/icons/AddIcon';
import { cloudinaryScaledUrl } from './cloudinaryScaledUrl';

interface MediaViewerProps {
  file: Attachment;
  postTitle?: string;
  onOpen?: () => void;
  /** Covers the tile: there are more behind it. A tap calls this and doesn't open the picture. */
  onShowMore?: () => void;
}

/** A picture of a post, in a place that is kept free until it has loaded. A tap lets the host show it whole. */
export function MediaViewer({ file, postTitle, onOpen, onShowMore }: MediaViewerProps) {
  const { t } = useTexts(['feed', 'global']);
  const isConsole = useIsConsole();
  const { downloadUrl: src = '', content } = file;

  // With a missing or unusable address nothing happens at all: no event goes out and `onOpen`
  // isn't called.
  function open() {
    if (!isWebAddress(src)) return;
    const picture = { type: 'image', src, name: postTitle } as const;
    if (isConsole) window.open(src, '_blank', 'noopener');
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onAttachmentClick, picture);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onAttachmentClick, picture);
    onOpen?.();
  }

  // Without `onShowMore` there is no label, so the button takes its name from the picture's `alt`.
  // An empty address becomes undefined, which leaves `src` off the image.
  return (
    <MediaItem aria-label={onShowMore && t('global:view-more')} onClick={onShowMore ?? open}>
      <Picture
        src={cloudinaryScaledUrl(src) || undefined}
        alt={content || t('photo')}
        loading="lazy"
        decoding="async"
      />
      {onShowMore && (
        <Cover>
          <AddIcon size={100} strokeWidth={1} />
        </Cover>
      )}
    </MediaItem>
  );
}

const MediaItem = styled(PlainButton)(({ theme }) => ({
  position: 'relative',
  aspectRatio: '1',
  borderRadius: theme.dimensions.borderRadCard,
  overflow: 'hidden',
  background: theme.colors.bgSecondary,
}));

const Picture = styled.img({ display: 'block', width: '100%', height: '100%', objectFit: 'cover' });

/**
 * Fills the tile because `MediaItem` is positioned; without that it would spread over some element
 * further out.
 */
const Cover = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  inset: 0,
  background: 'rgba(0, 0, 0, 0.5)',
  color: '#fff',
}));
