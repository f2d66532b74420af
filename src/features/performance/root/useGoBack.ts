/*
 * Ties the bridge's "back" event to the router's history: `navigate(-1)` goes back one entry, and
 * `void` drops its result.
 */
import { useCallback } from 'react';
import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';

/** The app's "back" leads to the screen before. */
export function useGoBack() {
  const navigate = useNavigate();
  useIntegrationEvent(
    INTEGRATION_EVENTS.global.back,
    useCallback(() => void navigate(-1), [navigate]),
  );
}
