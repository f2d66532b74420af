import styled from '@emotion/styled';
import { type MouseEvent, useRef, useState } from 'react';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { touchArea } from '../../../../ui/theme/touchArea';
import { SpeakerIcon } from './SpeakerIcon';
import { usePlayInView } from './usePlayInView';

interface VideoTileProps {
  src: string;
  label: string;
  controls?: boolean;
  onClick: () => void;
}

/** A silent video. It loads once it is on screen, so that nobody pays for data that they don't see. */
export function VideoTile({ src, label, controls = false, onClick }: VideoTileProps) {
  const { t } = useTexts('feed');
  const video = useRef<HTMLVideoElement>(null);
  const [isMuted, setIsMuted] = useState(true);
  usePlayInView(video, controls);
  const { poster, sources } = listVideoFiles(src);

  function toggleSound(event: MouseEvent) {
    event.stopPropagation();
    setIsMuted(!isMuted);
  }

  return (
    <>
      <Video
        ref={video}
        aria-label={label}
        poster={poster}
        muted={isMuted}
        controls={controls}
        playsInline
        loop
        preload="none"
        onClick={onClick}
      >
        {sources.map((source) => (
          <source key={source.type} {...source} />
        ))}
      </Video>
      <SoundButton
        hasControls={controls}
        aria-label={t('sound')}
        aria-pressed={!isMuted}
        onClick={toggleSound}
      >
        <SpeakerIcon isMuted={isMuted} />
      </SoundButton>
    </>
  );
}

const FORMATS = [
  { extension: 'webm', type: 'video/webm' },
  { extension: 'mp4', type: 'video/mp4' },
  { extension: 'ogv', type: 'video/ogg' },
];

/** The media host has each video in all formats, and its first frame, under the same name. */
function listVideoFiles(src: string) {
  const [, name] = /^(.*\/upload\/.*)\.\w+$/.exec(src) ?? [];
  if (!name) return { sources: [{ src, type: undefined }] };
  return {
    poster: `${name}.jpg`,
    sources: FORMATS.map(({ extension, type }) => ({ src: `${name}.${extension}`, type })),
  };
}

const Video = styled.video({
  // Otherwise, Chromium may expect the controls of the video elsewhere in a block with `content-visibility: auto`.
  position: 'relative',
  display: 'block',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
});

const SoundButton = styled(PlainButton, {
  shouldForwardProp: (name) => name !== 'hasControls',
})<{ hasControls: boolean }>(({ theme, hasControls }) => ({
  ...touchArea,
  ...theme.flexCenter,
  position: 'absolute',
  insetInlineEnd: 2,
  // The browser's controls lie along the lower edge.
  [hasControls ? 'top' : 'bottom']: 7,
  width: 36,
  height: 36,
  color: '#fff',
  // The white icon must show on a white video, too.
  filter: 'drop-shadow(0 0 2px #000)',
}));
