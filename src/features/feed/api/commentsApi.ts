/*
 * Loads, writes, changes and removes the comments of a post. Apart from the single comment for a
 * moderator, what the server answers is carried into the comments slice by the `onQueryStarted`
 * handlers, and adding or removing a comment also moves the post's count by one. Most changes wait
 * for the answer, but a removal hides the comment first and takes that back on failure. An answer
 * to a new or changed comment that lacks the comment counts as a failure.
 */
import { callPath } from '../../../core/rest/callPath';
import { isRefusal } from '../../../core/rest/createApiClient';
import { readRecord } from '../../../core/rest/readRecords';
import { type PageAnswer, type RecordPage, toRecordPage } from '../../../core/rest/recordPages';
import type { ErrorHandlingArgs } from '../../../core/store/errorHandling';
import type { RootState } from '../../../core/store/rootState';
import { communicationApi, leaveToCaller } from '../../content/api/communicationApi';
import {
  addComment,
  appendCommentsPage,
  dropComment,
  patchComment,
  selectComments,
  setCommentsPage,
} from '../state/commentsSlice';
import { changeCommentsCount } from '../state/postsSlice';
import { COMMENTS_PAGE_SIZE, type CommentChoice, RECENT_COMMENTS } from './commentsPage';
import type { PostComment } from './postRecords';
import { EMPTY_COMMENT, readComments } from './readComments';

interface CommentsPageArgs extends CommentChoice, ErrorHandlingArgs {
  postId: string;
  page: number;
  /** How many comments the page holds, where that isn't the usual number. */
  size?: number;
}

interface WrittenComment extends ErrorHandlingArgs {
  postId: string;
  /** HTML. */
  text: string;
  mentionedUserIds: string[];
}

/** Every endpoint keeps the store's comments, and the post's count of them, in step with its answer. */
export const commentsApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    loadCommentsPage: build.query<RecordPage<PostComment>, CommentsPageArgs>({
      query: describeCommentsPage,
      transformResponse: (answer: PageAnswer<PostComment>, _, { page }) =>
        toRecordPage(answer, page, ({ objectId }) => objectId, readComments),
      onQueryStarted({ postId, page }, { dispatch, getState, queryFulfilled }) {
        const listIds = () => selectComments(getState()).posts[postId]?.list ?? [];
        // Taken before the answer arrives: ids that turn up in the list later were added
        // meanwhile.
        const before = listIds();
        queryFulfilled.then(({ data }) => {
          // A later page is appended. Page 0 replaces the list, which would lose a comment written
          // during the request if `keepNewer` didn't put it back.
          if (page > 0) dispatch(appendCommentsPage({ postId, ...data }));
          else dispatch(setCommentsPage({ postId, ...keepNewer(data, before, listIds()) }));
        }, leaveToCaller);
      },
    }),
    /** One comment for a moderator, or null when it is gone. */
    loadComment: build.query<PostComment | null, { postId: string; commentId: string }>({
      query: ({ postId, commentId }) => callPath`v1/moderation/reports/Post/${postId}/comments/${commentId}`,
      transformResponse: ({ records }: { records?: PostComment[] }, _, { commentId }) => {
        // A missing `records` is a broken answer and fails, while an empty array means that the
        // comment is gone and gives null.
        if (!records) throw new Error('The answer holds no comments');
        const [comment] = readComments(records);
        return comment ? { ...comment, ...(comment.objectId === commentId && { marked: true }) } : null;
      },
    }),
    createComment: build.mutation<PostComment, WrittenComment>({
      query: ({ postId, text, mentionedUserIds }) => ({
        url: callPath`v1/newsfeed/${postId}/comments`,
        method: 'POST',
        body: { record: { text, mentionedUserIds } },
      }),
      // The check comes before the defaults, so that an answer without a comment can't pass as an
      // empty one.
      transformResponse: (answer: { record?: PostComment }) =>
        readRecord(requireComment(answer), EMPTY_COMMENT),
      onQueryStarted({ postId }, { dispatch, queryFulfilled }) {
        queryFulfilled.then(({ data }) => {
          dispatch(addComment({ postId, id: data.objectId, attributes: data }));
          dispatch(changeCommentsCount({ id: postId, change: 1 }));
        }, leaveToCaller);
      },
    }),
    updateComment: build.mutation<PostComment, WrittenComment & { id: string }>({
      query: ({ postId, id, text, mentionedUserIds }) => ({
        url: callPath`v1/newsfeed/${postId}/comments/${id}`,
        method: 'PUT',
        body: { record: { text, mentionedUserIds } },
      }),
      transformResponse: requireComment,
      onQueryStarted({ id, text }, { dispatch, getState, queryFulfilled }) {
        queryFulfilled.then(({ data }) => {
          // The answer may tell no more than what has changed.
          const known = { ...selectComments(getState()).entities[id], text };
          dispatch(patchComment({ id, attributes: readRecord(data, known) }));
        }, leaveToCaller);
      },
    }),
    /** Hides the comment at once. It comes back when the server still has it. */
    removeComment: build.mutation<unknown, ErrorHandlingArgs & { postId: string; id: string }>({
      async queryFn({ postId, id }, { getState }, _options, send) {
        const url = callPath`v1/newsfeed/${postId}/comments/${id}`;
        const result = await send({ url, method: 'DELETE' });
        if (!result.error || isRefusal(result.error)) return result;
        // Without a refusal, only the answer may have got lost.
        const shownCount = selectComments(getState() as RootState).posts[postId]?.list.length ?? 0;
        // The comment may have slid down since the list loaded, so the page reaches beyond what is
        // shown: with 3 shown, it asks for 53.
        const size = shownCount + RECENT_COMMENTS;
        const { data } = await send(describeCommentsPage({ postId, page: 0, size }));
        const { records } = (data ?? {}) as PageAnswer<PostComment>;
        // Without `records`, as when this second call fails too, nothing is proven: `isGone` is
        // undefined and the first error stands.
        const isGone = records && !records.some((comment) => comment?.objectId === id);
        // Giving `data` turns the failed call into a success, so that `onQueryStarted` drops the
        // comment instead of showing it again.
        return isGone ? { data: null } : result;
      },
      onQueryStarted({ postId, id }, { dispatch, queryFulfilled }) {
        const setHidden = (hidden: boolean) => dispatch(patchComment({ id, attributes: { hidden } }));
        setHidden(true);
        queryFulfilled.then(
          () => {
            dispatch(dropComment({ postId, id }));
            // The count falls only now, not on hiding, so a failure has no count to restore.
            dispatch(changeCommentsCount({ id: postId, change: -1 }));
          },
          () => setHidden(false),
        );
      },
    }),
  }),
});

