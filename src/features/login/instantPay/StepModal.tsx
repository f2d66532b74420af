import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import type { ReactNode } from 'react';
import { CloseButton } from '../../../ui/buttons/CloseButton';

interface StepModalProps {
  /** For screen readers. */
  label: string;
  close: () => void;
  children: ReactNode;
}

const paper = { width: 500, maxWidth: 'calc(100% - 32px)', maxHeight: '95%', margin: 0 };

/** A page over the screen that embeds another one. A tap beside it doesn't throw away what is typed. */
export function StepModal({ label, close, children }: StepModalProps) {
  return (
    <Dialog
      open
      // One step follows another without a glimpse of what lies behind them.
      transitionDuration={0}
      onClose={(_event, reason) => reason === 'escapeKeyDown' && close()}
      slotProps={{ paper: { 'aria-label': label, sx: paper } }}
    >
      <CornerButton onClick={close} />
      {children}
    </Dialog>
  );
}

/** Stays in the corner while the page scrolls, and takes no room from it. */
const CornerButton = styled(CloseButton)({
  position: 'sticky',
  zIndex: 1,
  insetBlockStart: 0,
  alignSelf: 'end',
  marginBlockEnd: -44,
});
