import { useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useKeepFresh } from '../../../../core/rest/useKeepFresh';
import { useLoad } from '../../../../core/rest/useLoad';
import { useCurrentProfile } from '../../../../core/session/AppContext';
import { useAppErrorWhile } from '../../../../core/session/useAppErrorWhile';
import { useStoreDispatch } from '../../../../core/store/hooks';
import { useSaveInTurn } from '../../../../core/store/useSaveInTurn';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import {
  getNotificationConsent,
  getNotificationConsentDocument,
  setNotificationConsent,
} from '../../api/notificationCalls';
import { selectNotificationsCenter, setIsConsentAccepted } from '../../state/notificationsCenterSlice';
import { useSignInApi } from '../signInApi';
import { useNotificationsCenterState } from './useNotificationsCenter';

/** Loads whether the worker has agreed to be notified. An error covers the screen while that isn't known. */
export function useLoadNotificationConsent() {
  const { workerId = '' } = useCurrentProfile() ?? {};
  const api = useSignInApi();
  const dispatch = useStoreDispatch();
  const load = useCallback(
    async (signal: AbortSignal) => {
      const readKnown = () =>
        dispatch((_, getState) => selectNotificationsCenter(getState()).isConsentAccepted);
      const known = readKnown();
      const isAccepted = await getNotificationConsent(api, workerId);
      // If the worker has changed the consent meanwhile, the answer is older, and would undo that.
      if (!signal.aborted && readKnown() === known) dispatch(setIsConsentAccepted(isAccepted));
    },
    [api, workerId, dispatch],
  );
  const { isLoading, hasFailed, reload, refresh } = useLoad(load, Boolean(workerId));
  useAppErrorWhile(hasFailed, reload);
  useKeepFresh(refresh);
  return { loading: isLoading };
}

export function useToggleNotificationConsent() {
  const { isConsentAccepted } = useNotificationsCenterState();
  const change = useChangeConsent();
  return () => change(!isConsentAccepted);
}

export function useAcceptNotificationConsent() {
  const change = useChangeConsent();
  return () => change(true);
}

export function useDeclineNotificationConsent() {
  const change = useChangeConsent();
  return () => change(false);
}

/** Shows the new answer at once, and takes it back when the server refuses. */
function useChangeConsent() {
  const { workerId = '' } = useCurrentProfile() ?? {};
  const { isConsentAccepted } = useNotificationsCenterState();
  const api = useSignInApi();
  const dispatch = useStoreDispatch();
  const showMessage = useSnackbarMessage();
  const saveInTurn = useSaveInTurn<boolean>();
  return async (isAccepted: boolean) => {
    dispatch(setIsConsentAccepted(isAccepted));
    await saveInTurn('consent', {
      from: isConsentAccepted,
      to: isAccepted,
      async send(answer, signal) {
        await setNotificationConsent(api.until(signal), workerId, answer);
        dispatchIntegrationEvent(INTEGRATION_EVENTS.login.tavrinProfileUpdated, {
          isNotificationCenterConsented: true,
        });
      },
      takeBack(saved) {
        dispatch(setIsConsentAccepted(saved));
        showMessage('error');
      },
    });
  };
}

/** Gives the document that the worker agrees to, or nothing when there is none. Fails when the call does. */
export function useGetNotificationConsentDocument() {
  const api = useSignInApi();
  return (initial = true) => getNotificationConsentDocument(api, initial);
}
