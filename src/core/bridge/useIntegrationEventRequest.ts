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
}

/**
 * A question to the host. The returned function raises it and settles with the next reply; there is no
 * time-out, since a person may have to answer. A reply that the success test can't read counts as a failure.
 */
export function useIntegrationEventRequest<Reply extends keyof EventDetails>(
  request: IntegrationEventRequest<Reply>,
) {
  const [ask] = useState(() => () => {
    dispatchIntegrationEvent<Question>(request.initiallyDispatchedEvent);
    return new Promise<EventDetails[Reply]>((resolve, reject) => {
      const stopListening = listenToEvents({
        [request.eventToListen]: (detail: EventDetails[Reply]) => {
          stopListening();
          try {
            if (request.isSuccessful(detail)) resolve(detail);
            else reject(detail);
          } catch {
            reject(detail);
          }
        },
      });
    });
  });
  return ask;
}
