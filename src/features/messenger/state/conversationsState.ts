import { createActionCreator } from '../../../core/store/createActionCreator';
import type { ChatChannel } from '../chat/ChatService';

export interface ConversationsState {
  currentConversationUrl: string | null;
  editingChannel: ChatChannel | null;
}

export const initialConversations: ConversationsState = {
  currentConversationUrl: null,
  editingChannel: null,
};

export const setCurrentConversationUrl = createActionCreator((currentConversationUrl: string | null) => ({
  type: 'SET_CURRENT_CONVERSATION_URL',
  payload: { currentConversationUrl },
}));

export const setEditingChannel = createActionCreator((editingChannel: ChatChannel | null) => ({
  type: 'SET_EDITING_CHANNEL',
  payload: { editingChannel },
}));

export function reduceConversations(state: ConversationsState, action: unknown): ConversationsState {
  const isKnown = setCurrentConversationUrl.match(action) || setEditingChannel.match(action);
  return isKnown ? { ...state, ...action.payload } : state;
}
