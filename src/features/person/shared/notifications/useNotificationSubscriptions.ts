import { useCallback } from 'react';
import { useKeepFresh } from '../../../../core/rest/useKeepFresh';
import { useLoad } from '../../../../core/rest/useLoad';
import { useCurrentProfile, useIsConsole } from '../../../../core/session/AppContext';
import { useAppErrorWhile } from '../../../../core/session/useAppErrorWhile';
import { useStoreDispatch } from '../../../../core/store/hooks';
import { useSaveInTurn } from '../../../../core/store/useSaveInTurn';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { getNotificationSubscriptions, saveNotificationSubscription } from '../../api/notificationCalls';
import {
  type NotificationSubscription,
  selectNotificationsCenter,
  setTableData,
  setTableDataLoading,
} from '../../state/notificationsCenterSlice';
import { useSignInApi } from '../signInApi';
import { useNotificationsCenterState } from './useNotificationsCenter';

/** Loads the types of notification once the worker has agreed to any. An error covers the screen without them. */
export function useLoadNotificationSubscriptions() {
  const { isConsentAccepted } = useNotificationsCenterState();
  const { hasFailed, reload, refresh } = useNotificationRows(isConsentAccepted);
  useKeepFresh(refresh);
  useAppErrorWhile(hasFailed, reload);
}

/** Loads the types of notification into the store; the console leaves out those that it has no channel for. */
export function useNotificationRows(isNeeded: boolean) {
  const { workerId = '' } = useCurrentProfile() ?? {};
  const isConsole = useIsConsole();
  const api = useSignInApi();
  const dispatch = useStoreDispatch();
  const load = useCallback(
    async (signal: AbortSignal, isUnseen: boolean) => {
      const readKnown = () => dispatch((_, getState) => selectNotificationsCenter(getState()).tableData);
      const known = readKnown();
      dispatch(setTableDataLoading(!isUnseen));
      try {
        const rows = await getNotificationSubscriptions(api, workerId);
        const shown = rows.filter((row) => !isConsole || row.isEmailEnabled || row.isSMSEnabled);
        // What somebody has changed meanwhile may be missing in the answer.
        if (!signal.aborted && readKnown() === known) dispatch(setTableData(shown));
      } catch (error) {
        // The rows of an earlier load stay in view.
        if (isUnseen || !known.length) throw error;
      } finally {
        if (!signal.aborted) dispatch(setTableDataLoading(false));
      }
    },
    [api, workerId, isConsole, dispatch],
  );
  return useLoad(load, isNeeded && Boolean(workerId));
}

/** Shows a changed type of notification at once, and takes the change back when the server refuses. */
export function useSaveNotificationSubscription() {
  const { workerId = '' } = useCurrentProfile() ?? {};
  const { tableData } = useNotificationsCenterState();
  const api = useSignInApi();
  const dispatch = useStoreDispatch();
  const showMessage = useSnackbarMessage();
  const saveInTurn = useSaveInTurn<NotificationSubscription>();

  const show = (row: NotificationSubscription) =>
    dispatch((_dispatch, getState) => {
      const rows = selectNotificationsCenter(getState()).tableData;
      dispatch(setTableData(rows.map((other) => (other.jobType === row.jobType ? row : other))));
    });

  return async (row: NotificationSubscription) => {
    const before = tableData.find(({ jobType }) => jobType === row.jobType) ?? row;
    show(row);
    await saveInTurn(row.jobType, {
      from: before,
      to: row,
      send: (changed, signal) => saveNotificationSubscription(api.until(signal), { ...changed, workerId }),
      takeBack: (saved) => {
        show(saved);
        showMessage('error');
      },
    });
  };
}
