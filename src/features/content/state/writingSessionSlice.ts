import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

interface WritingSessionState {
  /** The session of the writing assistant while a composer is open. */
  copilotId: string | null;
  /** How many sessions the server has forgotten. Each time, the composer opens another one. */
  forgottenCount: number;
}

const initialState: WritingSessionState = { copilotId: null, forgottenCount: 0 };

const set = fieldSetter<WritingSessionState>();

const writingSessionSlice = createSlice({
  name: 'writingSession',
  initialState,
  reducers: {
    setCopilotId: set('copilotId'),
    noteForgottenSession(state) {
      state.forgottenCount++;
    },
  },
});

export const selectWritingSession = joinStore(writingSessionSlice);
export const { setCopilotId, noteForgottenSession } = writingSessionSlice.actions;
