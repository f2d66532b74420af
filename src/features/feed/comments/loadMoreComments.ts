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
    const countComments = () => selectComments(getState()).posts[postId]?.list.length ?? 0;
    const knownCount = countComments();
    // Counted from what is there: new and deleted comments move all others from page to page.
    const nextPage = Math.floor(knownCount / COMMENTS_PAGE_SIZE);
    // One that has moved while its page was on its way is on the page before.
    for (const page of [nextPage, nextPage - 1].filter((number) => number >= 0)) {
      const args = {
        postId,
        page,
        ...choice,
        errorMessage: i18n.t('global:unable-to-load-comments'),
        errorHandlingStrategy: ErrorHandlingStrategy.Toast,
      };
      const { error } = await dispatch(sendPostCall('loadCommentsPage', args));
      if (error) return false;
      if (countComments() > knownCount) return true;
    }
    // The server has counted some that it doesn't show.
    dispatch(endComments({ postId }));
    return true;
  };
