import styled from '@emotion/styled';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { isWebAddress } from '../../../../core/platform/isWebAddress';
import { useIsConsole } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import type { Attachment } from '../../../../ui/attachments/attachmentRecords';
import { cloudinaryScaledUrl } from '../../../../ui/attachments/cloudinaryScaledUrl';
import { Picture } from '../../../../ui/attachments/Picture';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { AddIcon } from '../../../../ui/icons/AddIcon';
import { OnDemand } from '../../../../ui/OnDemand';

interface MediaViewerProps {
  file: Attachment;
  postTitle?: string;
  /** Lets the viewer start a video. Without it a video plays by itself while it is on screen. */
  controls?: boolean;
  onOpen?: () => void;
  /** Covers the tile: there are more behind it. A tap calls this and doesn't open the file. */
  onShowMore?: () => void;
}

/** A picture or video of a post. Its place is kept free until it has loaded. A tap lets the host show it whole. */
export function MediaViewer({ file, postTitle, controls, onOpen, onShowMore }: MediaViewerProps) {
  const { t } = useTexts(['feed', 'global']);
  const isConsole = useIsConsole();
  const { downloadUrl: src = '', content } = file;
  const isVideo = file.mimeType.includes('video');

  function open() {
    if (!isWebAddress(src)) return;
    const opened = { type: isVideo ? 'video' : 'image', src, name: postTitle } as const;
    if (isConsole) window.open(src, '_blank', 'noopener');
    dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onAttachmentClick, opened);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onAttachmentClick, opened);
    onOpen?.();
  }

  return (
    <Tile>
      {isVideo ? (
        <OnDemand load={loadVideoTile}>
          {({ VideoTile }) => (
            <VideoTile src={src} label={content || t('video')} controls={controls} onClick={open} />
          )}
        </OnDemand>
      ) : (
        <Cover onClick={open} tabIndex={onShowMore && -1}>
          <Picture src={cloudinaryScaledUrl(src)} alt={content || t('photo')} />
        </Cover>
      )}
      {onShowMore && (
        <MoreCover aria-label={t('global:view-more')} onClick={onShowMore}>
          <AddIcon size={100} strokeWidth={1} />
        </MoreCover>
      )}
    </Tile>
  );
}

const loadVideoTile = () => import('./VideoTile');

const Tile = styled.div(({ theme }) => ({
  position: 'relative',
  aspectRatio: '1',
  borderRadius: theme.dimensions.borderRadCard,
  overflow: 'hidden',
  background: theme.colors.bgSecondary,
}));

const Cover = styled(PlainButton)({
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  '&:focus-visible': { outlineOffset: -4 },
});

const MoreCover = styled(Cover)(({ theme }) => ({
  ...theme.flexCenter,
  background: 'rgba(0, 0, 0, 0.5)',
  color: '#fff',
}));
