import { useEffect, useEffectEvent } from 'react';
import { type FieldErrors, type FieldValues, useFormContext } from 'react-hook-form';

interface FormReport<Fields extends FieldValues> {
  values: Fields;
  isDirty: boolean;
  /** Whether the form could be sent; `errors` are only those that a person has seen. */
  isValid: boolean;
  errors: FieldErrors<Fields>;
}

/** Reports on the form at the start and after every change, for the app, which has the button that sends it. */
export function useFormReport<Fields extends FieldValues>(report: (state: FormReport<Fields>) => void) {
  const { subscribe, getValues, formState } = useFormContext<Fields>();
  const { isDirty, isValid, errors } = formState;
  const tell = useEffectEvent(report);
  const tellFirst = useEffectEvent(() => report({ values: getValues(), isDirty, isValid, errors }));

  useEffect(() => {
    tellFirst();
    return subscribe({
      formState: { values: true, isDirty: true, isValid: true, errors: true },
      callback: (state) =>
        tell({
          values: state.values,
          isDirty: Boolean(state.isDirty),
          isValid: Boolean(state.isValid),
          errors: state.errors ?? {},
        }),
    });
  }, [subscribe]);
}
