/*
 * Changes the messenger state before the request goes out and keeps the values of the passed
 * announcement as the way back. A failed request ends here with a message, so the caller doesn't
 * get its error.
 */
import { useAppContext } from '../../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useMessengerDispatch } from '../../shared/MessengerStateProvider';
import {
  setAnnouncementAcknowledged,
  type TargetedAnnouncement,
  updateAnnouncement,
} from '../../state/announcementsState';
import { acknowledgeTargetedAnnouncement } from '../announcementCalls';

/** Gives the function that acknowledges an announcement once: at once, and back again when the server refuses. */
export function useAcknowledgeAnnouncement() {
  const { quietApi } = useAppContext();
  const dispatch = useMessengerDispatch();
  const showMessage = useSnackbarMessage();
  return async ({ objectId, acknowledged, acknowledgementCount = 0 }: TargetedAnnouncement) => {
    if (acknowledged) return;
    dispatch(setAnnouncementAcknowledged(objectId));
    try {
      await acknowledgeTargetedAnnouncement(quietApi, objectId);
    } catch {
      // Puts back the count from before the press: if it was 4, it is 4 again, and 0 if there was
      // none.
      dispatch(updateAnnouncement({ id: objectId, changes: { acknowledged: false, acknowledgementCount } }));
      showMessage('error');
    }
  };
}
