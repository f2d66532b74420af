import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { isWebAddress } from '../../../core/platform/isWebAddress';
import { useIsConsole } from '../../../core/session/AppContext';

/** Opens a page outside the product: in a new tab of the console, through the app on a phone. */
export function useOpenLink() {
  const isConsole = useIsConsole();
  return (link = '') => {
    if (!isWebAddress(link)) return;
    if (isConsole) window.open(link, '_blank', 'noopener');
    else dispatchIntegrationEvent(INTEGRATION_EVENTS.global.linkClicked, { link });
  };
}
