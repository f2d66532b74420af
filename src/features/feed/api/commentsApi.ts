import {
  addComment,
  appendCommentsPage,
  dropComment,
  patchComment,
  setCommentsPage,
} from '../state/commentsSlice';
import { changeCommentsCount } from '../state/postsSlice';
import { communicationApi, leaveToCaller } from './communicationApi';
import { type PageAnswer, type RecordPage, toRecordPage } from './pages';
import type { PostComment } from './postRecords';

export const COMMENTS_PAGE_SIZE = 3;

interface CommentsPageArgs {
  postId: string;
  page: number;
  /** With the comments that only moderators see. */
  includeAll?: boolean;
  /** The page that holds this reported comment. */
  reportId?: string;
}

interface WrittenComment {
  text: string;
  mentionedUserIds: string[];
}

/** Every endpoint keeps the store's comments, and the post's count of them, in step with its answer. */
export const commentsApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    loadCommentsPage: build.query<RecordPage<PostComment>, CommentsPageArgs>({
      query: ({ postId, page, includeAll, reportId }) => ({
        url: findCommentsPath(postId, includeAll, reportId),
        params: { page, size: COMMENTS_PAGE_SIZE, ...(includeAll && !reportId && { includeAll }) },
      }),
      transformResponse: (answer: PageAnswer<PostComment>) =>
        toRecordPage(answer, ({ objectId }) => objectId),
      onQueryStarted({ postId, page }, { dispatch, queryFulfilled }) {
        const keepPage = page === 0 ? setCommentsPage : appendCommentsPage;
        queryFulfilled.then(({ data }) => dispatch(keepPage({ postId, ...data })), leaveToCaller);
      },
    }),
    /** One comment for a moderator, or null when it is gone. */
    loadComment: build.query<PostComment | null, { postId: string; commentId: string }>({
      query: ({ postId, commentId }) => `v1/moderation/reports/Post/${postId}/comments/${commentId}`,
      transformResponse: ({ records = [] }: { records?: PostComment[] }, _, { commentId }) => {
        const [comment] = records;
        return comment ? { ...comment, ...(comment.objectId === commentId && { marked: true }) } : null;
      },
    }),
    createComment: build.mutation<PostComment, WrittenComment & { postId: string }>({
      query: ({ postId, ...record }) => ({
        url: `v1/newsfeed/${postId}/comments`,
        method: 'POST',
        body: { record },
      }),
      transformResponse: (answer: { record: PostComment }) => answer.record,
      onQueryStarted({ postId }, { dispatch, queryFulfilled }) {
        queryFulfilled.then(({ data }) => {
          dispatch(addComment({ postId, id: data.objectId, attributes: data }));
          dispatch(changeCommentsCount({ id: postId, change: 1 }));
        }, leaveToCaller);
      },
    }),
    updateComment: build.mutation<PostComment, WrittenComment & { postId: string; id: string }>({
      query: ({ postId, id, ...record }) => ({
        url: `v1/newsfeed/${postId}/comments/${id}`,
        method: 'PUT',
        body: { record },
      }),
      transformResponse: (answer: { record: PostComment }) => answer.record,
      onQueryStarted({ id }, { dispatch, queryFulfilled }) {
        queryFulfilled.then(({ data }) => dispatch(patchComment({ id, attributes: data })), leaveToCaller);
      },
    }),
    removeComment: build.mutation<unknown, { postId: string; id: string }>({
      query: ({ postId, id }) => ({ url: `v1/newsfeed/${postId}/comments/${id}`, method: 'DELETE' }),
      onQueryStarted({ postId, id }, { dispatch, queryFulfilled }) {
        queryFulfilled.then(() => {
          dispatch(dropComment({ postId, id }));
          dispatch(changeCommentsCount({ id: postId, change: -1 }));
        }, leaveToCaller);
      },
    }),
  }),
});

export const {
  useLazyLoadCommentsPageQuery,
  useLazyLoadCommentQuery,
  useCreateCommentMutation,
  useUpdateCommentMutation,
  useRemoveCommentMutation,
} = commentsApi;

function findCommentsPath(postId: string, includeAll?: boolean, reportId?: string) {
  if (reportId) return `v1/moderation/reports/Post/${postId}/comments/${reportId}`;
  return includeAll ? `v1/moderation/reports/Post/${postId}/comments` : `v1/newsfeed/${postId}/comments`;
}
