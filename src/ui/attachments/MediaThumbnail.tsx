import styled from '@emotion/styled';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { CloseIcon } from '../icons/CloseIcon';
import { touchArea } from '../theme/touchArea';

interface MediaThumbnailProps {
  address?: string;
  name: string;
  isVideo: boolean;
  onRemove: () => void;
}

/** A picture or video that somebody is about to send, small. */
export function MediaThumbnail({ address, name, isVideo, onRemove }: MediaThumbnailProps) {
  const { t } = useTexts();
  return (
    <Thumbnail>
      {isVideo ? (
        // The first moment of many videos is black.
        <video src={address && `${address}#t=0.1`} aria-label={name} muted playsInline />
      ) : (
        <img src={address} alt={name} />
      )}
      <RemoveButton aria-label={`${t('remove')}: ${name}`} onClick={onRemove}>
        <CloseIcon size={16} color="currentColor" />
      </RemoveButton>
    </Thumbnail>
  );
}

const Thumbnail = styled.div(({ theme }) => ({
  position: 'relative',
  width: 80,
  height: 80,
  '& img, & video': {
    width: '100%',
    height: '100%',
    borderRadius: theme.dimensions.borderRadCard,
    background: theme.colors.listItemBorder,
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