export const { useCreateCommentMutation, useUpdateCommentMutation } = commentsApi;

/** Adds to the first page the comments that were written here while it was on its way: it may not hold them yet. */
function keepNewer(page: RecordPage<PostComment>, before: string[], now: string[]): RecordPage<PostComment> {
  // Newer comments stand in front of the first known id. With `before` b, c, a page of b, c, d and
  // `now` a, b, c, that id has index 1 and only a is added. If the page already holds a, the index
  // is 0 and nothing is added twice.
  const known = [...before, ...page.list];
  const newerCount = now.findIndex((id) => known.includes(id));
  // With -1 no id is known, as when the first comment of an empty list was written meanwhile: all
  // of `now` is kept.
  const newer = newerCount < 0 ? now : now.slice(0, newerCount);
  // An unknown total stays null; a total of 7 with one newer comment becomes 8.
  const { total } = page.meta;
  return {
    ...page,
    meta: { ...page.meta, total: total && total + newer.length },
    list: [...newer, ...page.list],
  };
}

/** Fails without a record: nobody could tell whether the server has kept the comment. */
function requireComment({ record }: { record?: PostComment }) {
  if (!record) throw new Error('The answer has no comment');
  return record;
}

function describeCommentsPage({ postId, page, size, isModeration, highlightedComment }: CommentsPageArgs) {
  const params = { page, size: size ?? COMMENTS_PAGE_SIZE };
  const reportUrl = callPath`v1/moderation/reports/Post/${postId}/comments`;
  // A highlighted comment wins over `isModeration`, and `includeAll` isn't sent then.
  if (highlightedComment)
    return { url: callPath`v1/moderation/reports/Post/${postId}/comments/${highlightedComment}`, params };
  if (isModeration) return { url: reportUrl, params: { ...params, includeAll: true } };
  return { url: callPath`v1/newsfeed/${postId}/comments`, params };
}
