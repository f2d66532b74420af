import styled from '@emotion/styled';
import { memo } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import type { Post } from '../api/postRecords';
import { PostCard } from '../card/PostCard';
import { useOpenPost } from './useOpenPost';

const GROUP_SIZE = 10;

/** The cards of a list that may grow long. Groups far from the screen cost nothing while somebody scrolls. */
export function ListedPosts({ ids }: { ids: string[] }) {
  const openPost = useOpenPost();
  const starts = ids.map((_, index) => index).filter((index) => index % GROUP_SIZE === 0);
  return starts.map((start) => (
    <Group key={start}>
      {ids.slice(start, start + GROUP_SIZE).map((id) => (
        <ListedPost key={id} id={id} onOpen={openPost} />
      ))}
    </Group>
  ));
}

/** Draws again only when its own post changes. */
const ListedPost = memo(function ListedPost({ id, onOpen }: { id: string; onOpen: (post: Post) => void }) {
  const post = useStoreSelector(({ posts }) => posts.entities[id]);
  return post && <PostCard post={post} onOpen={onOpen} />;
});

/** The height is a guess until the group has been on screen. */
const Group = styled.div({ contentVisibility: 'auto', containIntrinsicSize: 'auto 3000px' });
