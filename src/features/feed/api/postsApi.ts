import { readRecords } from '../../../core/rest/readRecords';
import type { ErrorHandlingArgs } from '../../../core/store/errorHandling';
import type { StoreDispatch } from '../../../core/store/hooks';
import { patchComment } from '../state/commentsSlice';
import { removePost, setReaction, setRead, setSeen, updatePost } from '../state/postsSlice';
import { communicationApi, leaveToCaller } from './communicationApi';
import { indexRecords, type PageAnswer, type RecordPage, readPageMeta } from './pages';
import type { Post } from './postRecords';
import { describePostsPage, type PostsPageArgs } from './postsPage';
import { readPost } from './readPost';
import type { ModerationReportType } from './reportRecords';

interface PostArgs extends ErrorHandlingArgs {
  id: string;
}

interface ReportArgs extends ErrorHandlingArgs {
  messageId: string;
  type: ModerationReportType;
}

export const readPostsPage = (answer: PageAnswer<Post>): RecordPage<Post> => ({
  meta: readPageMeta(answer),
  ...normalizePosts(answer.records),
});

export const postsApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    /** Tells the server that the viewer has looked into the feed. */
    readFeed: build.mutation<unknown, void>({
      query: () => ({ url: 'v1/newsfeed/read', method: 'PUT' }),
    }),
    loadPostsPage: build.query<RecordPage<Post>, PostsPageArgs>({
      query: describePostsPage,
      transformResponse: readPostsPage,
    }),
    loadPost: build.query<Post | undefined, { id: string; isModeration?: boolean }>({
      query: ({ id, isModeration }) =>
        isModeration ? `v1/moderation/reports/Post/${id}` : `v1/newsfeed/${id}`,
      transformResponse: ({ record }: { record?: Post | null }) => (record ? readPost(record) : undefined),
    }),
    /** Counts the viewer at once, and tells the server. */
    readPost: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: `v1/newsfeed/${id}/read`, method: 'PUT' }),
      onQueryStarted: ({ id }, { dispatch }) => void dispatch(setRead({ id })),
    }),
    /** Counts the viewer as soon as the server has. */
    seenPost: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: `v1/newsfeed/${id}/seen`, method: 'PUT' }),
      onQueryStarted({ id }, { dispatch, queryFulfilled }) {
        queryFulfilled.then(() => dispatch(setSeen({ id })), leaveToCaller);
      },
    }),
    /** Shows the like at once, and takes it back when the server refuses. */
    addPostReaction: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: `v1/newsfeed/${id}/react/Like`, method: 'PUT' }),
      onQueryStarted: ({ id }, call) => showReaction(id, true, call),
    }),
    removePostReaction: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: `v1/newsfeed/${id}/react`, method: 'DELETE' }),
      onQueryStarted: ({ id }, call) => showReaction(id, false, call),
    }),
    /** Hides the post at once. It comes back when the server refuses. The call outlives the page. */
    removePost: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: `v1/newsfeed/${id}/delete`, method: 'DELETE', keepalive: true }),
      onQueryStarted({ id }, { dispatch, queryFulfilled }) {
        const setHidden = (hidden: boolean) => dispatch(updatePost({ id, attributes: { hidden } }));
        setHidden(true);
        queryFulfilled.then(
          () => dispatch(removePost({ id })),
          () => setHidden(false),
        );
      },
    }),
    /** What was reported is under review as soon as the server has the report. */
    reportPost: build.mutation<unknown, ReportArgs>({
      query: ({ messageId, type }) => ({
        url: 'v1/moderation/reports',
        method: 'POST',
        body: { record: { messageId, type } },
      }),
      onQueryStarted({ messageId: id, type }, { dispatch, queryFulfilled }) {
        const change = { id, attributes: { reported: true } };
        queryFulfilled.then(() => {
          if (type === 'Post') dispatch(updatePost(change));
          if (type === 'PostComment') dispatch(patchComment(change));
        }, leaveToCaller);
      },
    }),
    toggleDisableNotifications: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: `v1/newsfeed/${id}/follow`, method: 'DELETE' }),
    }),
  }),
});

export const { useRemovePostMutation, useReportPostMutation, useToggleDisableNotificationsMutation } =
  postsApi;

async function showReaction(
  id: string,
  reaction: boolean,
  { dispatch, queryFulfilled }: { dispatch: StoreDispatch; queryFulfilled: Promise<unknown> },
) {
  dispatch(setReaction({ id, reaction }));
  const isTaken = await queryFulfilled.then(
    () => true,
    () => false,
  );
  // Also when it was taken: a list that the server wrote meanwhile may not know of it.
  dispatch(setReaction({ id, reaction: isTaken === reaction }));
}

/** Posts from the server as the store keeps them. */
export function normalizePosts(posts?: Post[] | null) {
  return indexRecords(readRecords(posts).map(readPost), ({ objectId }) => objectId);
}
