import { createActionCreator } from '../../../core/store/createActionCreator';
import { mergeState } from '../../../core/store/mergeState';

/** What the details pane shows. */
export enum MessengerView {
  Conversation = 'Conversation',
  ConversationCreating = 'ConversationCreating',
  ConversationEditing = 'ConversationEditing',
  Announcement = 'Announcement',
  AnnouncementCreating = 'AnnouncementCreating',
  AnnouncementEditing = 'AnnouncementEditing',
  SurveyCreating = 'Survey',
  Empty = 'Empty',
}

/** What the list panel shows. */
export enum MessengerTab {
  Messages = 'Chat',
  Announcements = 'Announcements',
}

export const initialChat = { view: MessengerView.Empty, tab: MessengerTab.Announcements };

export const setMessengerView = createActionCreator((view: MessengerView) => ({
  type: 'SET_VIEW',
  payload: { view },
}));

export const setMessengerTab = createActionCreator((tab: MessengerTab) => ({
  type: 'SET_TAB',
  payload: { tab },
}));

export function reduceChat(state: typeof initialChat, action: unknown) {
  if (setMessengerView.match(action) || setMessengerTab.match(action)) {
    return mergeState(state, action.payload);
  }
  return state;
}
