import { useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useLoad } from '../../../../core/rest/useLoad';
import { useAppContext } from '../../../../core/session/AppContext';
import { useMessengerDispatch } from '../../shared/MessengerStateProvider';
import { setAnnouncements, setCurrentAnnouncementId } from '../../state/announcementsState';
import { fetchTargetedAnnouncement } from '../announcementCalls';

/** Loads one announcement, tells the host, and makes it the open one. */
export function useLoadAnnouncement(id: string) {
  const { api } = useAppContext();
  const dispatch = useMessengerDispatch();
  const load = useCallback(
    async (signal: AbortSignal) => {
      const answer = await fetchTargetedAnnouncement(api, id);
      if (signal.aborted) return;
      dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.loaded, answer.entities[id]);
      dispatch(setAnnouncements(answer));
      dispatch(setCurrentAnnouncementId(id));
    },
    [api, dispatch, id],
  );
  return useLoad(load);
}
