/*
 * Brings the people of conversations from the REST API into the messenger's state and reads them
 * back. Chat user ids are turned into member ids before loading and before a single person is
 * looked up, because the people are kept under their member ids.
 */
import { useCallback, useMemo } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { useMessengerDispatch, useParticipantsState } from '../shared/MessengerStateProvider';
import { toMemberId } from '../shared/messengerUserId';
import { type ChatParticipant, setParticipants } from '../state/participantsState';
import { loadRecipients } from './recipientCalls';

/** Loads the people of a conversation into the messenger's state. Never fails, but tells whether it worked. */
export function useLoadChannelParticipants() {
  const { quietApi } = useAppContext();
  const dispatch = useMessengerDispatch();
  return useCallback(
    async (conversationUrl: string, chatUserIds: string[]) => {
      // Nobody to load counts as success; otherwise a caller that tries again after false, such as
      // useLoadMembers, would go on for an empty conversation.
      if (!chatUserIds.length) return true;
      try {
        const people = await loadRecipients(quietApi, chatUserIds.map(toMemberId));
        dispatch(setParticipants({ conversationUrl, people }));
        return true;
      } catch {
        // The REST client has reported it.
        return false;
      }
    },
    [quietApi, dispatch],
  );
}

/**
 * Ids whose person isn't in the state yet are left out, so the list may be shorter than the
 * conversation's. It stays the same array until the ids or the people change.
 */
export function useChannelParticipants(conversationUrl: string): ChatParticipant[] {
  const { channels, entities } = useParticipantsState();
  const ids = channels[conversationUrl];
  return useMemo(() => (ids ?? []).flatMap((id) => entities[id] ?? []), [ids, entities]);
}

export function useChannelParticipant(chatUserId = ''): ChatParticipant | undefined {
  return useParticipantsState().entities[toMemberId(chatUserId)];
}
