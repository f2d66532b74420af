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
    // It stands above the screen, so it stays when the opened post closes.
    const isSettled = await openDialog(async () => (await import('./DeletionNotice')).DeletionNotice, { id });
    // Its code has not arrived: nobody could take back the deletion.
    if (!isSettled) setHidden(false);
  };
}
