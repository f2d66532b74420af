/*
 * Holds what the notification settings show: the consent, the table of subscriptions, whether it
 * is loading, and the phone's own permission. Screens change one field at a time through the
 * exported actions and read through the selector. `clearScreenState` puts everything back to the
 * start.
 */
import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';
import { clearScreenState } from '../../../core/store/useClearOnUnmount';

/** One type of notification: the channels it can take, and those that the worker has chosen. */
export interface NotificationSubscription {
  jobType: string;
  label: string;
  isPushEnabled: boolean;
  isEmailEnabled: boolean;
  isSMSEnabled: boolean;
  isPushNotificationSubscribed: boolean;
  isEmailSubscribed: boolean;
  isSmsSubscribed: boolean;
  /**
   * Other fields of a record can be read too, but as `unknown`, so they need a check before use.
   */
  [field: string]: unknown;
}

interface NotificationsCenterState {
  isConsentAccepted: boolean;
  tableData: NotificationSubscription[];
  /** Whether the phone lets push notifications through. */
  notificationsEnabled: boolean;
  tableDataLoading: boolean;
}

const initialState: NotificationsCenterState = {
  isConsentAccepted: false,
  tableData: [],
  notificationsEnabled: false,
  tableDataLoading: false,
};

const set = fieldSetter<NotificationsCenterState>();

/**
 * Action types begin with `name`, as in "NotificationsCenter/SET_TABLE_DATA", whereas
 * `reducerPath` is the key of the state.
 */
const notificationsCenterSlice = createSlice({
  name: 'NotificationsCenter',
  reducerPath: 'notificationsCenter',
  initialState,
  reducers: {
    SET_IS_CONSENT_ACCEPTED: set('isConsentAccepted'),
    SET_TABLE_DATA: set('tableData'),
    SET_NOTIFICATIONS_ENABLED: set('notificationsEnabled'),
    SET_TABLE_DATA_LOADING: set('tableDataLoading'),
  },
  // Replaces the whole state, so a new field needs its starting value in `initialState` to be
  // cleared as well.
  extraReducers: (builder) => builder.addCase(clearScreenState, () => initialState),
});

export const selectNotificationsCenter = joinStore(notificationsCenterSlice);

export const {
  SET_IS_CONSENT_ACCEPTED: setIsConsentAccepted,
  SET_TABLE_DATA: setTableData,
  SET_NOTIFICATIONS_ENABLED: setNotificationsEnabled,
  SET_TABLE_DATA_LOADING: setTableDataLoading,
} = notificationsCenterSlice.actions;
