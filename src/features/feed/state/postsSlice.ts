import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { joinPages, NO_PAGE, type RecordPage } from '../../../core/rest/recordPages';
import { joinStore } from '../../../core/store/joinStore';
import type { Post } from '../api/postRecords';

export interface PostsState extends RecordPage<Post> {
  /** The post that is open in the post view. */
  currentId: string | null;
  /** Counts what this screen has changed, and says which change was the last one of a post. */
  changeCount: number;
  lastChanges: Record<string, number | undefined>;
  /** Whether a like of a post, or its end, is still on its way to the server. */
  isReacting: Record<string, boolean | undefined>;
  removedIds: string[];
}

const initialState: PostsState = {
  currentId: null,
  meta: NO_PAGE,
  list: [],
  entities: {},
  changeCount: 0,
  lastChanges: {},
  isReacting: {},
  removedIds: [],
};

function noteChange(posts: PostsState, id: string) {
  posts.changeCount += 1;
  posts.lastChanges[id] = posts.changeCount;
}

type ById<Fields = object> = PayloadAction<{ id: string } & Fields>;

const postsSlice = createSlice({
  name: 'posts',
  initialState,
  reducers: {
    addPostsPage(posts, { payload }: PayloadAction<RecordPage<Post>>) {
      Object.assign(posts, joinPages(posts, payload));
    },
    setPosts(posts, { payload: { meta, list, entities } }: PayloadAction<RecordPage<Post>>) {
      Object.assign(posts, { meta, list, entities });
    },
    updatePost(posts, { payload: { id, attributes } }: ById<{ attributes: Partial<Post> }>) {
      posts.entities[id] = { ...posts.entities[id], ...attributes } as Post;
      noteChange(posts, id);
    },
    removePost(posts, { payload: { id } }: ById) {
      posts.list = posts.list.filter((listed) => listed !== id);
      delete posts.entities[id];
      posts.removedIds.push(id);
    },
    /** Shows the post alone. Other slices follow this action: one of their own would have hundreds of cards compare. */
    setCurrentId(posts, { payload: { id } }: ById) {
      posts.currentId = id;
    },
    setRead(posts, { payload: { id } }: ById) {
      const post = posts.entities[id];
      if (post && !post.read) Object.assign(post, { read: true, readCount: post.readCount + 1 });
      noteChange(posts, id);
    },
    setSeen(posts, { payload: { id } }: ById) {
      const post = posts.entities[id];
      if (post && !post.seen) Object.assign(post, { seen: true, seenCount: post.seenCount + 1 });
      noteChange(posts, id);
    },
    changeCommentsCount(posts, { payload: { id, change } }: ById<{ change: 1 | -1 }>) {
      const post = posts.entities[id];
      if (post) post.commentsCount += change;
      noteChange(posts, id);
    },
    setReaction(
      posts,
      { payload: { id, reaction, isOnItsWay } }: ById<{ reaction: boolean; isOnItsWay?: boolean }>,
    ) {
      const post = posts.entities[id];
      posts.isReacting[id] = isOnItsWay;
      if (post && post.reaction !== reaction) {
        post.reaction = reaction;
        post.reactionCount += reaction ? 1 : -1;
      }
      noteChange(posts, id);
    },
  },
});

export const selectPosts = joinStore(postsSlice);

export const {
  addPostsPage,
  setPosts,
  updatePost,
  removePost,
  setCurrentId,
  setRead,
  setSeen,
  changeCommentsCount,
  setReaction,
} = postsSlice.actions;
