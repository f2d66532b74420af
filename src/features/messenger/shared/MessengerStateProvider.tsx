import { createContext, type ReactNode, useCallback, useContext, useMemo, useReducer } from 'react';
import { initialAnnouncements, reduceAnnouncements } from '../state/announcementsState';
import {
  initialChat,
  type MessengerTab,
  type MessengerView,
  reduceChat,
  setMessengerTab,
  setMessengerView,
} from '../state/chatState';
import { initialConversations, reduceConversations } from '../state/conversationsState';
import { initialParticipants, reduceParticipants } from '../state/participantsState';

interface Slice<State> {
  state: State;
  dispatch: (action: unknown) => void;
}

const withoutProvider = <State,>(state: State): Slice<State> => ({ state, dispatch: () => {} });

const ChatContext = createContext(withoutProvider(initialChat));
const ConversationsContext = createContext(withoutProvider(initialConversations));
const ParticipantsContext = createContext(withoutProvider(initialParticipants));
const AnnouncementsContext = createContext(withoutProvider(initialAnnouncements));

/**
 * What the screens of a messenger share for as long as it is open. Each slice has a context of its own, so that a
 * change to one redraws only what reads it.
 */
export function MessengerStateProvider({ children }: { children: ReactNode }) {
  return (
    <ChatContext value={useSlice(reduceChat, initialChat)}>
      <ConversationsContext value={useSlice(reduceConversations, initialConversations)}>
        <ParticipantsContext value={useSlice(reduceParticipants, initialParticipants)}>
          <AnnouncementsContext value={useSlice(reduceAnnouncements, initialAnnouncements)}>
            {children}
          </AnnouncementsContext>
        </ParticipantsContext>
      </ConversationsContext>
    </ChatContext>
  );
}

function useSlice<State>(reduce: (state: State, action: unknown) => State, initial: State): Slice<State> {
  const [state, dispatch] = useReducer(reduce, initial);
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
