import { useLayoutEffect, useRef, useState } from 'react';
import { onLeaving } from '../../../core/platform/onLeaving';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';
import { UndoSnackbar } from '../../../ui/feedback/UndoSnackbar';
import { postsApi } from '../api/postsApi';
import { updatePost } from '../state/postsSlice';

/**
 * Deletes a hidden post, unless somebody takes that back in time. When the screen goes away before, the post is deleted
 * at once: the app may close the page without a word.
 */
export function DeletionNotice({ id, close }: { id: string } & DialogProps<true>) {
  const { t } = useTexts('feed');
  const dispatch = useStoreDispatch();
  const [isShown, setIsShown] = useState(true);
  const isSettled = useRef(false);

  function settle(finish: () => void) {
    if (isSettled.current) return;
    isSettled.current = true;
    finish();
    close(true);
  }
  const remove = () =>
    settle(() => {
      const args = { id, errorHandlingStrategy: ErrorHandlingStrategy.Toast };
      dispatch(postsApi.endpoints.removePost.initiate(args, { track: false }));
    });

  const removeNow = useRef(remove);
  const isMounted = useRef(false);
  useLayoutEffect(() => {
    isMounted.current = true;
    const stopListening = onLeaving(() => removeNow.current());
    return () => {
      isMounted.current = false;
      stopListening();
      // React's strict mode takes every component away and puts it back at once: that must not delete the post.
      queueMicrotask(() => isMounted.current || removeNow.current());
    };
  }, []);

  return (
    <UndoSnackbar
      isShown={isShown}
      label={t('delete-post.post-just-deleted')}
      action={remove}
      onActionUndone={() => settle(() => dispatch(updatePost({ id, attributes: { hidden: false } })))}
      close={() => setIsShown(false)}
    />
  );
}
