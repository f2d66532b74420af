import { Route, Routes } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useClearOnUnmount } from '../../../core/store/useClearOnUnmount';
import { Loader } from '../../../ui/feedback/Loader';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { useLoadNotificationConsent } from '../../person/shared/notifications/useNotificationConsent';
import { useLoadNotificationSubscriptions } from '../../person/shared/notifications/useNotificationSubscriptions';
import {
  useNotificationsCenterUnmount,
  useSyncNotificationsEnabled,
} from '../../person/shared/notifications/useNotificationsCenter';
import { useFreshProfile } from '../../person/shared/useFreshProfile';
import { ConsentDialog } from './ConsentDialog';
import { ContactInfoPage } from './ContactInfoPage';
import { NotificationsCenterMain } from './NotificationsCenterMain';
import { NotificationsCenterRoute } from './NotificationsCenterRoute';
import { useConsentQuestion } from './useConsentQuestion';

interface NotificationsCenterProps {
  /** Whether the phone lets push notifications through. */
  notificationsEnabled?: boolean;
}

/** Whether the worker is notified at all, where, and of what. */
export function NotificationsCenter({ notificationsEnabled }: NotificationsCenterProps) {
  const { loading } = useLoadNotificationConsent();
  const profile = useCurrentProfile();
  useSyncNotificationsEnabled({ notificationsEnabled });
  useLoadNotificationSubscriptions();
  useFreshProfile();
  useClearOnUnmount();
  const isWaiting = loading || !profile;
  const unmount = useNotificationsCenterUnmount();
  // Once the pages are there, they answer the host's way back themselves.
  useIntegrationEvent(INTEGRATION_EVENTS.global.back, () => {
    if (isWaiting) unmount(null);
  });
  return isWaiting ? <Loader blocking={false} /> : <NotificationsCenterPages />;
}

/** The question about the consent stands above the pages: whoever has answered it isn't asked again on the way back. */
function NotificationsCenterPages() {
  const { document, changeConsent, close } = useConsentQuestion();
  return (
    <FlowRouter>
      <Routes>
        <Route
          path={NotificationsCenterRoute.Main}
          element={<NotificationsCenterMain changeConsent={changeConsent} />}
        />
        <Route path={NotificationsCenterRoute.UpsertContactInfo} element={<ContactInfoPage />} />
      </Routes>
      <ConsentDialog document={document} close={close} />
    </FlowRouter>
  );
}
