import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { i18n } from '../../../i18n/i18n';
import { COMMENTS_PAGE_SIZE, type CommentChoice } from '../api/commentsPage';
import { sendPostCall } from '../api/sendPostCall';
import { endComments, selectComments } from '../state/commentsSlice';

/** Brings the next comments of a post, and tells whether that worked. A message says when it didn't. */
export const loadMoreComments =
  (postId: string, choice: CommentChoice) =>
  async (dispatch: StoreDispatch, getState: () => RootState): Promise<boolean> => {
    const readCounts = () => {
      const { list = [], meta } = selectComments(getState()).posts[postId] ?? {};
      return { count: list.length, total: meta?.total ?? null };
    };
    const load = async (page: number, size = COMMENTS_PAGE_SIZE) => {
      const args = {
        postId,
        page,
        size,
        ...choice,
        errorMessage: i18n.t('global:unable-to-load-comments'),
        errorHandlingStrategy: ErrorHandlingStrategy.Toast,
      };
      const { error } = await dispatch(sendPostCall('loadCommentsPage', args));
      return !error;
    };

    const known = readCounts();
    // Counted from the comments that are there: new and deleted ones move all others from page to page.
    const nextPage = Math.floor(known.count / COMMENTS_PAGE_SIZE);
    if (!(await load(nextPage))) return false;
    const hasFewer = (readCounts().total ?? Infinity) < (known.total ?? 0);
    if (nextPage > 0 && (hasFewer || readCounts().count === known.count)) {
      // Others have deleted comments. Those behind them have moved up onto pages that were loaded before.
      if (!(await load(0, known.count + COMMENTS_PAGE_SIZE))) return false;
    }
    // No comment has come, so the total of the server counts some that it doesn't show.
    if (readCounts().count <= known.count) dispatch(endComments({ postId }));
    return true;
  };
