import type { Slice, UnknownAction } from '@reduxjs/toolkit';
import { createContext, type ReactNode, useCallback, useContext, useMemo, useReducer } from 'react';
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

interface SharedState<State> {
  state: State;
  dispatch: (action: UnknownAction) => void;
}

const createSliceContext = <State,>({ getInitialState }: Slice<State>) =>
  createContext<SharedState<State>>({ state: getInitialState(), dispatch: () => {} });

const ChatContext = createSliceContext(chatSlice);
const ConversationsContext = createSliceContext(conversationsSlice);
const ParticipantsContext = createSliceContext(participantsSlice);
const AnnouncementsContext = createSliceContext(announcementsSlice);

/**
 * What the screens of a messenger share for as long as it is open. Each slice has a context of its own, so that a
 * change to one redraws only what reads it.
 */
export function MessengerStateProvider({ children }: { children: ReactNode }) {
  return (
    <ChatContext value={useSlice(chatSlice)}>
      <ConversationsContext value={useSlice(conversationsSlice)}>
        <ParticipantsContext value={useSlice(participantsSlice)}>
          <AnnouncementsContext value={useSlice(announcementsSlice)}>{children}</AnnouncementsContext>
        </ParticipantsContext>
      </ConversationsContext>
    </ChatContext>
  );
}

function useSlice<State>({ reducer, getInitialState }: Slice<State>): SharedState<State> {
  const [state, dispatch] = useReducer(reducer, undefined, getInitialState);
  return useMemo(() => ({ state, dispatch }), [state]);
}

export const useConversationsState = () => useContext(ConversationsContext);
export const useParticipantsState = () => useContext(ParticipantsContext);
export const useAnnouncementsState = () => useContext(AnnouncementsContext);

export const useMessengerView = () => useContext(ChatContext).state.view;
export const useMessengerTab = () => useContext(ChatContext).state.tab;

export function useSetMessengerView() {
  const { dispatch } = useContext(ChatContext);
  return useCallback((view: MessengerView) => dispatch(setMessengerView(view)), [dispatch]);
}

export function useSetMessengerTab() {
  const { dispatch } = useContext(ChatContext);
  return useCallback((tab: MessengerTab) => dispatch(setMessengerTab(tab)), [dispatch]);
}
