import type { CopilotReplyAction } from '../api/copilotRecords';
import { findDefinition } from './formValues';

/** The form of an answer. Undefined when it has a field of an unknown kind: the answer's text then shows instead. */
export function findForm(actions: CopilotReplyAction[]) {
  const form = actions.find((action) => action.form || action.card)?.form;
  const isKnown = form?.fields?.every((field) => field.button ?? findDefinition(field));
  return form && (isKnown ?? true) ? form : undefined;
}
