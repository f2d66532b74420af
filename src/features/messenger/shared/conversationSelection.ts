import { useCallback } from 'react';
import type { ChatChannel } from '../chat/ChatService';
import { setCurrentConversationUrl, setEditingChannel } from '../state/conversationsState';
import { useConversationsState } from './MessengerStateProvider';

export const useCurrentConversationUrl = () => useConversationsState().state.currentConversationUrl;

export function useSetCurrentConversationUrl() {
  const { dispatch } = useConversationsState();
  return useCallback((url: string | null) => dispatch(setCurrentConversationUrl(url)), [dispatch]);
}

export const useEditingChannel = () => useConversationsState().state.editingChannel;

export function useSetEditingChannel() {
  const { dispatch } = useConversationsState();
  return useCallback((channel: ChatChannel | null) => dispatch(setEditingChannel(channel)), [dispatch]);
}
