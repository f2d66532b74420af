/*
 * Shows a titled sheet at the lower edge of the screen, whose owner holds the open state.
 */
import styled from '@emotion/styled';
import Drawer from '@mui/material/Drawer';
import { type ReactNode, useId } from 'react';

interface BottomSheetProps {
  isOpen: boolean;
  title: ReactNode;
  /** Stands at the end of the title. */
  action?: ReactNode;
  /** What a tap beside the sheet does. */
  leave: () => void;
  children: ReactNode;
}

/** Comes up from below over the screen. */
export function BottomSheet({ isOpen, title, action, leave, children }: BottomSheetProps) {
  // Names the dialog by its title. The id is generated, since a page may hold several sheets at
  // once.
  const titleId = useId();
  // The drawer calls `leave` on Escape as well as on a tap beside it.
  return (
    <Drawer
      anchor="bottom"
      open={isOpen}
      onClose={leave}
      slotProps={{ paper: { sx: PAPER, 'aria-labelledby': titleId } }}
    >
      <Header>
        <Title id={titleId}>{title}</Title>
        {action}
      </Header>
      {children}
    </Drawer>
  );
}

/**
 * The bottom padding grows with the device's inset: 34px of inset gives 49px.
 */
const PAPER = {
  gap: '12px',
  maxHeight: '90%',
  padding: '15px',
  paddingBottom: 'calc(15px + env(safe-area-inset-bottom))',
  borderRadius: '15px 15px 0 0',
  fontSize: '1rem',
} as const;

const Header = styled.div({ display: 'flex', alignItems: 'center', justifyContent: 'space-between' });

const Title = styled.h2({ margin: 0, color: '#000', fontSize: '1rem', fontWeight: 500 });
