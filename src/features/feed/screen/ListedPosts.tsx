import styled from '@emotion/styled';
import { memo, type ReactNode, startTransition, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useStoreSelector } from '../../../core/store/hooks';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { Post } from '../api/postRecords';
import { PostCard } from '../card/PostCard';
import { useOpenPost } from './useOpenPost';

/** A slow phone draws so many cards without a noticeable pause. */
const GROUP_SIZE = 3;

interface ListedPostsProps {
  ids: string[];
  /** Stands below the last card as soon as that is there. */
  children: ReactNode;
}

/** The cards of a list that may grow long. They come group by group: in between, the phone is free to scroll. */
export function ListedPosts({ ids, children }: ListedPostsProps) {
  const openPost = useOpenPost();
  const groups = Array.from({ length: Math.ceil(ids.length / GROUP_SIZE) }, (_, index) =>
    ids.slice(index * GROUP_SIZE, (index + 1) * GROUP_SIZE),
  );
  const drawnCount = useCountUp(groups.length);
  return (
    <>
      {groups.slice(0, drawnCount).map((group, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a group is a place in the list, whichever posts are there.
        <PostGroup key={index} ids={group} openPost={openPost} />
      ))}
      {drawnCount >= groups.length && children}
    </>
  );
}

/** Follows a growing number one by one, as fast as the phone can draw. */
function useCountUp(end: number) {
  const [count, setCount] = useState(1);
  useEffect(() => {
    if (count >= end) return undefined;
    const timer = setTimeout(() => startTransition(() => setCount(count + 1)));
    return () => clearTimeout(timer);
  }, [count, end]);
  return count;
}

interface PostGroupProps {
  ids: string[];
  openPost?: (post: Post) => void;
}

/** Draws again only when one of its own posts changes. */
const PostGroup = memo(
  function PostGroup({ ids, openPost }: PostGroupProps) {
    const posts = useStoreSelector(({ posts: { entities } }) => ids.map((id) => entities[id]), shallowEqual);
    return (
      <Group>
        <ListItems items={posts} keyOf={({ objectId }) => objectId}>
          {(post) => <PostCard post={post} onOpen={openPost} />}
        </ListItems>
      </Group>
    );
  },
  (before, after) => shallowEqual(before.ids, after.ids),
);

/** Costs nothing while it is far from the screen. Its height is a guess until it has been near. */
const Group = styled.div({ contentVisibility: 'auto', containIntrinsicSize: `auto ${GROUP_SIZE * 300}px` });
