import { useCurrentProfile } from '../../../core/session/AppContext';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { sendTextOnce } from '../../composer/shared/sendTextOnce';
import { commentsApi, useCreateCommentMutation } from '../api/commentsApi';
import { updatePost } from '../state/postsSlice';
import { CommentInput } from './CommentInput';

interface NewCommentInputProps {
  postId: string;
  autofocus: boolean;
}

/** Writes a comment on a post. */
export function NewCommentInput({ postId, autofocus }: NewCommentInputProps) {
  // Whoever leaves the post and comes back finds the comment still on its way.
  const [createComment, { isLoading, isSuccess }] = useCreateCommentMutation({ fixedCacheKey: postId });
  const fetchOwnComments = useFetchOwnComments(postId);
  return (
    <CommentInput
      draftId={postId}
      autofocus={autofocus}
      isOnItsWay={isLoading}
      isSent={isSuccess}
      onSend={({ text, mentionedUserIds }) =>
        sendTextOnce(
          { postId, message: text, mentionedUserIds },
          ({ message, ...comment }) =>
            createComment({
              ...comment,
              text: message,
              errorHandlingStrategy: ErrorHandlingStrategy.Toast,
            }).unwrap(),
          fetchOwnComments,
        )
      }
    />
  );
}

/** Others may have written a lot since somebody's first try. */
const RECENT_COMMENTS = 50;

/** The newest comments of a post that are the viewer's own. All that the server has are then there to see, too. */
function useFetchOwnComments(postId: string) {
  const dispatch = useStoreDispatch();
  const ownId = useCurrentProfile()?.memberId;
  return async () => {
    const args = {
      postId,
      page: 0,
      size: RECENT_COMMENTS,
      errorHandlingStrategy: ErrorHandlingStrategy.Toast,
    };
    const { meta, entities } = await dispatch(
      commentsApi.endpoints.loadCommentsPage.initiate(args, { forceRefetch: true, subscribe: false }),
    ).unwrap();
    if (meta.total !== null) {
      dispatch(updatePost({ id: postId, attributes: { commentsCount: meta.total } }));
    }
    const own = Object.values(entities).filter(({ sender }) => sender.id === ownId);
    return own.map(({ text: message, createdDate }) => ({ message, createdDate }));
  };
}
