import { Route, Routes } from 'react-router';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useClearOnUnmount } from '../../../core/store/useClearOnUnmount';
import { Loader } from '../../../ui/feedback/Loader';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { useLoadNotificationConsent } from '../../person/shared/notifications/useNotificationConsent';
import { useLoadNotificationSubscriptions } from '../../person/shared/notifications/useNotificationSubscriptions';
import { useSyncNotificationsEnabled } from '../../person/shared/notifications/useNotificationsCenter';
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
  useClearOnUnmount();
  return loading || !profile ? <Loader blocking={false} /> : <NotificationsCenterPages />;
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
