/*
 * Remembers which conversation is current and which channel is being edited. The two are separate
 * fields with a setter for each, so a caller that leaves both has to reset both.
 */
import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import type { ChatChannel } from '../chat/ChatService';

interface ConversationsState {
  currentConversationUrl: string | null;
  editingChannel: ChatChannel | null;
}

/**
 * Null stands for no conversation and no channel.
 */
const initialState: ConversationsState = { currentConversationUrl: null, editingChannel: null };

const set = fieldSetter<ConversationsState>();

export const conversationsSlice = createSlice({
  name: 'conversations',
  initialState,
  reducers: {
    setCurrentConversationUrl: set('currentConversationUrl'),
    setEditingChannel: set('editingChannel'),
  },
});

export const { setCurrentConversationUrl, setEditingChannel } = conversationsSlice.actions;
