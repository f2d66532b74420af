import { useState } from 'react';
import { dispatchIntegrationEvent, listenToEvents } from './bridge';
import type { EventDetails } from './integrationEvents';

/** Events that carry nothing: only these can ask a question. */
type Question = {
  [Name in keyof EventDetails]: EventDetails[Name] extends undefined ? Name : never;
}[keyof EventDetails];

interface IntegrationEventRequest<Reply extends keyof EventDetails> {
  initiallyDispatchedEvent: Question;
  eventToListen: Reply;
  isSuccessful: (detail: EventDetails[Reply]) => boolean;
  /** How long to wait. Without it there is no end, since a person may have to answer. */
  limitMs?: number;
}

/**
 * Gives a function that asks the host a question, and settles with the next reply, or with nothing when none has come
 * in time. A reply that the success test can't read counts as a failure.
 */
export function useIntegrationEventRequest<Reply extends keyof EventDetails>(
  request: IntegrationEventRequest<Reply>,
) {
  const [ask] = useState(
    () => () =>
      new Promise<EventDetails[Reply] | undefined>((resolve, reject) => {
        // Listens before the question is raised: a host may answer at once.
        const stopListening = listenToEvents({
          [request.eventToListen]: (detail: EventDetails[Reply]) => {
            stopWaiting();
            try {
              if (request.isSuccessful(detail)) resolve(detail);
              else reject(detail);
            } catch {
              reject(detail);
            }
          },
        });
        const timer = request.limitMs && setTimeout(giveUp, request.limitMs);
        dispatchIntegrationEvent<Question>(request.initiallyDispatchedEvent);

        function stopWaiting() {
          stopListening();
          clearTimeout(timer);
        }
        function giveUp() {
          stopWaiting();
          resolve(undefined);
        }
      }),
  );
  return ask;
}
