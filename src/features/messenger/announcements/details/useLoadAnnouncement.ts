import { useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../../core/session/AppContext';
import { useAnnouncementsState } from '../../shared/MessengerStateProvider';
import { setAnnouncements, setCurrentAnnouncementId } from '../../state/announcementsState';
import { fetchTargetedAnnouncement } from '../announcementCalls';
import { useNewestLoad } from '../useNewestLoad';

/** Loads one announcement, tells the host, and makes it the open one. */
export function useLoadAnnouncement(id: string) {
  const { api } = useAppContext();
  const { dispatch } = useAnnouncementsState();
  const load = useCallback(async () => {
    const answer = await fetchTargetedAnnouncement(api, id);
    return () => {
      dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.loaded, answer.entities[id]);
      dispatch(setAnnouncements(answer));
      dispatch(setCurrentAnnouncementId(id));
    };
  }, [api, dispatch, id]);
  return useNewestLoad(load);
}
