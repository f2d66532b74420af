import { type RefObject, useEffect } from 'react';
import { dispatchIntegrationEvent, listenToEvents } from '../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';
import { useKeepInView } from './useKeepInView';

/** The open forms, each with whether its input is kept when it goes. */
const forms = new Map<RefObject<boolean>, boolean>();

/** Whether somebody would lose input if all forms went now. */
export const hasInputToLose = () => [...forms].some(([isDirty, isKept]) => isDirty.current && !isKept);

/**
 * Answers the host, which asks before it closes a screen whether that would lose input. However many forms are open,
 * there is one answer for all: it is true when any of them is dirty. `isKept` says that another form would find the
 * input of this one.
 */
export function useUnmountAnswer(isDirty: RefObject<boolean>, isKept = false) {
  useKeepInView(isDirty);
  useEffect(() => {
    forms.set(isDirty, isKept);
    const stopListening = listenToEvents({
      [INTEGRATION_EVENTS.global.unmountIfCan]: () => {
        const [first] = forms.keys();
        if (first !== isDirty) return;
        dispatchIntegrationEvent(
          INTEGRATION_EVENTS.global.unmount,
          [...forms.keys()].some(({ current }) => current),
        );
      },
    });
    return () => {
      forms.delete(isDirty);
      stopListening();
    };
  }, [isDirty, isKept]);
}
