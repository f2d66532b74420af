import { listenToEvents } from '../../../core/bridge/bridge';
import { HOST_PATIENCE_MS } from '../../../core/bridge/hostPatience';
import type { EventDetails } from '../../../core/bridge/integrationEvents';
import { i18n } from '../../../i18n/i18n';
import { WorkerError } from './WorkerError';

type PositionAnswer = EventDetails['clockInConfirmation:setLocationEnabled'];

/**
 * Asks the host where the device is, and gives it time: somebody may have to allow it first. Fails, with words for the
 * worker, when the host doesn't know or never answers.
 */
export function requestPosition(ask: () => void) {
  return new Promise<PositionAnswer>((resolve, reject) => {
    function settle(answer?: PositionAnswer) {
      clearTimeout(timer);
      stopListening();
      if (answer && hasPosition(answer)) resolve(answer);
      else reject(new WorkerError(i18n.t('clockIn:error-message-no-position')));
    }
    const stopListening = listenToEvents({ 'clockInConfirmation:setLocationEnabled': settle });
    const timer = setTimeout(settle, HOST_PATIENCE_MS);
    ask();
  });
}

const hasPosition = ({ lat, lng }: Partial<PositionAnswer>) => [lat, lng].every((part) => part || part === 0);
