import { useCallback } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { Post } from '../api/postRecords';
import { markPostRead } from '../api/postsApi';
import { setCommentAutofocusPost } from '../state/commentsSlice';
import { FeedView, setFeedView } from '../state/feedSlice';
import { setCurrentId } from '../state/postsSlice';

/** Shows a post alone. On the console, where all of it is in the list, it only counts as read. */
export function useOpenPost() {
  const dispatch = useStoreDispatch();
  const isConsole = useIsConsole();
  return useCallback(
    (post: Post) => {
      const { objectId: id } = post;
      if (!isConsole) {
        dispatch(setFeedView(FeedView.Post));
        dispatch(setCurrentId({ id }));
        dispatch(setCommentAutofocusPost(id));
        dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.setView, { view: FeedView.Post, post });
      }
      dispatch(markPostRead(id));
    },
    [dispatch, isConsole],
  );
}
