import { createActionCreator } from '../../../core/store/createActionCreator';
import { mergeState } from '../../../core/store/mergeState';

/** A person of a conversation. */
export interface ChatParticipant {
  /** The member id. */
  id: string;
  firstName?: string;
  lastName?: string;
  pictureUrl?: string | null;
  role?: string | null;
}

export interface ParticipantsState {
  /** The member ids of each conversation, by its address. */
  channels: Record<string, { list: string[] }>;
  /** Everybody, whatever conversations they are in. */
  entities: Record<string, ChatParticipant>;
}

export const initialParticipants: ParticipantsState = { channels: {}, entities: {} };

export const setParticipants = createActionCreator(
  (conversationUrl: string, list: string[], entities: Record<string, ChatParticipant>) => ({
    type: 'SET',
    payload: { conversationUrl, list, entities },
  }),
);

export function reduceParticipants(state: ParticipantsState, action: unknown): ParticipantsState {
  if (!setParticipants.match(action)) return state;
  const { conversationUrl, list, entities } = action.payload;
  return mergeState(state, { channels: { [conversationUrl]: { list } }, entities });
}
