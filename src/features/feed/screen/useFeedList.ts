import { useDeferredValue, useEffect, useMemo } from 'react';
import { listenToEvents } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { loadOnePost, reloadFilter } from '../state/feedSlice';
import { loadPosts, markFeedRead } from './loadPosts';

/** Keeps the list of posts loaded. Coming back to it looks for news, with the old list still on screen. */
export function useFeedList() {
  const dispatch = useStoreDispatch();
  const { page, request, status, isLoadingOnePost } = useStoreSelector(({ feed }) => feed);
  const postIds = useStoreSelector(({ posts }) => posts.list);
  const pageCount = useStoreSelector(({ posts }) => posts.meta.pageCount ?? 0);
  const isFirstPage = page === 0;
  const hasNextPage = page + 1 < pageCount;

  useEffect(() => {
    if (isFirstPage) dispatch(markFeedRead());
  }, [dispatch, isFirstPage]);

  useEffect(() => {
    dispatch(loadPosts(request));
  }, [dispatch, request]);

  useEffect(
    () =>
      listenToEvents({
        [INTEGRATION_EVENTS.global.reload]: () => dispatch(reloadFilter()),
        [INTEGRATION_EVENTS.feed.loadOnePost]: () => dispatch(loadOnePost()),
      }),
    [dispatch],
  );

  const list = useMemo(
    () => ({ postIds, isFirstPage, hasNextPage, status, isLoadingOnePost }),
    [postIds, isFirstPage, hasNextPage, status, isLoadingOnePost],
  );
  // A page of cards takes a slow phone a while to draw. Meanwhile the list goes on scrolling as it was.
  return useDeferredValue(list);
}
