/** A form in an answer of the assistant. */
export interface CopilotForm {
  /** Markdown. */
  prompt?: string;
  fields?: CopilotFormField[];
  /** "formOperation" is "create" for something new; "hasUnpublishedChanges" asks before the chat closes. */
  attributes?: ({ name: string; value: unknown } | null)[] | null;
}

/** `type` tells which of the records is filled. */
export interface CopilotFormField {
  type: string;
  /** A change asks the server for the form anew. */
  refreshFormOnChange?: boolean;
  button?: { name: string; label: string };
  input?: InputDefinition;
  select?: ChoiceDefinition;
  radio?: ChoiceDefinition;
  checkbox?: ChoiceDefinition;
  toggle?: { name: string; label?: string; value?: boolean };
}

export interface InputDefinition {
  name: string;
  label?: string;
  /** "date", "time" or a type of HTML inputs. */
  type?: string;
  value?: string | number | null;
  min?: string | number;
  max?: string | number;
  minlength?: number;
  maxlength?: number;
  step?: string | number;
  readonly?: boolean;
  required?: boolean;
  placeholder?: string;
  asTextarea?: boolean;
  /** Only times that may lie on the next day have it: 1 says that this one does. */
  dayOffset?: number;
}

export interface ChoiceDefinition {
  name: string;
  label?: string;
  value?: string | number | boolean | null;
  options?: { label: string; value: string | number }[];
}

/** The buttons that submit a form. */
export const SUBMITTING = ['submit', 'confirmPublish', 'submitWithDefault'];

/** What a form sends back. */
export interface FormContent {
  /** The pressed button, for a press. */
  button?: string;
  /** The changed field, for a refresh. */
  fieldName?: string;
  formData: Record<string, unknown>;
}
