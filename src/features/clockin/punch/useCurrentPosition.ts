import { useCallback } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import type { Position } from '../api/clockinCalls';
import { usePosition } from './PositionProvider';

/** Where the device was last. It follows the host while the calling screen is shown. */
export function useCurrentPosition() {
  const [currentPosition] = usePosition();
  useIntegrationEvent(INTEGRATION_EVENTS.clockInConfirmation.setCurrentPosition, useSetCurrentPosition());
  return currentPosition;
}

export function useSetCurrentPosition() {
  const [, setPosition] = usePosition();
  return useCallback(
    ({ lat, lng }: { lat: number; lng: number }) => setPosition({ lat, lng }),
    [setPosition],
  );
}

/** As the server takes it. */
export const toPosition = ({ lat, lng }: { lat: number | null; lng: number | null }): Position =>
  lat === null || lng === null ? {} : { lat, lng };
