import { createContextStore } from './createContextStore';

interface ShiftOfferPreferenceState {
  /** The value of each preference by its name. */
  dictionary: Record<string, unknown>;
}

const initialState: ShiftOfferPreferenceState = { dictionary: {} };

/** What the location shows its workers of shifts and pay. */
export const { Provider: ShiftOfferPreferenceProvider, useStore: useShiftOfferPreferenceStore } =
  createContextStore(initialState, {
    SET: (_, { dictionary = {} }: Partial<ShiftOfferPreferenceState>) => ({ dictionary }),
  });
