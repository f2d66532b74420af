import { generateRequestId } from '../../../core/rest/generateRequestId';
import { CopilotFunction } from '../../../core/vocabulary/CopilotFunction';
import { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import { CopilotReplyActionType } from '../../../core/vocabulary/CopilotReplyActionType';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import {
  addHistoryItem,
  removeActionsFromHistoryItem,
  selectChatCopilot,
  updateHistoryItemPending,
} from '../state/chatCopilotSlice';
import { type CopilotHistoryItem, isOpen } from '../state/chatCopilotState';
import { type Step, sendMessage, sendWaitingMessages } from './conversation';
import type { CopilotActionableResponse, CopilotSendArgs } from './copilotRecords';
import type { FormContent } from './formRecords';

/** Asks in the topic's conversation. The buttons of an earlier answer go: somebody has made another choice. */
export function askAssistant(topic: CopilotTopic, message: Partial<CopilotSendArgs>): Step {
  return async (dispatch, getState) => {
    const { chatId = null, chatHistory = [] } = selectChatCopilot(getState()).topics[topic] ?? {};
    const responseWithActions = findActionableResponse(chatHistory);
    const requestId = nameRequest(chatHistory, { chatId, ...message });
    await dispatch(sendMessage({ topic, chatId, requestId, responseWithActions, ...message }));
  };
}

/** Sends what somebody has done in a form. The conversation shows `visibleContent` for it. */
export function sendForm(topic: CopilotTopic, formContent: FormContent, visibleContent: string): Step {
  return async (dispatch, getState) => {
    const { chatId = '', stepId, chatHistory = [] } = selectChatCopilot(getState()).topics[topic] ?? {};
    // While the answer is on its way, a second tap says nothing new.
    if (chatHistory.some(isOpen)) return;
    const message = { chatId, stepId, content: null, formContent, visibleContent };
    await dispatch(sendMessage({ topic, requestId: nameRequest(chatHistory, message), ...message }));
  };
}

/**
 * A message that repeats the last one, whose answer got lost, is the same request. It keeps its id, by which the server
 * knows it: a shift that has been published needn't be published twice.
 */
function nameRequest(history: CopilotHistoryItem[], message: Partial<CopilotSendArgs>) {
  const lost = history.at(-1)?.message;
  const isSame = lost && isDeepEqual(readContent(lost), readContent(message));
  return isSame ? lost.requestId : generateRequestId();
}

const readContent = ({ chatId, content, formContent }: Partial<CopilotSendArgs>) => [
  chatId,
  formContent ?? content,
];

/** Lets the assistant speak first, once in the life of a conversation. Later, it answers what is still waiting. */
export function resumeConversation(topic: CopilotTopic): Step {
  return async (dispatch, getState) => {
    const conversation = selectChatCopilot(getState()).topics[topic];
    const isNew = !conversation?.isFirstMessageReceived && !conversation?.chatHistory.length;
    if (!isNew) return dispatch(sendWaitingMessages(topic));
    const start = { type: CopilotReplyActionType.Function, function: CopilotFunction.Start };
    return dispatch(askAssistant(topic, { content: '$START', visible: false, actions: [start] }));
  };
}

/** Puts a question into the conversation whose answer is there already. */
export function addAnsweredQuestion(
  topic: CopilotTopic,
  { response, responseWithActions, ...message }: AnsweredQuestion,
): Step {
  return async (dispatch, getState) => {
    const chatId = selectChatCopilot(getState()).topics[topic]?.chatId;
    const requestId = generateRequestId();
    const { fieldName } = message;
    const answer = {
      status: CopilotMessageStatus.Success,
      fieldName,
      requestId,
      responseId: requestId,
      response,
    };
    dispatch(removeActionsFromHistoryItem(responseWithActions, topic));
    dispatch(addHistoryItem({ ...message, topic, chatId, requestId }, topic));
    dispatch(updateHistoryItemPending(answer, topic));
  };
}

interface AnsweredQuestion {
  content: string;
  response: string;
  fieldName?: string;
  responseWithActions: CopilotActionableResponse;
}

/** The oldest answer that has more than pictures to offer. */
function findActionableResponse(history: CopilotHistoryItem[]): CopilotActionableResponse | undefined {
  const response = history
    .map((item) => item.response)
    .find(({ actions }) => actions.some(({ type }) => type !== CopilotReplyActionType.Image));
  return (
    response && {
      responseId: response.id,
      isTitleResponse: response.isTitleResponse,
      actionTypes: response.actions.map(({ type }) => type),
    }
  );
}
