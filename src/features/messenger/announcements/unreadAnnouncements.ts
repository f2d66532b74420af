import { useMemo } from 'react';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { shareRuns } from '../../../core/platform/shareRuns';
import { useAppContext } from '../../../core/session/AppContext';
import { useAnnouncementsState, useMessengerDispatch } from '../shared/MessengerStateProvider';
import { setAnnouncementRead, setUnreadAnnouncementsCount } from '../state/announcementsState';
import { fetchUnreadAnnouncementsCount, markTargetedAnnouncementRead } from './announcementCalls';

export const useUnreadAnnouncementsCount = () => useAnnouncementsState().unreadCount;

/**
 * Gives the function that counts anew. It is another one as soon as the person may read announcements, or no longer:
 * then there are none to count. Without an answer the last count stays.
 */
export function useLoadUnreadAnnouncementsCount() {
  const { quietApi, hasPermission } = useAppContext();
  const dispatch = useMessengerDispatch();
  const { isAnnouncementsEnabled } = useMessagingPreferences();
  const canRead = hasPermission('view.announcements') && isAnnouncementsEnabled();
  return useMemo(
    () =>
      shareRuns(async () => {
        const count = canRead ? await fetchUnreadAnnouncementsCount(quietApi).catch(() => undefined) : 0;
        if (count !== undefined) dispatch(setUnreadAnnouncementsCount(count));
      }),
    [canRead, quietApi, dispatch],
  );
}

/** Gives the function that counts the person among the readers. When it fails, the announcement stays unread. */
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
