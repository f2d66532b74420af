import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A person of a conversation. */
export interface ChatParticipant {
  /** The member id. */
  id: string;
  firstName?: string;
  lastName?: string;
  pictureUrl?: string | null;
  role?: string | null;
  homeLocation?: { displayName?: string } | null;
}

interface ParticipantsState {
  /** The member ids of each conversation, by its address. */
  channels: Record<string, string[]>;
  /** Everybody, whatever conversations they are in. */
  entities: Record<string, ChatParticipant>;
}

const initialState: ParticipantsState = { channels: {}, entities: {} };

export const participantsSlice = createSlice({
  name: 'participants',
  initialState,
  reducers: {
    setParticipants(
      { channels, entities },
      { payload }: PayloadAction<{ conversationUrl: string; people: ChatParticipant[] }>,
    ) {
      channels[payload.conversationUrl] = payload.people.map(({ id }) => id);
      for (const person of payload.people) {
        const known = entities[person.id];
        // Somebody who hasn't changed stays the same record: nothing that shows them is drawn again.
        if (known) Object.assign(known, person);
        else entities[person.id] = person;
      }
    },
  },
});

export const { setParticipants } = participantsSlice.actions;
