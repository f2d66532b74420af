import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { generateRequestId } from '../../../core/rest/generateRequestId';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { useRefreshFormMutation } from '../api/answersApi';
import type { CopilotFormField } from '../api/formRecords';
import { useTopicField } from '../screen/copilotHooks';
import { fromPaths, toPaths } from './fieldPaths';
import { readStartValues } from './formValues';

type FormState = Pick<UseFormReturn<Record<string, unknown>>, 'subscribe' | 'getValues' | 'resetField'>;

/** Asks the server for the form anew after a change that calls for it: until it has come, fields may be missing. */
export function useFollowedForm(
  topic: CopilotTopic,
  fields: CopilotFormField[],
  { subscribe, getValues, resetField }: FormState,
) {
  const chatId = useTopicField('chatId');
  const [refreshForm] = useRefreshFormMutation();
  const awaited = useRef<ReturnType<typeof refreshForm>>(undefined);

  /** Gives false when the call has failed. `awaited` then keeps it, for the form still lacks the change. */
  async function follow(fieldName = '') {
    awaited.current?.abort();
    const formContent = { fieldName, formData: fromPaths(getValues()) };
    const call = refreshForm({ topic, chatId, requestId: generateRequestId(), formContent });
    awaited.current = call;
    const { error } = await call;
    const isLatest = awaited.current === call;
    if (!error && isLatest) awaited.current = undefined;
    return !(error && isLatest);
  }

  const followChange = useEffectEvent((fieldName?: string) => {
    const changed = fields.find(
      ({ input, select, toggle }) => (input ?? select ?? toggle)?.name === fieldName,
    );
    if (fieldName && changed?.refreshFormOnChange && !isFillingIn.current) follow(fieldName);
  });
  const isFillingIn = useRef(false);
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ name }) => followChange(name && decodeURIComponent(name)),
      }),
    [subscribe],
  );

  // New start values replace the old ones, such as the hours of another role. What somebody has entered stays.
  const given = useRef(toPaths(readStartValues(fields)));
  useLayoutEffect(() => {
    const before = given.current;
    given.current = toPaths(readStartValues(fields));
    isFillingIn.current = true;
    for (const [name, defaultValue] of Object.entries(given.current)) {
      const isNew = name in before && !isDeepEqual(before[name], defaultValue);
      if (isNew && isDeepEqual(getValues(name), before[name])) resetField(name, { defaultValue });
    }
    isFillingIn.current = false;
  }, [fields, getValues, resetField]);

  /**
   * Waits for the form that is on its way, and asks once more for one that has failed. Gives true when another form has
   * come. When there is none to be had, the server has to judge what it gets.
   */
  return async function catchUp() {
    const call = awaited.current;
    if (!call) return false;
    const { error } = await call;
    const hasFailed = error && awaited.current === call;
    return hasFailed ? follow(call.arg.originalArgs.formContent.fieldName) : true;
  };
}
