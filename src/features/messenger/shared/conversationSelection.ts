/*
 * Reads and sets the open conversation and the channel being edited, both kept in the
 * conversations slice. The reading hooks redraw on any change to that slice, while the setters
 * need only `dispatch`. Null clears either selection.
 */
import { useCallback } from 'react';
import type { ChatChannel } from '../chat/ChatService';
import { setCurrentConversationUrl, setEditingChannel } from '../state/conversationsState';
import { useConversationsState, useMessengerDispatch } from './MessengerStateProvider';

export const useCurrentConversationUrl = () => useConversationsState().currentConversationUrl;

export function useSetCurrentConversationUrl() {
  const dispatch = useMessengerDispatch();
  return useCallback((url: string | null) => dispatch(setCurrentConversationUrl(url)), [dispatch]);
}

export const useEditingChannel = () => useConversationsState().editingChannel;

export function useSetEditingChannel() {
  const dispatch = useMessengerDispatch();
  return useCallback((channel: ChatChannel | null) => dispatch(setEditingChannel(channel)), [dispatch]);
}
