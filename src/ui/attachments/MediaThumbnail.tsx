import styled from '@emotion/styled';
import { useEffect, useState } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { CloseIcon } from '../icons/CloseIcon';
import { touchArea } from '../theme/touchArea';
import { cloudinaryScaledUrl } from './cloudinaryScaledUrl';
import { Picture } from './Picture';

/** Three times the width of the tile, for the sharpest screens. */
const PIXELS = 240;

interface MediaThumbnailProps {
  /** A file of the device, or the address of one that is uploaded. */
  source?: File | string;
  name: string;
  isVideo: boolean;
  onRemove: () => void;
}

/** A picture or video that somebody is about to send, small. */
export function MediaThumbnail({ source, name, isVideo, onRemove }: MediaThumbnailProps) {
  const { t } = useTexts();
  const localAddress = useLocalAddress(source);
  const address = typeof source === 'string' ? source : localAddress;
  return (
    <Thumbnail>
      <Frame>
        {isVideo ? (
          // The first moment of many videos is black.
          <video src={address && `${address}#t=0.1`} aria-label={name} muted playsInline />
        ) : (
          address && <Picture src={cloudinaryScaledUrl(address, PIXELS)} alt={name} />
        )}
      </Frame>
      <RemoveButton aria-label={`${t('remove')}: ${name}`} onClick={onRemove}>
        <CloseIcon size={16} color="currentColor" />
      </RemoveButton>
    </Thumbnail>
  );
}

/** An address under which the page can show a file of the device, until the component goes. */
function useLocalAddress(source?: File | string) {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    if (!(source instanceof File)) return;
    const created = URL.createObjectURL(source);
    setAddress(created);
    return () => URL.revokeObjectURL(created);
  }, [source]);
  return address;
}

const Thumbnail = styled.div({ position: 'relative', width: 80, height: 80 });

// Cuts the picture's corners. On the tile itself, that would also cut the room for a thumb around the button.
const Frame = styled.div(({ theme }) => ({
  position: 'relative',
  height: '100%',
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.listItemBorder,
  overflow: 'hidden',
  '& video': {
    width: '100%',
    height: '100%',
    objectFit: 'cover',
  },
}));

const RemoveButton = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  ...theme.flexCenter,
  position: 'absolute',
  top: 4,
  insetInlineEnd: 4,
  width: 24,
  height: 24,
  borderRadius: '50%',
  background: 'rgba(0, 0, 0, 0.6)',
  color: 'white',
}));
