import type { AppCallError } from '../../../core/store/appBaseQuery';
import type { StoreDispatch } from '../../../core/store/hooks';
import { commentsApi } from '../api/commentsApi';
import type { Post } from '../api/postRecords';
import { postsApi } from '../api/postsApi';
import { type ModerationReport, moderationReportKey } from '../api/reportRecords';
import { setCommentsPage } from '../state/commentsSlice';
import { updateModeration } from '../state/moderationSlice';

const AFRESH = { forceRefetch: true, subscribe: false };

/**
 * Gives the reported post, or the post of the reported comment: null when either is gone, undefined for a report on
 * something else. In the store, the post's comments start anew: each report on a comment shows others. Fails when a
 * call does.
 */
export const loadReportOrigin =
  (report: ModerationReport) =>
  async (dispatch: StoreDispatch): Promise<Post | null | undefined> => {
    const { messageId, type, parentMessageId = '' } = report;
    const isComment = type === 'PostComment';
    if (!isComment && type !== 'Post') return undefined;
    const postId = isComment ? parentMessageId : messageId;
    const { loadPost } = postsApi.endpoints;
    const { loadComment } = commentsApi.endpoints;
    const [post, comment] = await Promise.all([
      dispatch(loadPost.initiate({ id: postId, isModeration: true }, AFRESH)).then(readAnswer),
      isComment
        ? dispatch(loadComment.initiate({ postId, commentId: messageId }, AFRESH)).then(readAnswer)
        : undefined,
    ]);
    if (!post || comment === null) {
      dispatch(updateModeration({ id: moderationReportKey(report), attributes: { deleted: true } }));
      return null;
    }
    dispatch(
      setCommentsPage({
        postId,
        meta: { page: null, pageCount: null, total: post.commentsCount },
        list: comment ? [comment.objectId] : [],
        entities: comment ? { [comment.objectId]: comment } : {},
      }),
    );
    // A reported post is covered, but the moderator has to read it.
    return { ...post, highlightedComment: isComment ? messageId : undefined, reported: false };
  };

function readAnswer<Item>({ data, error }: { data?: Item; error?: unknown }) {
  if (error && (error as AppCallError).status !== 404) throw error;
  return data ?? null;
}
