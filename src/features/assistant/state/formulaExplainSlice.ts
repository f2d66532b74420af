import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';

declare module '../../../core/store/rootState' {
  interface RootState {
    formulaExplain: FormulaExplainState;
  }
}

export type FormulaExplainTopic = CopilotTopic.CustomReport | CopilotTopic.Default;

/** The assistant's session about a formula. It outlives the screen. */
interface FormulaExplainState {
  topic: FormulaExplainTopic;
  copilotSessionId: string;
}

const initialState: FormulaExplainState = { topic: CopilotTopic.Default, copilotSessionId: '' };

export const formulaExplainSlice = createSlice({
  name: 'formulaExplainSlice',
  initialState,
  reducers: {
    setSession: (_state, { payload }: PayloadAction<FormulaExplainState>) => payload,
    clearSession: () => initialState,
  },
});
