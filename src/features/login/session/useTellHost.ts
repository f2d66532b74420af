import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { useVisit } from '../context/VisitContext';

/**
 * For events on which the host goes on from a page of the sign-in: an answer that comes after the person has left calls
 * nobody away.
 */
export function useTellHost() {
  const { isOver } = useVisit();
  const tell = (...event: Parameters<typeof dispatchIntegrationEvent>) => {
    if (!isOver()) dispatchIntegrationEvent(...event);
  };
  return tell as typeof dispatchIntegrationEvent;
}
