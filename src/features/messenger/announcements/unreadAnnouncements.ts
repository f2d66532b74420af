import { useMemo } from 'react';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { shareRuns } from '../../../core/platform/shareRuns';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { useAppContext } from '../../../core/session/AppContext';
import { useAnnouncementsState, useMessengerDispatch } from '../shared/MessengerStateProvider';
import { setAnnouncementRead, setUnreadAnnouncementsCount } from '../state/announcementsState';
import { fetchUnreadAnnouncementsCount, markTargetedAnnouncementRead } from './announcementCalls';

export const useUnreadAnnouncementsCount = () => useAnnouncementsState().unreadCount;

/**
 * Gives the function that counts the unread announcements anew. It is another function as soon as the person may read
 * announcements, or no longer may. Without the right, the count is 0; without an answer, the last one stays.
 */
export function useLoadUnreadAnnouncementsCount() {
  const { quietApi, whenAnswered, hasPermission } = useAppContext();
  const dispatch = useMessengerDispatch();
  const { isAnnouncementsEnabled } = useMessagingPreferences();
  const canRead = hasPermission('view.announcements') && isAnnouncementsEnabled();
  return useMemo(() => {
    const load = shareRuns(async () => {
      try {
        dispatch(setUnreadAnnouncementsCount(canRead ? await fetchUnreadAnnouncementsCount(quietApi) : 0));
      } catch (error) {
        if (isNoConnection(error)) whenAnswered().then(load);
      }
    });
    return load;
  }, [canRead, quietApi, whenAnswered, dispatch]);
}

/** Gives the function that marks an announcement as read. When it fails, the announcement stays unread. */
export function useMarkAnnouncementRead() {
  const { quietApi } = useAppContext();
  const dispatch = useMessengerDispatch();
  const loadUnreadCount = useLoadUnreadAnnouncementsCount();
  return async (id: string) => {
    await markTargetedAnnouncementRead(quietApi, id);
    await loadUnreadCount();
    dispatch(setAnnouncementRead(id));
  };
}
