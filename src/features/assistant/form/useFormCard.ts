import { useEffect, useEffectEvent, useRef } from 'react';
import { generateRequestId } from '../../../core/rest/generateRequestId';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../i18n/useTexts';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { useRefreshFormMutation } from '../api/answersApi';
import { sendForm } from '../api/askAssistant';
import type { CopilotForm } from '../api/formRecords';
import { useTopicField } from '../screen/copilotHooks';
import { buildFormData, describeSubmission, readStartValues } from './formValues';

/** Holds what is filled in, asks for the form anew where a change calls for that, and sends it. */
export function useFormCard(
  topic: CopilotTopic,
  form: CopilotForm,
  submitButton?: { name: string; label: string },
) {
  const { t } = useTexts(['global', 'ta']);
  const dispatch = useStoreDispatch();
  const chatId = useTopicField('chatId');
  const { fields = [] } = form;
  const { control, handleSubmit, subscribe, formState } = useUnmountAwareForm({
    defaultValues: readStartValues(fields),
    mode: 'onChange',
    // A new version of the form may lack a field of the old one.
    shouldUnregister: true,
  });

  const [refreshForm] = useRefreshFormMutation();
  const refreshing = useRef<ReturnType<typeof refreshForm>>(undefined);
  const refresh = useEffectEvent((fieldName: string, formData: Record<string, unknown>) => {
    const changed = fields.find(
      ({ input, select, toggle }) => (input ?? select ?? toggle)?.name === fieldName,
    );
    if (!changed?.refreshFormOnChange) return;
    refreshing.current?.abort();
    refreshing.current = refreshForm({
      topic,
      chatId,
      requestId: generateRequestId(),
      formContent: { fieldName, formData },
    });
  });
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ name, values }) => {
          if (name) refresh(name, { ...values });
        },
      }),
    [subscribe],
  );

  const submit = handleSubmit((values) => {
    if (!submitButton) return;
    const { name, label } = submitButton;
    const summary = describeSubmission(form, label, values, t);
    dispatch(sendForm(topic, { button: name, formData: buildFormData(fields, values) }, summary));
  });
  // The form keeps those flags up to date that are read at every drawing.
  const { isDirty, isValid } = formState;
  return { control, submit, canSubmit: isDirty && isValid };
}
