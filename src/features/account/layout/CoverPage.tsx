import Dialog from '@mui/material/Dialog';
import { type ReactNode, useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';

interface CoverPageProps {
  /** For screen readers: what people see as its title is the host's. */
  label: string;
  /** Escape. On a phone the host has the way back. */
  onClose: () => void;
  children: ReactNode;
}

/** A white page over the whole screen, which stays as it is. It takes the title along that it has given to the host. */
export function CoverPage({ label, onClose, children }: CoverPageProps) {
  useEffect(() => () => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.pageTitleChanged, ''), []);
  return (
    <Dialog open fullScreen onClose={onClose} slotProps={{ paper: { 'aria-label': label } }}>
      {children}
    </Dialog>
  );
}
