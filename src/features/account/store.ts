import { securityCenterSlice } from './state/securityCenterSlice';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const accountStore = {
  securityCenter: securityCenterSlice,
};
