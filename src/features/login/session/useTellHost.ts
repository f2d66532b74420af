import type { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { useAskHostOnce } from '../../../core/bridge/useAskHostOnce';
import { useVisit } from '../context/VisitContext';

/**
 * For events on which the host goes on from a page of the sign-in: two quick taps count as one, and an answer that comes
 * after the person has left calls nobody away.
 */
export function useTellHost() {
  const { isOver } = useVisit();
  const askOnce = useAskHostOnce();
  const tell = (...event: Parameters<typeof dispatchIntegrationEvent>) => {
    if (!isOver()) askOnce(...event);
  };
  return tell as typeof dispatchIntegrationEvent;
}
