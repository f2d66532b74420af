/*
 * Keeps one session about a formula, its topic together with its id, in a slice that is handed to
 * the store as the module loads. Both reducers replace the state as a whole, so a topic never
 * stays beside another session's id.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinStore } from '../../../core/store/joinStore';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';

export type FormulaExplainTopic = CopilotTopic.CustomReport | CopilotTopic.Default;

/** The assistant's session about a formula. It outlives the screen. */
interface FormulaExplainState {
  topic: FormulaExplainTopic;
  copilotSessionId: string;
}

const initialState: FormulaExplainState = { topic: CopilotTopic.Default, copilotSessionId: '' };

const formulaExplainSlice = createSlice({
  name: 'formulaExplainSlice',
  reducerPath: 'formulaExplain',
  initialState,
  reducers: {
    setSession: (_state, { payload }: PayloadAction<FormulaExplainState>) => payload,
    clearSession: () => initialState,
  },
});

joinStore(formulaExplainSlice);
