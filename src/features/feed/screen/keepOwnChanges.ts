import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import type { RecordPage } from '../../../core/rest/recordPages';
import type { Post } from '../api/postRecords';
import type { PostsState } from '../state/postsSlice';

/**
 * Gives a page of posts with what the viewer has changed since it was asked for. The server may have written the page
 * before it heard of a like or a comment, and it knows nothing of a deletion that can still be undone.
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
    // With the comment of this older answer, `commentsSlice` would replace those that are shown.
    return { ...post, ...changed, comment: null };
  };
  const list = page.list.filter((id) => !removedIds.includes(id));
  const kept = list.flatMap((id) => page.entities[id] ?? []);
  const updated = Object.fromEntries(kept.map((post) => [post.objectId, update(post)]));
  // Posts that are still the same keep their object, so their cards aren't drawn again.
  return { ...page, list, entities: copyWithStructuralSharing(entities, updated) };
}
