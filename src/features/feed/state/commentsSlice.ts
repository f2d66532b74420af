/*
 * Keeps the comments of posts in two parts: a list of ids with a total for each post, and one
 * table of records that all posts share. Pages, additions and removals change the lists, while
 * patches touch only the table. It also follows two actions of the posts slice: a page of posts
 * sets up the lists anew, and opening a post moves the focus. A total may exceed the length of its
 * list, since it counts comments that are not loaded yet.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PageMeta, RecordPage } from '../../../core/rest/recordPages';
import { joinStore } from '../../../core/store/joinStore';
import type { PostComment } from '../api/postRecords';
import { addPostsPage, setCurrentId } from './postsSlice';

export interface CommentsState {
  /** The loaded comments of each post, newest first. */
  posts: Record<string, { meta: Pick<PageMeta, 'total'>; list: string[] } | undefined>;
  entities: Record<string, PostComment>;
  /** The post whose comment field takes the focus when it opens. */
  autofocusInputForPostId: string | null;
  /** A comment field has the focus, or gets it in the post that is opening. */
  isCreating: boolean;
}

type CommentsPage = RecordPage<PostComment> & { postId: string };

const initialState: CommentsState = {
  posts: {},
  entities: {},
  autofocusInputForPostId: null,
  isCreating: false,
};

const commentsSlice = createSlice({
  name: 'comments',
  initialState,
  reducers: {
    // Replaces the list of this post but merges the records, so those of other posts stay. The
    // parameters are Immer drafts: changing their fields counts, assigning to the variables would
    // not.
    setCommentsPage({ posts, entities }, { payload }: PayloadAction<CommentsPage>) {
      posts[payload.postId] = { meta: payload.meta, list: payload.list };
      Object.assign(entities, payload.entities);
    },
    appendCommentsPage({ posts, entities }, { payload }: PayloadAction<CommentsPage>) {
      const shown = posts[payload.postId]?.list ?? [];
      // The Set keeps the first place of an id that comes twice: [c3, c2] and a page of [c2, c1]
      // give [c3, c2, c1].
      posts[payload.postId] = { meta: payload.meta, list: [...new Set([...shown, ...payload.list])] };
      Object.assign(entities, payload.entities);
    },
    /** Takes the comments that are there for all that the post has. */
    endComments({ posts }, { payload: { postId } }: PayloadAction<{ postId: string }>) {
      const list = posts[postId]?.list ?? [];
      posts[postId] = { meta: { total: list.length }, list };
    },
    addComment(
      { posts, entities },
      { payload }: PayloadAction<{ postId: string; id: string; attributes: PostComment }>,
    ) {
      const { meta, list } = posts[payload.postId] ?? { meta: { total: 0 }, list: [] };
      posts[payload.postId] = {
        meta: { ...meta, total: (meta.total ?? 0) + 1 },
        list: [payload.id, ...list],
      };
      entities[payload.id] = payload.attributes;
    },
    dropComment({ posts }, { payload: { postId, id } }: PayloadAction<{ postId: string; id: string }>) {
      const comments = posts[postId];
      // Dropping the same comment twice must not lower the total twice. The record itself stays in
      // `entities`.
      if (!comments?.list.includes(id)) return;
      comments.list = comments.list.filter((listed) => listed !== id);
      // Skips a total that is unknown or 0, so it never falls below zero.
      if (comments.meta.total) comments.meta.total -= 1;
    },
    patchComment(
      { entities },
      { payload: { id, attributes } }: PayloadAction<{ id: string; attributes: Partial<PostComment> }>,
    ) {
      entities[id] = { ...entities[id], ...attributes } as PostComment;
    },
    setCommentAutofocusPost(comments, { payload }: PayloadAction<string | null>) {
      comments.autofocusInputForPostId = payload;
    },
    setCommentCreating(comments, { payload }: PayloadAction<boolean>) {
      comments.isCreating = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(setCurrentId, (comments, { payload }) => {
      comments.autofocusInputForPostId = payload.id;
    });
    // Each card of the list starts with the comment that came with its post.
    builder.addCase(addPostsPage, ({ posts, entities }, { payload }) => {
      for (const { objectId, comment, commentsCount } of Object.values(payload.entities)) {
        // Takes a missing comment, a single one or an array alike: the result is undefined, the
        // comment itself or the first of the array.
        const [newest] = [comment ?? []].flat();
        // A post without comments loses its old list. With a count but no comment, the entry stays
        // as it was.
        if (!commentsCount) delete posts[objectId];
        if (!newest) continue;
        // Replaces even a longer list that was loaded before. With a count of 7, the list has one
        // id and the total says 7.
        posts[objectId] = { meta: { total: commentsCount }, list: [newest.objectId] };
        entities[newest.objectId] = newest;
      }
    });
  },
});

export const selectComments = joinStore(commentsSlice);

export const {
  setCommentsPage,
  appendCommentsPage,
  endComments,
  addComment,
  dropComment,
  patchComment,
  setCommentAutofocusPost,
  setCommentCreating,
} = commentsSlice.actions;
