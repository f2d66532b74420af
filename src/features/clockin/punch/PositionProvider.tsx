/*
 * Holds one position in state and shares it through a context, together with its setter. An event
 * from the host replaces it, and so can any screen below the provider.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';

interface Place {
  lat: number | null;
  lng: number | null;
}

/**
 * Stands until a position is told. Null keeps it apart from 0, which is a real coordinate.
 */
const UNKNOWN_PLACE: Place = { lat: null, lng: null };

const PositionContext = createContext<[Place, (place: Place) => void]>([UNKNOWN_PLACE, () => {}]);

export const usePosition = () => useContext(PositionContext);

/** Keeps the last position that the host has told, for all screens of a widget. */
export function PositionProvider({ children }: { children: ReactNode }) {
  const position = useState(UNKNOWN_PLACE);
  useIntegrationEvent(INTEGRATION_EVENTS.clockInConfirmation.setCurrentPosition, position[1]);
  return <PositionContext value={position}>{children}</PositionContext>;
}
