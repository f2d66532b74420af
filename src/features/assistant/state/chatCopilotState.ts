import { generateRequestId } from '../../../core/rest/generateRequestId';
import { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import { CopilotRate } from '../../../core/vocabulary/CopilotRate';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import type { CopilotChatContext, CopilotReplyAction, CopilotSendArgs } from '../api/copilotRecords';

export interface ChatCopilotState {
  currentTopic: CopilotTopic;
  /** The week and the shift that the host opened the assistant for. */
  startOfWeek?: string | null;
  endOfWeek?: string | null;
  shiftId?: string | null;
  /** Every topic that was ever opened. They outlive the screen. */
  topics: Partial<Record<CopilotTopic, CopilotTopicState>>;
  /** The last answer asked for it. */
  shouldHideInputBox: boolean;
}

/** One topic's conversation. */
export interface CopilotTopicState {
  /** The server's session. */
  chatId: string | null;
  /** The sessions of conversations about single form fields. */
  fieldChatId: Record<string, string | null>;
  stepId: string | null;
  /** The name of the sign-in during which the server's session began. */
  userSessionIdChat: string | null;
  /** What the server was told when its session began. */
  chatContext: CopilotChatContext | null;
  /** Oldest first. */
  chatHistory: CopilotHistoryItem[];
  /** Null while the chat is closed; false when there is no session to be had. */
  shouldShowChatCopilotContent: boolean | null;
  isFirstMessageReceived: boolean;
  isStreamResponseEnabled: boolean;
}

/** A message and its answer. */
export interface CopilotHistoryItem {
  id: string;
  chatId?: string | null;
  /** Belongs to a conversation about this form field, not to the main one. */
  fieldName?: string;
  status: CopilotMessageStatus;
  request: { id: string; content: string | null; visible: boolean; actions: CopilotReplyAction[] };
  response: {
    id: string;
    content: string | null;
    format: string;
    rate: CopilotRate;
    visible: boolean;
    isTitleResponse: boolean;
    actions: CopilotReplyAction[];
  };
  /** The message as it was sent, for as long as it may have to be sent again. */
  message?: CopilotSendArgs;
}

export const createTopicState = (): CopilotTopicState => ({
  chatId: null,
  fieldChatId: {},
  stepId: null,
  userSessionIdChat: null,
  chatContext: null,
  chatHistory: [],
  shouldShowChatCopilotContent: null,
  isFirstMessageReceived: false,
  isStreamResponseEnabled: false,
});

export function createHistoryItem(message: CopilotSendArgs): CopilotHistoryItem {
  const {
    requestId,
    chatId,
    fieldName,
    content = null,
    visibleContent,
    visible = true,
    actions = [],
  } = message;
  return {
    id: generateRequestId(),
    chatId,
    fieldName,
    status: CopilotMessageStatus.Pending,
    request: { id: requestId, content: visibleContent ?? content, visible, actions },
    response: {
      id: requestId,
      content: null,
      format: 'text',
      rate: CopilotRate.Default,
      visible: true,
      isTitleResponse: true,
      actions: [],
    },
    message,
  };
}

/** Whether an answer is still to come, or coming. */
export const isOpen = ({ status }: CopilotHistoryItem) =>
  status === CopilotMessageStatus.Pending || status === CopilotMessageStatus.Outputing;

/** The answer that counts: no later one of the main conversation has taken its place, and a failure is none. */
export const findCurrent = (history: CopilotHistoryItem[] = []) =>
  history.findLast((item) => !item.fieldName && !isOpen(item) && item.status !== CopilotMessageStatus.Error);
