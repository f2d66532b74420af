import { configReducer } from './state/configReducer';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const timekeepingStore = {
  config: { reducer: configReducer },
};
