import { useEffect, useRef } from 'react';
import type { DefaultValues, FieldValues, UseFormProps } from 'react-hook-form';
import { useDraft } from './useDraft';
import { useUnmountAwareForm } from './useUnmountAwareForm';

interface DraftFormOptions<Fields extends FieldValues> extends UseFormProps<Fields> {
  /** An empty form, or what is stored. As long as the form holds the same, there is nothing to keep. */
  defaultValues: DefaultValues<Fields>;
}

/** `useUnmountAwareForm` that starts with what the same person has typed and not sent, as `useDraft` keeps it. */
export function useDraftForm<Fields extends FieldValues>(
  name: string,
  options: DraftFormOptions<Fields>,
  isKept = false,
) {
  const { defaultValues } = options;
  const [draft, keep] = useDraft(name, defaultValues, isKept);
  // The draft is there from the first drawing on: an editor takes its text only then.
  const form = useUnmountAwareForm<Fields>({ ...options, defaultValues: draft ?? defaultValues }, isKept);
  const { reset, subscribe } = form;
  const { isSubmitting } = form.formState;
  const isOnItsWay = useRef(false);
  useEffect(() => {
    isOnItsWay.current = isSubmitting;
  }, [isSubmitting]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: later defaults come by `reset`.
  useEffect(() => {
    if (!draft) return;
    // Compared with the defaults, a draft is a change: the form is dirty, as there is something to lose.
    reset(defaultValues as Fields);
    reset(draft as Fields, { keepDefaultValues: true });
  }, [reset]);

  useEffect(() => {
    const stopListening = subscribe({
      // With `errors`, this also runs at the end of each try to send.
      formState: { values: true, isDirty: true, errors: true },
      callback: ({ values, isDirty }) =>
        keep(isDirty ? (dropFiles(values) as DefaultValues<Fields>) : undefined),
    });
    return () => {
      // What is being sent when somebody leaves may still fail, and then has to be kept as a draft.
      if (!isKept && !isOnItsWay.current) stopListening();
    };
  }, [subscribe, keep, isKept]);

  return form;
}

/** Files can't be stored. */
const dropFiles = <Fields extends object>(fields: Fields): Fields =>
  JSON.parse(
    JSON.stringify(fields, (_, value) =>
      Array.isArray(value) ? value.filter((item) => !(item instanceof File)) : value,
    ),
  );
