import type { CopilotReplyAction } from '../api/copilotRecords';
import { findDefinition } from './formValues';

/** The form of an answer. Nothing when it has a field of a kind that nobody knows here: then the answer's text counts. */
export function findForm(actions: CopilotReplyAction[]) {
  const form = actions.find((action) => action.form || action.card)?.form;
  const isKnown = form?.fields?.every((field) => field.button ?? findDefinition(field));
  return form && (isKnown ?? true) ? form : undefined;
}
