import styled from '@emotion/styled';
import { memo, type ReactNode, useCallback, useMemo, useRef, useState } from 'react';
import { useCountUp } from '../../../core/platform/useCountUp';
import type { RootState } from '../../../core/store/rootState';
import { useRecord } from '../../../core/store/useRecords';
import { ListBlocks } from '../../../ui/feedback/ListBlocks';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { Post } from '../api/postRecords';
import { PostCard } from '../card/PostCard';
import { selectPosts } from '../state/postsSlice';
import { KeepPlace, useReturnToCard } from './KeepPlace';
import { useOpenPost } from './useOpenPost';

/** So many cards fill a phone's screen. */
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
  const drawnIds = useMemo(() => ids.slice(0, drawnCount), [ids, drawnCount]);
  // Not the initial state: the list is drawn before its first posts have come.
  const [firstIds, setFirstIds] = useState<string[]>([]);
  if (!firstIds.length && ids.length) setFirstIds(ids.slice(0, FIRST_COUNT));
  const drawPosts = useCallback(
    (blockIds: readonly string[]) =>
      blockIds.map((id) => (
        <ListedPost key={id} id={id} isOnScreen={firstIds.includes(id)} openPost={openPost} />
      )),
    [firstIds, openPost],
  );
  return (
    <KeepPlace list={list} ids={ids}>
      <div ref={list}>
        <ListBlocks items={drawnIds} keyOf={keyOf} itemHeight={300}>
          {drawPosts}
        </ListBlocks>
      </div>
      {drawnCount >= ids.length && children}
    </KeepPlace>
  );
}

const keyOf = (id: string) => id;

interface ListedPostProps {
  id: string;
  /** Whether the post is on the screen when it comes. Newer posts may push it down later. */
  isOnScreen: boolean;
  openPost?: (post: Post) => void;
}

const ListedPost = memo(function ListedPost({ id, isOnScreen, openPost }: ListedPostProps) {
  const post = useRecord(selectEntities, id);
  // With `auto`, the browser would lay out such a card twice, to find out that it has to be drawn.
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
