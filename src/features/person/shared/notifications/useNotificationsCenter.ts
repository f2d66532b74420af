import { useEffect } from 'react';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../../core/bridge/useIntegrationEvent';
import { useCurrentProfile } from '../../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../../core/store/hooks';
import { selectNotificationsCenter, setNotificationsEnabled } from '../../state/notificationsCenterSlice';

const { notificationsCenter } = INTEGRATION_EVENTS;

export const useNotificationsCenterState = () => useStoreSelector(selectNotificationsCenter);

/** Keeps in the store whether the phone lets notifications through: the host says so at the start and when it changes. */
export function useSyncNotificationsEnabled({ notificationsEnabled }: { notificationsEnabled?: boolean }) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    dispatch(setNotificationsEnabled(Boolean(notificationsEnabled)));
  }, [dispatch, notificationsEnabled]);
  useIntegrationEvent(notificationsCenter.notificationsEnabled, () => {
    dispatch(setNotificationsEnabled(true));
  });
}

/** Hands back to the host, which goes on to what `type` names. */
export function useNotificationsCenterUnmount() {
  const hasTavrinProfile = useCurrentProfile()?.isProfileEmployeeOwned;
  return (type: string | null) =>
    dispatchIntegrationEvent(notificationsCenter.unmount, { hasTavrinProfile, type });
}
