/*
 * Keeps the assistant's conversations in the Redux store, one state for each topic, beside the
 * values they share. A topic has to be set up with setInitialTopicData first; until then, changes
 * meant for it do nothing. A sent message joins the history through addHistoryItem, and
 * updateHistoryItemPending fills in the answer while the exchange is open. Until that is settled,
 * findAwaited finds the exchange by its request id.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import type { RootState } from '../../../core/store/rootState';
import type { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import type { CopilotRate } from '../../../core/vocabulary/CopilotRate';
import { CopilotReplyActionType } from '../../../core/vocabulary/CopilotReplyActionType';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import type {
  CopilotActionableResponse,
  CopilotReply,
  CopilotReplyAction,
  CopilotSendArgs,
} from '../api/copilotRecords';
import {
  type ChatCopilotState,
  type CopilotTopicState,
  createHistoryItem,
  createTopicState,
  findCurrent,
  isOpen,
} from './chatCopilotState';

const initialState: ChatCopilotState = {
  currentTopic: CopilotTopic.Default,
  startOfWeek: null,
  endOfWeek: null,
  shiftId: null,
  topics: {},
  shouldHideInputBox: false,
};

const set = fieldSetter<ChatCopilotState>();

/** Changes the open topic, or the one that is named beside the payload: an answer may come when another one is open. */
function ofTopic<Payload>(
  change: (topic: CopilotTopicState, payload: Payload, state: ChatCopilotState) => void,
) {
  // createSlice takes such a pair: prepare turns the two arguments of the action creator into
  // payload and meta, which the reducer reads. So setStepId(id, CopilotTopic.Schedule) changes
  // Schedule whatever is open, while setStepId(id) leaves meta.topic undefined and falls back to
  // currentTopic.
  return {
    reducer(
      state: ChatCopilotState,
      { payload, meta }: PayloadAction<Payload, string, { topic?: CopilotTopic } | undefined>,
    ) {
      const topic = state.topics[meta?.topic ?? state.currentTopic];
      // An answer for a topic that has no state is dropped here instead of creating a half-filled
      // one. The topic is an Immer draft, so the change may write to it directly.
      if (topic) change(topic, payload, state);
    },
    prepare: (payload: Payload, topic?: CopilotTopic) => ({ payload, meta: { topic } }),
  };
}

/**
 * Typed by the field, so each action accepts only what its own field can hold.
 */
const setOfTopic = <Field extends keyof CopilotTopicState>(field: Field) =>
  ofTopic<CopilotTopicState[Field]>((topic, value) => {
    topic[field] = value;
  });

/** What completes an exchange. A field that is absent keeps its value. */
interface ExchangeUpdate extends CopilotReply {
  status: CopilotMessageStatus;
  fieldName?: string;
  /** The answer got lost: nobody knows what came of the message. */
  isUnsettled?: boolean;
}

