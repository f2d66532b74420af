import { useEffect, useEffectEvent } from 'react';
import { type FieldErrors, type FieldValues, useFormContext } from 'react-hook-form';

interface FormReport<Fields extends FieldValues> {
  values: Fields;
  isDirty: boolean;
  /** Only the errors that a person has seen. */
  errors: FieldErrors<Fields>;
}

/** Reports on the form at the start and after every change, for the app, which has the button that sends it. */
export function useFormReport<Fields extends FieldValues>(report: (state: FormReport<Fields>) => void) {
  const { subscribe, getValues, formState } = useFormContext<Fields>();
  const { isDirty, errors } = formState;
  const tell = useEffectEvent(report);
  const tellFirst = useEffectEvent(() => report({ values: getValues(), isDirty, errors }));

  useEffect(() => {
    tellFirst();
    return subscribe({
      formState: { values: true, isDirty: true, errors: true },
      callback: (state) =>
        tell({
          values: state.values,
          isDirty: Boolean(state.isDirty),
          errors: state.errors ?? {},
        }),
    });
  }, [subscribe]);
}
