import { notificationsCenterSlice } from './state/notificationsCenterSlice';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const personStore = {
  notificationsCenter: notificationsCenterSlice,
};
