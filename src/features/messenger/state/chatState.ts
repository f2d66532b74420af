/*
 * Keeps two things in the store: what the messenger's details pane shows and which tab its list
 * panel is on. Both reducers come from one setter factory that is bound to the state type, and the
 * actions exported at the end are the way for screens to change these fields.
 */
import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';

/** What the details pane shows. */
export enum MessengerView {
  Conversation = 'Conversation',
  ConversationCreating = 'ConversationCreating',
  ConversationEditing = 'ConversationEditing',
  Announcement = 'Announcement',
  AnnouncementCreating = 'AnnouncementCreating',
  AnnouncementEditing = 'AnnouncementEditing',
  /**
   * The stored value is 'Survey', not the member's name, so compare with the enum and not with a
   * typed-out string.
   */
  SurveyCreating = 'Survey',
  Empty = 'Empty',
}

/** What the list panel shows. */
export enum MessengerTab {
  Messages = 'Chat',
  Announcements = 'Announcements',
}

interface ChatState {
  view: MessengerView;
  tab: MessengerTab;
}

/**
 * The pane starts empty, with the announcements tab chosen.
 */
const initialState: ChatState = { view: MessengerView.Empty, tab: MessengerTab.Announcements };

const set = fieldSetter<ChatState>();

export const chatSlice = createSlice({
  name: 'chat',
  initialState,
  reducers: { setMessengerView: set('view'), setMessengerTab: set('tab') },
});

export const { setMessengerView, setMessengerTab } = chatSlice.actions;
