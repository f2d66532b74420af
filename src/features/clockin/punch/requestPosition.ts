import { listenToEvents } from '../../../core/bridge/bridge';
import type { EventDetails } from '../../../core/bridge/integrationEvents';
import { i18n } from '../../../i18n/i18n';
import { WorkerError } from './WorkerError';

/** A person may have to allow it first, and a phone may have to find itself. */
const LONGEST_WAIT_MS = 30_000;

type PositionAnswer = EventDetails['clockInConfirmation:setLocationEnabled'];

/** Asks the host where the device is. Fails, with words for the worker, when no position comes. */
export function requestPosition(ask: () => void) {
  return new Promise<PositionAnswer>((resolve, reject) => {
    const fail = () => reject(new WorkerError(i18n.t('clockIn:error-message-no-position')));
    const end = () => {
      stopListening();
      clearTimeout(timer);
    };
    const stopListening = listenToEvents({
      'clockInConfirmation:setLocationEnabled': (answer) => {
        end();
        if (hasPosition(answer)) resolve(answer);
        else fail();
      },
    });
    const timer = setTimeout(() => {
      end();
      fail();
    }, LONGEST_WAIT_MS);
    ask();
  });
}

const hasPosition = ({ lat, lng }: Partial<PositionAnswer>) => [lat, lng].every((part) => part || part === 0);
