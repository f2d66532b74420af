import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import { type ReactNode, useId } from 'react';
import { CloseButton } from '../../../ui/buttons/CloseButton';

interface WorkProfilesModalProps {
  /** The least width in pixels: the dialog may grow with its content. */
  width: number;
  /** Without it, the dialog stays until the host takes the screen away. */
  onClose?: () => void;
  titleId: string;
  children: ReactNode;
}

export function WorkProfilesModal({ width, onClose, titleId, children }: WorkProfilesModalProps) {
  const contentId = useId();
  const paper = { minWidth: `min(${width}px, 100vw - 32px)`, maxWidth: 'min(60vw, 1000px)', margin: 2 };
  return (
    <Dialog
      open
      onClose={onClose}
      aria-labelledby={titleId}
      aria-describedby={contentId}
      slotProps={{ paper: { sx: paper } }}
    >
      {onClose && <CornerButton onClick={onClose} />}
      <div id={contentId}>{children}</div>
    </Dialog>
  );
}

const CornerButton = styled(CloseButton)({ position: 'absolute', insetBlockStart: 0, insetInlineEnd: 0 });
