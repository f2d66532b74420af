import { formulaExplainSlice } from './state/formulaExplainSlice';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const assistantStore = {
  formulaExplain: formulaExplainSlice,
};