export const chatCopilotSlice = createSlice({
  name: 'chatCopilot',
  initialState,
  reducers: {
    setCurrentTopic(state, { payload }: PayloadAction<CopilotTopic>) {
      state.currentTopic = payload;
      // What the last answer of another topic asked for doesn't count here.
      state.shouldHideInputBox = false;
    },
    setInitialTopicData(state, { payload }: PayloadAction<CopilotTopic>) {
      // Replaces the whole state of a topic that already has one, its history included.
      state.topics[payload] = createTopicState();
    },
    setStartOfWeek: set('startOfWeek'),
    setEndOfWeek: set('endOfWeek'),
    setShiftId: set('shiftId'),
    setChatId: ofTopic<{ chatId: string | null; fieldName?: string }>((topic, { chatId, fieldName }) => {
      // A named field has a chat id of its own, so its conversation doesn't continue the main one.
      // Without a name the id belongs to the main conversation.
      if (fieldName) topic.fieldChatId[fieldName] = chatId;
      else topic.chatId = chatId;
    }),
    setStepId: setOfTopic('stepId'),
    setUserSessionIdChat: setOfTopic('userSessionIdChat'),
    setChatContext: setOfTopic('chatContext'),
    setShouldShowChatCopilotContent: setOfTopic('shouldShowChatCopilotContent'),
    setStreamResponseEnabled: setOfTopic('isStreamResponseEnabled'),
    updateIsFirstMessageReceived: ofTopic<void>((topic) => {
      topic.isFirstMessageReceived = true;
    }),
    clearChat: ofTopic<void>((topic) => {
      // Just these five fields return to their first values, taken from a fresh state. The rest
      // stays, such as fieldChatId, isFirstMessageReceived and the streaming setting.
      const { chatId, stepId, userSessionIdChat, chatContext, chatHistory } = createTopicState();
      Object.assign(topic, { chatId, stepId, userSessionIdChat, chatContext, chatHistory });
    }),
    addHistoryItem: ofTopic<CopilotSendArgs>((topic, message) => {
      topic.chatHistory.push(createHistoryItem(message));
    }),
    /** Completes every open exchange of the field, or of the main conversation. */
    updateHistoryItemPending: ofTopic<ExchangeUpdate>((topic, update, state) => {
      // The null matters: an update without a response clears the content, unless a card brings a
      // title, whereas an absent format or id leaves the former one in place.
      const { status, fieldName, requestId, responseId, response = null, format, actions } = update;
      // A card counts only as the first action; further down the list it has no influence on the
      // title or the input box.
      const card = actions?.[0]?.type === CopilotReplyActionType.Card ? actions[0].card : undefined;
      // Both sides are the same Immer draft only if the answer belongs to the open topic, so a
      // late answer elsewhere doesn't touch the input box on the screen. An answer without a card
      // brings the box back.
      if (topic === state.topics[state.currentTopic]) state.shouldHideInputBox = card?.suppressInput === true;
      for (const item of topic.chatHistory) {
        // For the main conversation both names are undefined and therefore equal, so exchanges of
        // a named field are passed over, and the other way round.
        if (!isOpen(item) || item.fieldName !== fieldName) continue;
        item.status = status;
        // findAwaited searches by this id, so an exchange that stays open is found under the new
        // one from here on.
        item.request.id = requestId ?? item.request.id;
        // An empty card title gives way to the response because of the ||, while the ?? below lets
        // a false isTitleResponse through.
        Object.assign(item.response, {
          id: responseId ?? item.response.id,
          content: card?.title || response,
          format: format ?? item.response.format,
          isTitleResponse: card?.isTitleResponse ?? item.response.isTitleResponse,
          actions: actions ?? item.response.actions,
        });
        // Asked again because the new status may leave the exchange open. A settled exchange no
        // longer needs its message; an unsettled one keeps it.
        if (!isOpen(item) && !update.isUnsettled) delete item.message;
      }
    }),
    /** Changes the form that is open, also when a failure stands below it. */
    updateLastHistoryFormActions: ofTopic<{ actions?: CopilotReplyAction[] }>((topic, { actions = [] }) => {
      const current = findCurrent(topic.chatHistory);
      // An update without actions empties the list.
      if (current) current.response.actions = actions;
    }),
    updateHistoryItemRate: ofTopic<{ id: string; rate: CopilotRate }>((topic, { id, rate }) => {
      // Each exchange with this id gets the rate, unlike the removal of actions below, which picks
      // one.
      for (const { response } of topic.chatHistory) if (response.id === id) response.rate = rate;
    }),
    removeActionsFromHistoryItem: ofTopic<CopilotActionableResponse>((topic, actionable) => {
      const { responseId, isTitleResponse, actionTypes } = actionable;
      // The last one: a message that was sent once more has the id of the first try.
      const response = topic.chatHistory.findLast((item) => item.response.id === responseId)?.response;
      if (!response) return;
      // Removal goes by type: with actionTypes holding one of two types present, all actions of
      // that type go and the others stay.
      response.actions = response.actions.filter(({ type }) => !actionTypes.includes(type));
      // Hides the response even if some of its actions are left; a title response stays in view.
      if (!isTitleResponse) response.visible = false;
    }),
  },
});

export const selectChatCopilot = joinStore(chatCopilotSlice);

export const {
  setCurrentTopic,
  setInitialTopicData,
  setStartOfWeek,
  setEndOfWeek,
  setShiftId,
  setChatId,
  setStepId,
  setUserSessionIdChat,
  setChatContext,
  setShouldShowChatCopilotContent,
  setStreamResponseEnabled,
  updateIsFirstMessageReceived,
  clearChat,
  addHistoryItem,
  updateHistoryItemPending,
  updateLastHistoryFormActions,
  updateHistoryItemRate,
  removeActionsFromHistoryItem,
} = chatCopilotSlice.actions;

/** The exchange that waits for the answer to this message. Undefined once its conversation has been thrown away. */
export const findAwaited = (
  state: RootState,
  { topic, requestId }: Pick<CopilotSendArgs, 'topic' | 'requestId'>,
) =>
  selectChatCopilot(state).topics[topic]?.chatHistory.find(
    (item) => isOpen(item) && item.request.id === requestId,
  );
