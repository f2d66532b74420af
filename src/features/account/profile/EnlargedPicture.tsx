/*
 * Shows one picture on a dark full-screen layer that is open for as long as it is mounted, so the
 * parent has to unmount it in onClose. The corner button, a tap on the picture and the dialog's
 * own Escape key all end in that callback.
 */
import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import { CloseButton } from '../../../ui/buttons/CloseButton';
import { CloseIcon } from '../../../ui/icons/CloseIcon';

interface EnlargedPictureProps {
  src: string;
  label: string;
  onClose: () => void;
}

/** A picture over the page, as large as it fits. Another tap returns to the page. */
export function EnlargedPicture({ src, label, onClose }: EnlargedPictureProps) {
  return (
    <Dialog open fullScreen onClose={onClose} slotProps={{ paper: { 'aria-label': label, sx: PAPER } }}>
      <CornerButton onClick={onClose}>
        <CloseIcon size={28} color="#fff" />
      </CornerButton>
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

/**
 * The image box fills the whole paper and contain keeps the proportions, so a tap beside a narrow
 * picture closes as well.
 */
const Picture = styled.img({ width: '100%', height: '100%', objectFit: 'contain', cursor: 'zoom-out' });

const CornerButton = styled(CloseButton)({ position: 'absolute', insetBlockStart: 8, insetInlineEnd: 8 });
