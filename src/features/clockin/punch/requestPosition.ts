import { listenToEvents } from '../../../core/bridge/bridge';
import type { EventDetails } from '../../../core/bridge/integrationEvents';
import { i18n } from '../../../i18n/i18n';
import { WorkerError } from './WorkerError';

type PositionAnswer = EventDetails['clockInConfirmation:setLocationEnabled'];

/**
 * Asks the host where the device is, and waits as long as that takes: somebody may have to allow it first. Fails, with words
 * for the worker, when the host doesn't know.
 */
export function requestPosition(ask: () => void) {
  return new Promise<PositionAnswer>((resolve, reject) => {
    const stopListening = listenToEvents({
      'clockInConfirmation:setLocationEnabled': (answer) => {
        stopListening();
        if (hasPosition(answer)) resolve(answer);
        else reject(new WorkerError(i18n.t('clockIn:error-message-no-position')));
      },
    });
    ask();
  });
}

const hasPosition = ({ lat, lng }: Partial<PositionAnswer>) => [lat, lng].every((part) => part || part === 0);
