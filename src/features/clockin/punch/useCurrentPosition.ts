import { useCallback } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useWorkerSession } from '../../timekeeping/shared/WorkerSessionProvider';
import type { Position } from '../api/clockinCalls';

/** Where the device was last. It follows the host while the calling screen is shown. */
export function useCurrentPosition() {
  const { currentPosition } = useWorkerSession().state;
  useIntegrationEvent(INTEGRATION_EVENTS.clockInConfirmation.setCurrentPosition, useSetCurrentPosition());
  return currentPosition;
}

export function useSetCurrentPosition() {
  const { dispatch } = useWorkerSession();
  return useCallback(
    ({ lat, lng }: { lat: number; lng: number }) =>
      dispatch({ type: 'SetCurrentPosition', payload: { lat, lng } }),
    [dispatch],
  );
}

/** As the server takes it. */
export const toPosition = ({ lat, lng }: { lat: number | null; lng: number | null }): Position =>
  lat === null || lng === null ? {} : { lat, lng };
