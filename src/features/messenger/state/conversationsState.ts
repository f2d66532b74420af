import { createActionCreator } from '../../../core/store/createActionCreator';
import { mergeState } from '../../../core/store/mergeState';
import type { ChatChannel } from '../chat/ChatService';

export interface ConversationsState {
  currentConversationUrl: string | null;
  editingChannel: ChatChannel | null;
  /** Channel addresses in the order in which they are shown. */
  list: string[];
  entities: Record<string, ChatChannel>;
}

export const initialConversations: ConversationsState = {
  currentConversationUrl: null,
  editingChannel: null,
  list: [],
  entities: {},
};

export const addConversations = createActionCreator(
  (list: string[], entities: Record<string, ChatChannel>) => ({ type: 'ADD', payload: { list, entities } }),
);

export const setCurrentConversationUrl = createActionCreator((currentConversationUrl: string | null) => ({
  type: 'SET_CURRENT_CONVERSATION_URL',
  payload: { currentConversationUrl },
}));

export const setEditingChannel = createActionCreator((editingChannel: ChatChannel | null) => ({
  type: 'SET_EDITING_CHANNEL',
  payload: { editingChannel },
}));

export function reduceConversations(state: ConversationsState, action: unknown): ConversationsState {
  if (addConversations.match(action)) {
    const { list, entities } = action.payload;
    return mergeState(state, { list: [...state.list, ...list], entities });
  }
  if (setCurrentConversationUrl.match(action)) return { ...state, ...action.payload };
  // Replaced whole: what the channel edited before had must not show in this one.
  if (setEditingChannel.match(action)) return { ...state, ...action.payload };
  return state;
}
