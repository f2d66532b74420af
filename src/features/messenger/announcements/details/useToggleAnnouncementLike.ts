import { useAppContext } from '../../../../core/session/AppContext';
import { useSaveInTurn } from '../../../../core/store/useSaveInTurn';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useAnnouncementsState, useMessengerDispatch } from '../../shared/MessengerStateProvider';
import { setAnnouncementReaction } from '../../state/announcementsState';
import { likeTargetedAnnouncement, unlikeTargetedAnnouncement } from '../announcementCalls';

/** Gives the function that likes an announcement, or ends the like: at once, and back again when the server refuses. */
export function useToggleAnnouncementLike(id: string) {
  const { quietApi } = useAppContext();
  const state = useAnnouncementsState();
  const dispatch = useMessengerDispatch();
  const showMessage = useSnackbarMessage();
  const saveInTurn = useSaveInTurn<boolean>();
  const isLiked = Boolean(state.entities[id]?.reaction);
  const show = (liked: boolean) => dispatch(setAnnouncementReaction({ id, reaction: liked ? 'Like' : null }));

  return async () => {
    show(!isLiked);
    const stored = await saveInTurn(`like of ${id}`, {
      from: isLiked,
      to: !isLiked,
      send: (liked, signal) =>
        (liked ? likeTargetedAnnouncement : unlikeTargetedAnnouncement)(quietApi.until(signal), id),
      takeBack(saved) {
        show(saved);
        showMessage('error');
      },
    });
    // The announcement may have loaded anew meanwhile, without the change.
    if (stored !== undefined) show(stored);
  };
}
