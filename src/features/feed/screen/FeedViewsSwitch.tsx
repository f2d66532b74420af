import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { useState } from 'react';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { ConnectionNotice } from '../../../ui/feedback/ConnectionNotice';
import { waitBehind } from '../../../ui/layout/waitBehind';
import { OnDemand } from '../../../ui/OnDemand';
import { PostAppearance } from '../card/PostAppearance';
import { PostCard } from '../card/PostCard';
import { FeedView, selectFeed } from '../state/feedSlice';
import { selectPosts } from '../state/postsSlice';
import { FeedList } from './FeedList';
import { PostView } from './PostView';
import { takeEarlyPosts } from './takeEarlyPosts';

/** The list, or the post that was opened from it: the list then stays as it is, out of sight. */
export function FeedViewsSwitch() {
  const dispatch = useStoreDispatch();
  // Runs before the list draws, which then has its posts at once and needs no skeleton.
  useState(() => dispatch(takeEarlyPosts()));
  const isPostOpen = useStoreSelector((state) => selectFeed(state).view === FeedView.Post);
  const wasPostOpen = useStoreSelector((state) => selectPosts(state).currentId !== null);
  const hasPosts = useStoreSelector((state) => selectPosts(state).list.length > 0);
  return (
    <>
      {hasPosts && <ConnectionNotice />}
      <View hidden={isPostOpen} isEntering={wasPostOpen && !isPostOpen}>
        <FeedList />
      </View>
      {isPostOpen && (
        <View isEntering>
          <PostView />
        </View>
      )}
      <NextPost />
    </>
  );
}

/**
 * Has the styles of an opened post written while the list is short: once it holds hundreds of cards, each new style has
 * the phone look through all of them.
 */
function NextPost() {
  const post = useStoreSelector((state) => selectPosts(state).entities[selectPosts(state).list[0] ?? '']);
  return (
    post && (
      <OnDemand load={loadNothing} isOpen={false}>
        {() => (
          <>
            <View hidden isEntering={false} />
            <View isEntering>
              <PostCard post={post} appearance={PostAppearance.Single} />
            </View>
          </>
        )}
      </OnDemand>
    )
  );
}

/** The code of an opened post is there already: `OnDemand` is used for the drawing out of sight only. */
const loadNothing = async () => ({});

const fadeIn = keyframes({ from: { opacity: 0.01 } });

/** Each view scrolls by itself, so the list is where it was when it comes back. */
const View = styled.div<{ isEntering: boolean }>(({ hidden, isEntering }) => ({
  flex: '1 1 0',
  display: 'flex',
  flexDirection: 'column',
  overflow: 'auto',
  ...(hidden && { position: 'absolute', inset: 0, ...waitBehind }),
  ...(isEntering && { animation: `${fadeIn} 200ms ease-in` }),
}));
