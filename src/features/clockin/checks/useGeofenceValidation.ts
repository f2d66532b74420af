import { useAppContext } from '../../../core/session/AppContext';
import { type Position, validatePosition } from '../api/clockinCalls';

/** Asks the server whether a position is near enough to the location. Without an answer it is not, and `hasFailed`. */
export function useGeofenceValidation(businessId?: string) {
  const { api } = useAppContext();
  return {
    async submit(position: Position) {
      if (!businessId) return { valid: true };
      try {
        const answer = await validatePosition(api, businessId, position);
        return { valid: answer.errorString !== 'GeofencingViolation' };
      } catch {
        return { valid: false, hasFailed: true };
      }
    },
  };
}
