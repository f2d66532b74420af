import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../../core/session/AppContext';
import { useOwnDialog } from '../../../../ui/dialogs/useOwnDialog';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useMessengerDispatch, useSetMessengerView } from '../../shared/MessengerStateProvider';
import { updateAnnouncement } from '../../state/announcementsState';
import { MessengerView } from '../../state/chatState';
import { deleteTargetedAnnouncement } from '../announcementCalls';

/**
 * Gives the function that deletes an announcement, after a question. When the server refuses, the announcement stays.
 */
export function useDeleteAnnouncement() {
  const { quietApi } = useAppContext();
  const dispatch = useMessengerDispatch();
  const setView = useSetMessengerView();
  const showMessage = useSnackbarMessage();
  const openDialog = useOwnDialog();
  return async (id: string) => {
    const isSure = await openDialog(
      async () => (await import('./DeleteAnnouncementDialog')).DeleteAnnouncementDialog,
      {},
    );
    if (!isSure) return;
    try {
      await deleteTargetedAnnouncement(quietApi, id);
    } catch {
      showMessage('error');
      return;
    }
    // Hidden, not removed: an answer that was on its way must not bring it back into the list.
    dispatch(updateAnnouncement({ id, changes: { hidden: true } }));
    setView(MessengerView.Empty);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.announcement.onDeleted);
  };
}
