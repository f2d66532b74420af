import { useRef } from 'react';
import { useAppContext } from '../../../../core/session/AppContext';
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
  const isLiked = Boolean(state.entities[id]?.reaction);
  const wanted = useRef(isLiked);
  const isSending = useRef(false);
  const show = (liked: boolean) => dispatch(setAnnouncementReaction({ id, reaction: liked ? 'Like' : null }));

  return async () => {
    show(!isLiked);
    wanted.current = !isLiked;
    // One call at a time: of two, the server might take the later one first.
    if (isSending.current) return;
    isSending.current = true;
    let stored = isLiked;
    try {
      while (wanted.current !== stored) {
        const next = wanted.current;
        await (next ? likeTargetedAnnouncement : unlikeTargetedAnnouncement)(quietApi, id);
        stored = next;
      }
    } catch {
      if (wanted.current !== stored) show(stored);
      showMessage('error');
    }
    isSending.current = false;
  };
}
