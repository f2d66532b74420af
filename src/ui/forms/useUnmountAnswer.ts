import { type RefObject, useEffect } from 'react';
import { dispatchIntegrationEvent, listenToEvents } from '../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';

const forms = new Set<RefObject<boolean>>();

/**
 * Answers the host, which asks before it closes a screen whether that would lose input. However many forms are open,
 * there is one answer for all: it is true when any of them is dirty.
 */
export function useUnmountAnswer(isDirty: RefObject<boolean>) {
  useEffect(() => {
    forms.add(isDirty);
    const stopListening = listenToEvents({
      [INTEGRATION_EVENTS.global.unmountIfCan]: () => {
        const [first] = forms;
        if (first !== isDirty) return;
        dispatchIntegrationEvent(
          INTEGRATION_EVENTS.global.unmount,
          [...forms].some(({ current }) => current),
        );
      },
    });
    return () => {
      forms.delete(isDirty);
      stopListening();
    };
  }, [isDirty]);
}
