import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

interface WritingSessionState {
  /** The session of the writing assistant while a composer is open. */
  copilotId: string | null;
}

const initialState: WritingSessionState = { copilotId: null };

const set = fieldSetter<WritingSessionState>();

const writingSessionSlice = createSlice({
  name: 'writingSession',
  initialState,
  reducers: { setCopilotId: set('copilotId') },
});

export const selectWritingSession = joinStore(writingSessionSlice);
export const { setCopilotId } = writingSessionSlice.actions;
