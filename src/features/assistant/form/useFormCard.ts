import { type FormEvent, useState } from 'react';
import { runLater } from '../../../core/platform/runLater';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../i18n/useTexts';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { sendForm } from '../api/askAssistant';
import type { CopilotForm } from '../api/formRecords';
import { fromPaths, toPaths } from './fieldPaths';
import { buildFormData, describeSubmission, readStartValues } from './formValues';
import { useFollowedForm } from './useFollowedForm';

/** Holds what is filled in, and sends it. */
export function useFormCard(
  topic: CopilotTopic,
  form: CopilotForm,
  submitButton?: { name: string; label: string },
) {
  const { t } = useTexts(['global', 'ta']);
  const dispatch = useStoreDispatch();
  const { fields = [] } = form;
  const { control, handleSubmit, formState, ...state } = useUnmountAwareForm({
    defaultValues: toPaths(readStartValues(fields)),
    mode: 'onChange',
    // A new version of the form may lack a field of the old one.
    shouldUnregister: true,
  });
  const catchUp = useFollowedForm(topic, fields, state);
  const [isWaiting, setIsWaiting] = useState(false);

  const send = handleSubmit((entered) => {
    if (!submitButton) return;
    const values = fromPaths(entered);
    const { name, label } = submitButton;
    const summary = describeSubmission(form, label, values, t);
    dispatch(sendForm(topic, { button: name, formData: buildFormData(fields, values) }, summary));
  });
  async function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    const card = event.currentTarget;
    const seen = Object.entries(state.getValues());
    setIsWaiting(true);
    const wasBehind = await catchUp();
    setIsWaiting(false);
    if (!wasBehind) return send();
    // Submits once more, which also checks the fields that have come by now. Values that nobody has seen aren't sent.
    runLater(() => {
      const isSeen = ([name, value]: [string, unknown]) => isDeepEqual(state.getValues(name) ?? value, value);
      if (seen.every(isSeen)) card.requestSubmit();
    });
  }
  // Read at every drawing: the form library keeps no other flags up to date.
  const { isDirty, isValid } = formState;
  return { control, submit, canSubmit: isDirty && isValid && !isWaiting };
}
