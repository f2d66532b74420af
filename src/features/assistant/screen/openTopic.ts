import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import type { Step } from '../api/conversation';
import { conversationApi } from '../api/conversationApi';
import type { CopilotOpening } from '../events';
import { inSituCopilotChats } from '../shared/copilotVocabulary';
import {
  selectChatCopilot,
  setCurrentTopic,
  setEndOfWeek,
  setInitialTopicData,
  setShiftId,
  setShouldShowChatCopilotContent,
  setStartOfWeek,
  setStreamResponseEnabled,
} from '../state/chatCopilotSlice';
import type { CopilotTopicState } from '../state/chatCopilotState';

/** Opens a topic. Its conversation goes on, unless it is about what is on the page: then it begins afresh. */
export function openTopic({ topic, startOfWeek, endOfWeek, shiftId }: CopilotOpening): Step<void> {
  return (dispatch, getState) => {
    const isNew =
      inSituCopilotChats.includes(topic) || !isIntact(selectChatCopilot(getState()).topics[topic]);
    if (isNew) dispatch(setInitialTopicData(topic));
    dispatch(setCurrentTopic(topic));
    dispatch(setStartOfWeek(startOfWeek));
    dispatch(setEndOfWeek(endOfWeek));
    dispatch(setShiftId(shiftId));
    dispatch(showTopic(topic));
  };
}

/** Begins the open topic's conversation anew, with a session of its own. */
export function restartTopic(): Step<void> {
  return (dispatch, getState) => {
    const { currentTopic: topic } = selectChatCopilot(getState());
    dispatch(dropConversation(topic));
    dispatch(showTopic(topic));
  };
}

const showTopic =
  (topic: CopilotTopic): Step<void> =>
  (dispatch) => {
    dispatch(setStreamResponseEnabled(topic === CopilotTopic.InSituSchedule));
    dispatch(setShouldShowChatCopilotContent(true));
  };

/** An earlier version of the chat may have stored something else. */
const isIntact = (topic?: Partial<CopilotTopicState> | null) =>
  Array.isArray(topic?.chatHistory) &&
  topic.chatHistory.every((item) => item?.request && Array.isArray(item.response?.actions));

/** Throws away the open topic's conversation when it is about what was on the page. */
export function dropInSituConversation(): Step<void> {
  return (dispatch, getState) => {
    const { currentTopic: topic } = selectChatCopilot(getState());
    if (inSituCopilotChats.includes(topic)) dispatch(dropConversation(topic));
  };
}

/** Ends a conversation here and on the server. */
function dropConversation(topic: CopilotTopic): Step<void> {
  return (dispatch, getState) => {
    const chatId = selectChatCopilot(getState()).topics[topic]?.chatId;
    if (!chatId) return;
    dispatch(conversationApi.endpoints.chatDelete.initiate({ chatId, topic }, { track: false }));
    dispatch(setInitialTopicData(topic));
  };
}
