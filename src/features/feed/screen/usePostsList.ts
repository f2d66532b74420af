import { useEffect, useState } from 'react';
import { listenToEvents } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { afterPaint } from '../../../core/platform/afterPaint';
import { useKeepFresh } from '../../../core/rest/useKeepFresh';
import { type StoreDispatch, useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { loadCalls } from '../api/loadCalls';
import { FeedView, failPostsPage, loadOnePost, reloadFilter, selectFeed } from '../state/feedSlice';
import { selectPosts } from '../state/postsSlice';

/** Keeps the list of posts loaded. Coming back to it looks for news, with the old list still on screen. */
export function usePostsList() {
  const dispatch = useStoreDispatch();
  const { view, page, request, status, isLoadingOnePost } = useStoreSelector(selectFeed);
  const postIds = useStoreSelector((state) => selectPosts(state).list);
  const pageCount = useStoreSelector((state) => selectPosts(state).meta.pageCount ?? 0);
  const isShown = view === FeedView.Feed;
  const isFirstPage = page === 0;
  const { isLocked } = useLock(CommunicationModule.Newsfeed);

  useEffect(() => {
    // While the posts are locked, nobody reads them, and the app keeps its count of new ones.
    if (!isShown || !isFirstPage || isLocked) return undefined;
    return withCalls((calls) => calls && dispatch(calls.reportFeedRead()));
  }, [dispatch, isShown, isFirstPage, isLocked]);

  useEffect(() => {
    if (!isShown) return undefined;
    const controller = new AbortController();
    const callOff = withCalls((calls) =>
      dispatch(calls ? calls.loadPosts(request, controller.signal) : failPostsPage()),
    );
    return () => {
      callOff();
      controller.abort();
    };
  }, [dispatch, isShown, request]);

  // Where the screen starts with an open post, the composer may have taken its place before, and have changed the post.
  const [isBack] = useState(!isShown);
  useEffect(() => (isBack ? refreshOpenPost(dispatch) : undefined), [dispatch, isBack]);

  useEffect(() => {
    const reload = () => dispatch(reloadFilter());
    // While a post is open, the list behind it stays as it is, unless it belongs to another location by now.
    if (!isShown) {
      const refresh = () => void refreshOpenPost(dispatch);
      return listenToEvents({
        [INTEGRATION_EVENTS.global.reload]: refresh,
        [INTEGRATION_EVENTS.feed.loadOnePost]: refresh,
        [INTEGRATION_EVENTS.global.businessChanged]: ({ businessId }) => businessId && reload(),
      });
    }
    return listenToEvents({
      [INTEGRATION_EVENTS.global.reload]: reload,
      [INTEGRATION_EVENTS.feed.loadOnePost]: () => dispatch(loadOnePost()),
    });
  }, [dispatch, isShown]);

  useKeepFresh(async () => {
    const calls = await loadCalls(() => import('./loadPosts'));
    await (calls && dispatch(isShown ? calls.refreshPosts() : calls.loadOpenPost()));
  });

  return { postIds, isFirstPage, hasNextPage: page + 1 < pageCount, status, isLoadingOnePost };
}

const refreshOpenPost = (dispatch: StoreDispatch) =>
  withCalls((calls) => calls && dispatch(calls.loadOpenPost()));

/**
 * Passes on the code of the list's calls, or nothing when it can't be loaded. It waits until people see what is drawn
 * now: an early answer may have filled the list already. The returned function calls it off.
 */
function withCalls(run: (calls?: typeof import('./loadPosts')) => void) {
  let isCalledOff = false;
  const callOff = afterPaint(async () => {
    const calls = await loadCalls(() => import('./loadPosts'));
    if (!isCalledOff) run(calls);
  });
  return () => {
    isCalledOff = true;
    callOff();
  };
}
