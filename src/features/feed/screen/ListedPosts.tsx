import styled from '@emotion/styled';
import { memo, type ReactNode, useMemo, useRef, useState } from 'react';
import { useCountUp } from '../../../core/platform/useCountUp';
import type { RootState } from '../../../core/store/rootState';
import { useRecord } from '../../../core/store/useRecords';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { Post } from '../api/postRecords';
import { PostCard } from '../card/PostCard';
import { selectPosts } from '../state/postsSlice';
import { KeepPlace, useReturnToCard } from './KeepPlace';
import { useOpenPost } from './useOpenPost';

/** These fill a phone's screen. */
const FIRST_COUNT = 2;
/** A slow phone draws so many more cards without a noticeable pause. */
const STEP = 3;

interface ListedPostsProps {
  ids: string[];
  /** Stands below the last card as soon as that is there. */
  children: ReactNode;
}

/** The cards of a list that may grow long. They come a few at a time: in between, the phone is free to scroll. */
export function ListedPosts({ ids, children }: ListedPostsProps) {
  const openPost = useOpenPost();
  const drawnCount = useCountUp(ids.length, STEP, FIRST_COUNT);
  const list = useRef<HTMLDivElement>(null);
  useReturnToCard(list);
  // Whatever else changes on the screen, hundreds of cards needn't be compared.
  const cards = useMemo(
    () => (
      <div ref={list}>
        {ids.slice(0, drawnCount).map((id, index) => (
          <ListedPost key={id} id={id} isOnScreen={index < FIRST_COUNT} openPost={openPost} />
        ))}
      </div>
    ),
    [ids, drawnCount, openPost],
  );
  return (
    <KeepPlace list={list} ids={ids}>
      {cards}
      {drawnCount >= ids.length && children}
    </KeepPlace>
  );
}

interface ListedPostProps {
  id: string;
  /** When it comes. Later posts may stand above it. */
  isOnScreen: boolean;
  openPost?: (post: Post) => void;
}

const ListedPost = memo(function ListedPost({ id, isOnScreen, openPost }: ListedPostProps) {
  const post = useRecord(selectEntities, id);
  // The browser would lay it out twice to find out that it has to be drawn.
  const [style] = useState(isOnScreen ? { contentVisibility: 'visible' as const } : undefined);
  return (
    <Place hidden={post?.hidden} style={style}>
      <ListItems items={[post]} keyOf={() => id}>
        {(shown) => <PostCard post={shown} onOpen={openPost} />}
      </ListItems>
    </Place>
  );
});

/** Costs nothing while it is far from the screen. Its height is a guess until it has been near. */
const Place = styled.div({
  contentVisibility: 'auto',
  containIntrinsicSize: 'auto 300px',
  '&[hidden]': { display: 'none' },
});

const selectEntities = (state: RootState) => selectPosts(state).entities;
