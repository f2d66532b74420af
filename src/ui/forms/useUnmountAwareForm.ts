import { useEffect, useRef } from 'react';
import { type FieldValues, type UseFormProps, useForm } from 'react-hook-form';
import { useUnmountAnswer } from './useUnmountAnswer';

/**
 * `useForm` for a screen that somebody may leave half-way. Before the host closes the screen it asks whether
 * it may; the form answers with its dirty flag. Nothing is left for the screen to do. `isKept` says that what the form
 * holds is there again when it comes back.
 */
export function useUnmountAwareForm<Fields extends FieldValues = FieldValues>(
  options?: UseFormProps<Fields>,
  isKept = false,
) {
  const form = useForm<Fields>(options);
  const { subscribe } = form;
  const isDirty = useRef(false);
  useUnmountAnswer(isDirty, isKept);

  useEffect(
    () =>
      subscribe({
        formState: { isDirty: true },
        callback: (state) => {
          isDirty.current = Boolean(state.isDirty);
        },
      }),
    [subscribe],
  );

  return form;
}
