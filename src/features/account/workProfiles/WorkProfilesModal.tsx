import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import type { ReactNode } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { CloseIcon } from '../../../ui/icons/CloseIcon';

interface WorkProfilesModalProps {
  /** Pixels; it may grow with its content. */
  width: number;
  /** Without it, it stays until the host takes the screen away. */
  onClose?: () => void;
  titleId: string;
  children: ReactNode;
}

export function WorkProfilesModal({ width, onClose, titleId, children }: WorkProfilesModalProps) {
  const { t } = useTexts('global');
  const paper = { minWidth: `min(${width}px, 100vw - 32px)`, maxWidth: 'min(60vw, 1000px)', margin: 2 };
  return (
    <Dialog open onClose={onClose} aria-labelledby={titleId} slotProps={{ paper: { sx: paper } }}>
      {onClose && (
        <CloseMark aria-label={t('close')} onClick={onClose}>
          <CloseIcon />
        </CloseMark>
      )}
      {children}
    </Dialog>
  );
}

const CloseMark = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  insetBlockStart: 0,
  insetInlineEnd: 0,
  width: 44,
  height: 44,
}));
