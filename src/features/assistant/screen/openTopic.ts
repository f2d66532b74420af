import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { conversationApi } from '../api/conversationApi';
import type { CopilotOpening } from '../events';
import { inSituCopilotChats } from '../shared/copilotVocabulary';
import {
  setCurrentTopic,
  setEndOfWeek,
  setInitialTopicData,
  setShiftId,
  setShouldShowChatCopilotContent,
  setStartOfWeek,
  setStreamResponseEnabled,
} from '../state/chatCopilotSlice';

type Step = (dispatch: StoreDispatch, getState: () => RootState) => void;

/** Turns to a topic: where its conversation stopped, or afresh for those that belong to what is on the page. */
export function openTopic({ topic, startOfWeek, endOfWeek, shiftId }: CopilotOpening): Step {
  return (dispatch, getState) => {
    const isNew = inSituCopilotChats.includes(topic) || !getState().chatCopilot.topics[topic];
    if (isNew) dispatch(setInitialTopicData(topic));
    dispatch(setCurrentTopic(topic));
    dispatch(setStartOfWeek(startOfWeek));
    dispatch(setEndOfWeek(endOfWeek));
    dispatch(setShiftId(shiftId));
    dispatch(setStreamResponseEnabled(topic === CopilotTopic.InSituSchedule));
    dispatch(setShouldShowChatCopilotContent(true));
  };
}

/** Throws away the conversation of a topic that belongs to what was on the page, here and on the server. */
export function dropInSituConversation(): Step {
  return (dispatch, getState) => {
    const { currentTopic: topic, topics } = getState().chatCopilot;
    const chatId = topics[topic]?.chatId;
    if (!chatId || !inSituCopilotChats.includes(topic)) return;
    dispatch(conversationApi.endpoints.chatDelete.initiate({ chatId, topic }, { track: false }));
    dispatch(setInitialTopicData(topic));
  };
}
