import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { CloseIcon } from '../../../ui/icons/CloseIcon';

interface EnlargedPictureProps {
  src: string;
  label: string;
  onClose: () => void;
}

/** A picture over the page, as large as it fits. Another tap returns to the page. */
export function EnlargedPicture({ src, label, onClose }: EnlargedPictureProps) {
  const { t } = useTexts('global');
  return (
    <Dialog open fullScreen onClose={onClose} aria-label={label} slotProps={{ paper: { sx: PAPER } }}>
      <CloseButton aria-label={t('close')} onClick={onClose}>
        <CloseIcon size={28} color="#fff" />
      </CloseButton>
      <Picture src={src} alt={label} onClick={onClose} />
    </Dialog>
  );
}

const PAPER = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  background: 'rgba(0, 0, 0, 0.85)',
};

const Picture = styled.img({ width: '100%', height: '100%', objectFit: 'contain', cursor: 'zoom-out' });

const CloseButton = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  insetBlockStart: 8,
  insetInlineEnd: 8,
  width: 44,
  height: 44,
}));
