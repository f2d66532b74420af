/*
 * Sends what a viewer does with posts and loads them, singly or by page. Loaded posts go to the
 * caller in the form that `readPost` gives them, without being put into the slice here. Seeing,
 * reporting and removing a post do change the store: the first two after the server's success,
 * while a removal hides the post first and settles on the answer. Failures of these calls stay in
 * the result for the caller.
 */
import { callPath } from '../../../core/rest/callPath';
import { isRefusal } from '../../../core/rest/createApiClient';
import type { PageAnswer, RecordPage } from '../../../core/rest/recordPages';
import type { ErrorHandlingArgs } from '../../../core/store/errorHandling';
import { ClientErrorStatus } from '../../../core/store/errorStatus';
import { communicationApi, leaveToCaller } from '../../content/api/communicationApi';
import { patchComment } from '../state/commentsSlice';
import { removePost, setSeen, updatePost } from '../state/postsSlice';
import type { Post } from './postRecords';
import { describePostsPage, type PostsPageArgs } from './postsPage';
import { readPost } from './readPost';
import { readPostsPage } from './readPosts';
import type { ModerationReportType } from './reportRecords';

interface PostArgs extends ErrorHandlingArgs {
  id: string;
}

interface PostAnswer {
  /** Null when the post is gone. */
  record?: Post | null;
}

interface ReportArgs extends ErrorHandlingArgs {
  messageId: string;
  type: ModerationReportType;
}

export const postsApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    /** Tells the server that the viewer has looked into the feed. */
    markFeedRead: build.mutation<unknown, void>({
      query: () => ({ url: 'v1/newsfeed/read', method: 'PUT' }),
    }),
    loadPostsPage: build.query<RecordPage<Post>, PostsPageArgs>({
      query: describePostsPage,
      // The requested page number goes along, since the position in the list is worked out from it
      // and the answer.
      transformResponse: (answer: PageAnswer<Post>, _, { page }) => readPostsPage(answer, page),
    }),
    loadPost: build.query<Post | undefined, { id: string; isModeration?: boolean }>({
      query: ({ id, isModeration }) =>
        isModeration ? callPath`v1/moderation/reports/Post/${id}` : callPath`v1/newsfeed/${id}`,
      transformResponse: ({ record }: PostAnswer) => {
        // An absent `record` is a broken answer and fails; a null one means that the post is gone
        // and gives undefined.
        if (record === undefined) throw new Error('The answer holds no post');
        return record ? readPost(record) : undefined;
      },
    }),
    markPostRead: build.mutation<unknown, PostArgs>({
      // Unlike `seenPost`, this leaves the store as it is, and so do the two reaction endpoints
      // below.
      query: ({ id }) => ({ url: callPath`v1/newsfeed/${id}/read`, method: 'PUT' }),
    }),
    /** Counts the viewer among those who have seen the post, as soon as the server has. */
    seenPost: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: callPath`v1/newsfeed/${id}/seen`, method: 'PUT' }),
      onQueryStarted({ id }, { dispatch, queryFulfilled }) {
        queryFulfilled.then(() => dispatch(setSeen({ id })), leaveToCaller);
      },
    }),
    addPostReaction: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: callPath`v1/newsfeed/${id}/react/Like`, method: 'PUT' }),
    }),
    removePostReaction: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: callPath`v1/newsfeed/${id}/react`, method: 'DELETE' }),
    }),
    /** Hides the post at once. It comes back when the server still has it. */
    removePost: build.mutation<unknown, PostArgs>({
      async queryFn({ id }, _api, _options, send) {
        const result = await send({ url: callPath`v1/newsfeed/${id}/delete`, method: 'DELETE' });
        // Success and refusal are both clear answers. Only an unclear failure is worth a second
        // call.
        if (!result.error || isRefusal(result.error)) return result;
        // Without a refusal, only the answer may have got lost.
        const { error, data } = await send(callPath`v1/newsfeed/${id}`);
        // Null has to be told from undefined here: when the lookup fails for another reason,
        // `data` is missing and proves nothing about the post.
        const isGone = error?.status === ClientErrorStatus.NotFound || (data as PostAnswer)?.record === null;
        // If the post is gone, the failed removal becomes a success and the handler below removes
        // the post. Otherwise the first error stands, and the post shows again.
        return isGone ? { data: null } : result;
      },
      onQueryStarted({ id }, { dispatch, queryFulfilled }) {
        const setHidden = (hidden: boolean) => dispatch(updatePost({ id, attributes: { hidden } }));
        // Runs before the answer, while the entry stays in the store, so that a failure needs no
        // more than to clear the flag.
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
        // `messageId` may belong to a post or a comment. The same change fits both, and `type`
        // picks the slice that gets it.
        const change = { id, attributes: { reported: true } };
        queryFulfilled.then(() => {
          // A report of another type is sent just the same but changes nothing in the store.
          if (type === 'Post') dispatch(updatePost(change));
          if (type === 'PostComment') dispatch(patchComment(change));
        }, leaveToCaller);
      },
    }),
    toggleDisableNotifications: build.mutation<unknown, PostArgs>({
      query: ({ id }) => ({ url: callPath`v1/newsfeed/${id}/follow`, method: 'DELETE' }),
    }),
  }),
});
