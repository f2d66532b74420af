/*
 * Keeps the messenger's state in one reducer built from four slices and hands it out through
 * contexts. Components read a part with its hook and change it by dispatching slice actions,
 * directly or through the setter hooks. The state lives in the provider, so it starts afresh with
 * each mount.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { createContext, type ReactNode, useCallback, useContext, useReducer } from 'react';
import { announcementsSlice } from '../state/announcementsState';
import {
  chatSlice,
  type MessengerTab,
  type MessengerView,
  setMessengerTab,
  setMessengerView,
} from '../state/chatState';
import { conversationsSlice } from '../state/conversationsState';
import { participantsSlice } from '../state/participantsState';

const reducer = combineReducers({
  chat: chatSlice.reducer,
  conversations: conversationsSlice.reducer,
  participants: participantsSlice.reducer,
  announcements: announcementsSlice.reducer,
});

/**
 * With no state given, each slice answers with its own initial state, which serves the provider
 * and the context defaults alike.
 */
const initialState = reducer(undefined, { type: 'start' });

const ViewContext = createContext(initialState.chat.view);
const TabContext = createContext(initialState.chat.tab);
const ConversationsContext = createContext(initialState.conversations);
const ParticipantsContext = createContext(initialState.participants);
const AnnouncementsContext = createContext(initialState.announcements);
/**
 * Outside a provider an action vanishes without an error, and the reading hooks go on giving the
 * initial state.
 */
const DispatchContext = createContext<(action: UnknownAction) => void>(() => {});

/**
 * Holds what the screens of a messenger share for as long as it is open. Each part has a context of its own, so that a
 * change to one redraws only what reads it, and nothing that only makes changes.
 */
export function MessengerStateProvider({ children }: { children: ReactNode }) {
  // `combineReducers` keeps the object of a slice that didn't change, so an action for the chat
  // leaves the value of `ConversationsContext` the same. `dispatch` stays the same for the whole
  // life of the provider.
  const [state, dispatch] = useReducer(reducer, initialState);
  return (
    <DispatchContext value={dispatch}>
      <ViewContext value={state.chat.view}>
        <TabContext value={state.chat.tab}>
          <ConversationsContext value={state.conversations}>
            <ParticipantsContext value={state.participants}>
              <AnnouncementsContext value={state.announcements}>{children}</AnnouncementsContext>
            </ParticipantsContext>
          </ConversationsContext>
        </TabContext>
      </ViewContext>
    </DispatchContext>
  );
}

export const useMessengerDispatch = () => useContext(DispatchContext);

export const useConversationsState = () => useContext(ConversationsContext);
export const useParticipantsState = () => useContext(ParticipantsContext);
export const useAnnouncementsState = () => useContext(AnnouncementsContext);

export const useMessengerView = () => useContext(ViewContext);
export const useMessengerTab = () => useContext(TabContext);

/**
 * The setter keeps its identity between renders, so it can stand in dependency lists without
 * setting off effects again.
 */
export function useSetMessengerView() {
  const dispatch = useMessengerDispatch();
  return useCallback((view: MessengerView) => dispatch(setMessengerView(view)), [dispatch]);
}

export function useSetMessengerTab() {
  const dispatch = useMessengerDispatch();
  return useCallback((tab: MessengerTab) => dispatch(setMessengerTab(tab)), [dispatch]);
}
