import styled from '@emotion/styled';
import Dialog from '@mui/material/Dialog';
import { type ReactNode, useId } from 'react';
import { ScreenHeader, type ScreenHeaderProps } from '../layout/ScreenHeader';

interface FullScreenDialogProps extends Omit<ScreenHeaderProps, 'titleId'> {
  isOpen: boolean;
  children: ReactNode;
}

/** A step of a form that takes the whole phone. Escape does what the back or the close button does. */
export function FullScreenDialog({ isOpen, children, ...header }: FullScreenDialogProps) {
  const titleId = useId();
  const leave = () => !header.disabled && (header.back ?? header.close)?.();
  return (
    <Dialog fullScreen open={isOpen} onClose={leave} aria-labelledby={titleId}>
      <ScreenHeader {...header} titleId={titleId} />
      <Content>{children}</Content>
    </Dialog>
  );
}

const Content = styled.div({
  flex: 1,
  overflowY: 'auto',
  padding: 16,
  paddingBottom: 'calc(16px + env(safe-area-inset-bottom))',
});
