import { useEffect } from 'react';
import { type FieldValues, type UseFormProps, useForm } from 'react-hook-form';
import { dispatchIntegrationEvent, listenToEvents } from '../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../core/bridge/integrationEvents';

/**
 * `useForm` for a screen that somebody may leave half-way. Before the host closes the screen it asks whether
 * it may; the form answers with its dirty flag. Nothing is left for the screen to do.
 */
export function useUnmountAwareForm<Fields extends FieldValues = FieldValues>(
  options?: UseFormProps<Fields>,
) {
  const form = useForm<Fields>(options);
  const { subscribe } = form;

  useEffect(() => {
    let isDirty = false;
    const stopWatching = subscribe({
      formState: { isDirty: true },
      callback: (state) => {
        isDirty = Boolean(state.isDirty);
      },
    });
    const stopListening = listenToEvents({
      [INTEGRATION_EVENTS.global.unmountIfCan]: () =>
        dispatchIntegrationEvent(INTEGRATION_EVENTS.global.unmount, isDirty),
    });
    return () => {
      stopWatching();
      stopListening();
    };
  }, [subscribe]);

  return form;
}
