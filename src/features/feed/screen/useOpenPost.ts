import { useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { Post } from '../api/postRecords';
import { FeedView } from '../state/feedSlice';
import { setCurrentId } from '../state/postsSlice';

/** Gives the function that shows a post alone. The console has none: there, all of a post is in the list. */
export function useOpenPost() {
  const dispatch = useStoreDispatch();
  const isConsole = useIsConsole();
  const open = useCallback(
    (post: Post) => {
      dispatch(setCurrentId({ id: post.objectId }));
      dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.setView, { view: FeedView.Post, post });
    },
    [dispatch],
  );
  return isConsole ? undefined : open;
}
