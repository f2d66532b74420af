import type { CopilotCardBodyType } from '../../../core/vocabulary/CopilotCardBodyType';
import type { CopilotFunction } from '../../../core/vocabulary/CopilotFunction';
import type { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import type { CopilotReplyActionType } from '../../../core/vocabulary/CopilotReplyActionType';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import type { ChatContext } from '../shared/buildChatContext';
import type { CopilotForm, FormContent } from './formRecords';

/** An answer of the assistant: the whole of a plain one, the closing record of a streamed one. */
export interface CopilotReply {
  requestId?: string;
  /** Names the answer when somebody rates it. */
  responseId?: string;
  /** Markdown. */
  response?: string;
  format?: string;
  /** Where the conversation stands. Forms send it back. */
  stepId?: string | null;
  status?: CopilotMessageStatus;
  actions?: CopilotReplyAction[];
}

/** Something that an answer shows or does beside its text. `type` tells which of the other fields is filled. */
export interface CopilotReplyAction {
  type: CopilotReplyActionType;
  /** What a button sends. */
  prompt?: Partial<CopilotSendArgs>;
  function?: CopilotFunction;
  /** An answer that is there already. */
  response?: string;
  /** A text for the input. */
  input?: string;
  card?: CopilotCard;
  image?: CopilotImage;
  refresh?: { entities?: string[]; attributes?: unknown };
  form?: CopilotForm;
}

export interface CopilotCard {
  /** Takes the place of the answer's text. */
  title?: string;
  isTitleResponse?: boolean;
  /** Hides the input until the next answer. */
  suppressInput?: boolean;
  body?: { type: CopilotCardBodyType; buttonGroup?: { text: string; action: CopilotReplyAction }[] };
}

export interface CopilotImage {
  imageUrl: string;
  /** Plain text. */
  header?: string;
  /** Markdown. */
  footer?: string;
}

/** The actions of an earlier answer that go once somebody has made another choice. */
export interface CopilotActionableResponse {
  responseId: string;
  /** False: the whole answer goes. */
  isTitleResponse: boolean;
  actionTypes: CopilotReplyActionType[];
}

/** A message to the assistant. */
export interface CopilotSendArgs {
  topic: CopilotTopic;
  chatId?: string | null;
  /** A new one for each message. */
  requestId: string;
  stepId?: string | null;
  content?: string | null;
  /** Sent in place of `content`. */
  formContent?: FormContent;
  /** What the conversation shows in place of `content`. */
  visibleContent?: string;
  /** False keeps the message out of the conversation, but not its answer. */
  visible?: boolean;
  actions?: CopilotReplyAction[];
  attributes?: unknown;
  /** Belongs to a conversation about this form field, not to the main one. */
  fieldName?: string;
  responseWithActions?: CopilotActionableResponse;
  /** The buttons that disappear with this message. When it fails, they are back: some topics have no input. */
  choices?: CopilotReplyAction[];
  /** It was sent before, in a session that had expired. */
  isSentAgain?: boolean;
}

/** What a session of the chat begins with. */
export interface CopilotChatContext extends ChatContext {
  preferredLocations: unknown[];
  /** The version of the business's settings for the assistant. */
  configTemplateInstanceId: string;
  weekStart: string;
  weekEnd: string;
  shiftId: string | null;
}
