import { useOneTap } from '../platform/useOneTap';
import { dispatchIntegrationEvent } from './bridge';

/** For events on which the host opens or closes a screen: two quick taps count as one. */
export function useAskHostOnce() {
  const once = useOneTap();
  const ask = (...event: Parameters<typeof dispatchIntegrationEvent>) =>
    once(() => dispatchIntegrationEvent(...event));
  return ask as typeof dispatchIntegrationEvent;
}
