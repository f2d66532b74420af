import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import type { RecordPage } from '../../../core/rest/recordPages';
import type { Post } from '../api/postRecords';
import type { PostsState } from '../state/postsSlice';

/**
 * A page as it is by now. The server may have written it before it heard of a like or a comment, and it knows nothing
 * of a deletion that can still be undone.
 */
export function keepOwnChanges(
  page: RecordPage<Post>,
  { entities, lastChanges, isReacting, removedIds }: PostsState,
  changeCountBefore: number,
): RecordPage<Post> {
  const update = (post: Post): Post => {
    const own = entities[post.objectId];
    const isNewer = isReacting[post.objectId] || (lastChanges[post.objectId] ?? 0) > changeCountBefore;
    if (!own || !isNewer) return { ...post, hidden: own?.hidden };
    const { reaction, reactionCount, read, readCount, seen, seenCount, commentsCount, reported, hidden } =
      own;
    const changed = {
      reaction,
      reactionCount,
      read,
      readCount,
      seen,
      seenCount,
      commentsCount,
      reported,
      hidden,
    };
    // Without the comment that came with it, those that are shown stay.
    return { ...post, ...changed, comment: null };
  };
  const list = page.list.filter((id) => !removedIds.includes(id));
  const kept = list.flatMap((id) => page.entities[id] ?? []);
  const updated = Object.fromEntries(kept.map((post) => [post.objectId, update(post)]));
  // What is still the same is not drawn again.
  return { ...page, list, entities: copyWithStructuralSharing(entities, updated) };
}
