import Dialog from '@mui/material/Dialog';
import { type ReactNode, useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';

interface CoverPageProps {
  /** Names the page to screen readers: its visible title is the host's. */
  label: string;
  /** Called on Escape. On a phone, the host's own button leads back. */
  onClose: () => void;
  children: ReactNode;
}

/** A white page over the screen, which stays as it is. Once closed, it takes back the title that it gave the host. */
export function CoverPage({ label, onClose, children }: CoverPageProps) {
  useEffect(() => () => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.pageTitleChanged, ''), []);
  return (
    <Dialog open fullScreen onClose={onClose} slotProps={{ paper: { 'aria-label': label } }}>
      {children}
    </Dialog>
  );
}
