import { commentsReducer } from './state/commentsSlice';
import { feedReducer } from './state/feedSlice';
import { moderationReducer } from './state/moderationSlice';
import { postsReducer } from './state/postsSlice';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const feedStore = {
  comments: { reducer: commentsReducer },
  posts: { reducer: postsReducer },
  moderation: { reducer: moderationReducer },
  feed: { reducer: feedReducer },
};
