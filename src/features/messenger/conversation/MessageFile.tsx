/*
 * Draws one file of a chat message in one of four ways. Without an address there is only a
 * placeholder with the name; with one, the MIME type decides between a picture, a video and a box
 * for other files. Pictures and videos are buttons that share `open`, which tells the host app
 * through an integration event and, in the console, opens the file as well. The styled parts below
 * lay the play mark and the caption over the video.
 */
import styled from '@emotion/styled';
import Skeleton from '@mui/material/Skeleton';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { isWebAddress } from '../../../core/platform/isWebAddress';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { AttachmentBox } from '../../../ui/attachments/AttachmentBox';
import { getFileBaseName, getFileExtension } from '../../../ui/attachments/fileNames';
import { openFile } from '../../../ui/attachments/openFile';
import { Picture } from '../../../ui/attachments/Picture';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { formatFileSize } from '../../../ui/text/formatFileSize';
import type { ChatFile } from '../chat/ChatService';

/** A picture or a video to look at, or any other file to open. */
export function MessageFile({ file }: { file: ChatFile }) {
  const { t } = useTexts('messenger');
  const isConsole = useIsConsole();
  const { name, type, size, plainUrl } = file;
  // An empty address counts as none, too. Everything below can rely on a string.
  if (!plainUrl) {
    return (
      <OnItsWay>
        <Skeleton variant="rounded" width={50} height={50} />
        <bdi>{name}</bdi>
      </OnItsWay>
    );
  }

  const address = plainUrl.trim();
  // `image/png` gives `image` and `video/mp4` gives `video`; `application/pdf` gives undefined and
  // ends in the attachment box.
  const kind = ['image', 'video'].find((one) => type.startsWith(one));
  if (!kind) {
    return (
      <AttachmentBox
        type={getFileExtension(name)}
        name={getFileBaseName(name)}
        size={formatFileSize(size)}
        url={address}
        mimeType={type}
        isChat
      />
    );
  }

  function open() {
    // Anything but a web address stops here, before the file is opened and before the event goes
    // out.
    if (!isWebAddress(address)) return;
    // There is no return here: in the console, the event follows all the same.
    if (isConsole) openFile({ address, fileName: name, mimeType: type }, true);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.chat.onImageClick, { type: 'link', src: address });
  }

  if (kind === 'image') {
    return (
      <Tile onClick={open} aria-label={name} style={{ width: 300 }}>
        <Picture src={address} alt={name} />
      </Tile>
    );
  }
  const caption = t('video-caption', { size: formatFileSize(size) });
  return (
    <Tile onClick={open} aria-label={`${name}, ${caption}`} style={{ width: 250, height: 150 }}>
      {/* The first moment of many videos is black. */}
      <Video muted playsInline preload="metadata">
        <source src={`${address}#t=0.1`} type="video/mp4" />
      </Video>
      <PlayMark viewBox="0 0 24 24" aria-hidden>
        <path d="M7 4v16l13-8z" />
      </PlayMark>
      <Caption>{caption}</Caption>
    </Tile>
  );
}

/**
 * The direct `span` is the skeleton: it keeps its 50 pixels while a long name beside it wraps.
 */
const OnItsWay = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  color: theme.colors.lastMessage,
  fontSize: theme.fontSize.postText,
  overflowWrap: 'anywhere',
  '& > span': { flexShrink: 0 },
}));

/**
 * `relative` makes this the frame for the play mark and the caption. The widths of 300 and 250
 * pixels give way to `maxWidth` in a narrow conversation.
 */
const Tile = styled(PlainButton)(({ theme }) => ({
  position: 'relative',
  display: 'block',
  maxWidth: '100%',
  minHeight: 100,
  borderRadius: 8,
  background: theme.colors.listItemBorder,
  overflow: 'hidden',
}));

const Video = styled.video({ display: 'block', width: '100%', height: '100%', objectFit: 'cover' });

/**
 * With all insets at 0 and a fixed width, the auto margins centre the mark.
 */
const PlayMark = styled.svg({
  position: 'absolute',
  inset: 0,
  width: 48,
  margin: 'auto',
  fill: '#fff',
  // Videos can be white, too.
  filter: 'drop-shadow(0 0 3px #000)',
});

const Caption = styled.span({
  position: 'absolute',
  insetInline: 0,
  bottom: 0,
  padding: '4px 8px',
  background: 'rgba(0, 0, 0, 0.6)',
  color: '#fff',
  fontSize: '0.75rem',
});
