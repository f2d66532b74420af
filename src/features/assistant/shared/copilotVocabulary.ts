import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';

/** Begins the id of every control of the assistant, by which product analytics knows it. */
export const COPILOT_ID_PREFIX = 'tavrin_interface_copilot';

/** The colour of the assistant's icons and spinners, and of what people write to it. */
export const COPILOT_COLOR = '#6570b3';

/** Questions and answers on generative AI. */
export const AI_HELP_URL: string | undefined = import.meta.env.VITE_AI_HELP_URL;

/** What somebody thinks of an answer, as the server takes it. */
export interface CopilotFeedback {
  /** 1 for a good answer, -1 for a bad one, 0 when the rating is withdrawn. */
  rating: number;
  /** -1 when it isn't, as with the two below. */
  helpful: number;
  honest: number;
  harmless: number;
  comment: string;
}

/** An untouched feedback form, and a rating that was withdrawn. */
export const COPILOT_FEEDBACK_DEFAULTS: CopilotFeedback = {
  rating: 0,
  helpful: 0,
  honest: 0,
  harmless: 0,
  comment: '',
};

/** The chats of these topics start afresh at every opening, and stand beside the page on the console. */
export const inSituCopilotChats: CopilotTopic[] = [
  CopilotTopic.InSituSchedule,
  CopilotTopic.ShiftEditAssistant,
];

/** With this answer the assistant ends the chat. */
export const END_MARKER = '$END';
