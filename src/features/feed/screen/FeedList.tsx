/*
 * Draws the feed below its header and picks what goes with the cards from the fetching status and
 * the page: a spinner, a skeleton, an error or the notice for an empty list. Coming near the end
 * dispatches `increasePage`, and a failed page is requested again through `retryPage`.
 * `useIsReload` remembers the search and filter of the last successful load, which decides whether
 * the old cards stay mounted during the next one.
 */
import styled from '@emotion/styled';
import { useCallback, useRef, useState } from 'react';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { useIsOffline } from '../../../ui/feedback/ConnectionNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { Loader } from '../../../ui/feedback/Loader';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import { EndOfList } from '../../../ui/layout/EndOfList';
import { CenteredSection, SectionSpacer } from '../../../ui/layout/sections';
import { OnDemand } from '../../../ui/OnDemand';
import { increasePage, retryPage, selectFeed } from '../state/feedSlice';
import { FeedHeader } from './FeedHeader';
import { ListedPosts } from './ListedPosts';
import { useNextScroll } from './useNextScroll';
import { usePostsList } from './usePostsList';

export function FeedList() {
  const dispatch = useStoreDispatch();
  const { postIds, isFirstPage, hasNextPage, status, isLoadingOnePost } = usePostsList();
  const isLoading = status === FetchingStatus.Fetching;
  const hasFailed = status === FetchingStatus.Failure;
  const hasPosts = postIds.length > 0;
  const isOffline = useIsOffline();
  // True while a first page loads that will replace the whole list. Loading a later page or a
  // single post leaves the cards in sight.
  const isReplaced = isLoading && isFirstPage && !isLoadingOnePost;
  const isReload = useIsReload(status);

  const loadMore = useCallback(() => dispatch(increasePage()), [dispatch]);
  const retry = useCallback(() => dispatch(retryPage()), [dispatch]);
  // Active only when a later page has failed. After a failed first page, `retry` is reached
  // through the error view alone.
  useNextScroll(hasFailed && !isFirstPage, retry);

  const top = useRef<HTMLElement>(null);
  const scrollTop = useCallback(() => top.current?.scrollIntoView({ behavior: 'smooth' }), []);
  useIntegrationEvent(INTEGRATION_EVENTS.feed.scrollTop, scrollTop);

  // The error stands in place of the page that has failed: above the list, or at its end.
  const notice = hasFailed && <ErrorView reload={retry} height={240} />;
  return (
    <CenteredSection ref={top}>
      <FeedHeader />
      {isLoadingOnePost && isLoading && (
        <Floating>
          <SizedSpinner />
        </Floating>
      )}
      {isFirstPage && <div hidden={isOffline && hasPosts}>{notice}</div>}
      {/* While the same posts load again, their cards wait out of sight: they may hold answers to a poll. */}
      {(!isReplaced || isReload) && (
        <Posts hidden={isReplaced}>
          <ListedPosts ids={postIds}>
            {hasNextPage && !isLoading && !hasFailed && <EndOfList onNear={loadMore} />}
          </ListedPosts>
        </Posts>
      )}
      {isLoading && !isLoadingOnePost && <Loader loaderType="skeleton" />}
      {!isFirstPage && notice}
      {status === FetchingStatus.Success && !hasPosts && (
        <OnDemand load={loadNoPosts}>{({ NoPosts }) => <NoPosts />}</OnDemand>
      )}
      {hasNextPage && !isLoading && <SectionSpacer />}
    </CenteredSection>
  );
}

/** Whether the list asks for the same posts as before, and not for others. */
function useIsReload(status: FetchingStatus) {
  // A string compares by value, so an equal choice causes no new render. An array built here would
  // be a new one on each run.
  const choice = useStoreSelector((state) =>
    JSON.stringify([selectFeed(state).searchText, selectFeed(state).filter]),
  );
  const [shownChoice, setShownChoice] = useState(choice);
  const isReload = choice === shownChoice;
  // Setting state during a render makes React run the component again at once, and the check of
  // `isReload` ends this after one round. After a search for 'cake' the strings differ until the
  // load succeeds, so the old cards are removed; a later reload of 'cake' finds them equal and
  // only hides the cards. The status must leave `Success` together with a change of choice, or the
  // new choice would count as shown too early.
  if (!isReload && status === FetchingStatus.Success) setShownChoice(choice);
  return isReload;
}

const loadNoPosts = () => import('./NoPosts');

/**
 * Sets no `display`, as that would override the browser's own rule for `hidden` and show the
 * waiting cards.
 */
const Posts = styled.div({ position: 'relative' });

/** Over the first post, which doesn't have to make room. */
const Floating = styled.div(({ theme }) => ({
  position: 'sticky',
  top: 8,
  zIndex: 1,
  display: 'flex',
  justifyContent: 'center',
  height: 0,
  '& > *': {
    flexShrink: 0,
    boxSizing: 'content-box',
    padding: 6,
    borderRadius: '50%',
    background: theme.colors.bgMain,
    boxShadow: theme.shadow.buttonMobile,
  },
}));
