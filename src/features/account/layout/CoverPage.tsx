import Dialog from '@mui/material/Dialog';
import type { ReactNode } from 'react';
import { tokens } from '../../../ui/theme/tokens';

interface CoverPageProps {
  /** For screen readers: what people see as its title is the host's. */
  label: string;
  /** Escape. On a phone the host has the way back. */
  onClose: () => void;
  children: ReactNode;
}

/** A white page over the whole screen, which stays as it is behind it. */
export function CoverPage({ label, onClose, children }: CoverPageProps) {
  return (
    <Dialog
      open
      fullScreen
      onClose={onClose}
      aria-label={label}
      slotProps={{ paper: { sx: { fontFamily: tokens.fontFamilies.primary } } }}
    >
      {children}
    </Dialog>
  );
}
