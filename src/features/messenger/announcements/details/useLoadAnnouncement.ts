/*
 * Runs one `load` for the first time and for each refresh, whether `useKeepFresh` or the reload
 * event of the host asks for it. A good answer goes to the host, then into the messenger state.
 * `refresh` stays inside, so that callers get only the flags, the error and `reload`.
 */
import { useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../../core/bridge/useIntegrationEvent';
import { useKeepFresh } from '../../../../core/rest/useKeepFresh';
import { useLoad } from '../../../../core/rest/useLoad';
import { useAppContext } from '../../../../core/session/AppContext';
import { useMessengerDispatch } from '../../shared/MessengerStateProvider';
import {
  setAnnouncements,
  setCurrentAnnouncementId,
  updateAnnouncement,
} from '../../state/announcementsState';
import { fetchTargetedAnnouncement, isUnavailable } from '../announcementCalls';

/** Loads one announcement, tells the host, and makes it the open one. */
export function useLoadAnnouncement(id: string) {
  const { api, quietApi } = useAppContext();
  const dispatch = useMessengerDispatch();
  const load = useCallback(
    async (signal: AbortSignal, isUnseen: boolean) => {
      const answer = await fetchTargetedAnnouncement(isUnseen ? quietApi : api, id);
      // An aborted load must reach neither the host nor the state.
      if (signal.aborted) return;
      dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.loaded, answer.entities[id]);
      dispatch(setAnnouncements(answer));
      // Comes after the records are stored, so that the current id has something to point to.
      dispatch(setCurrentAnnouncementId(id));
    },
    [api, quietApi, dispatch, id],
  );
  const { refresh, ...loading } = useLoad(load);
  const loadAnew = useKeepFresh(async () => {
    const error = await refresh();
    // Only an announcement that is no longer available gets hidden. After other errors, such as a
    // 500, the one on screen stays as it was.
    if (isUnavailable(error)) dispatch(updateAnnouncement({ id, changes: { hidden: true } }));
    return error;
  });
  useIntegrationEvent(INTEGRATION_EVENTS.global.reload, loadAnew);
  return loading;
}
