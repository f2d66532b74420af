import { useStoreDispatch } from '../../../core/store/hooks';
import { useOpenDialog } from '../../../ui/dialogs/useOpenDialog';
import { updatePost } from '../state/postsSlice';
import { leavePost } from './leavePost';

/** Gives the function that hides a post, and deletes it if nobody takes that back in time. */
export function useDeletePost() {
  const dispatch = useStoreDispatch();
  const openDialog = useOpenDialog();
  return async (id: string) => {
    const setHidden = (hidden: boolean) => dispatch(updatePost({ id, attributes: { hidden } }));
    setHidden(true);
    dispatch(leavePost(id));
    // The notice belongs to the screen, not to the opened post, which closes now.
    const isSettled = await openDialog(async () => (await import('./DeletionNotice')).DeletionNotice, { id });
    // The code of the notice has not come. Without it, nobody could take the deletion back, so the post stays.
    if (!isSettled) setHidden(false);
  };
}
