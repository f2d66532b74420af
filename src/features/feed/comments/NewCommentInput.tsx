/*
 * Connects the comment field of one post to the server and the store. The field hands over its
 * content, and `sendTextOnce` gets all it needs to send it: calls that create or change a comment,
 * and two look-ups, one that asks the server for the newest comments and one that reads those in
 * the store. Both look-ups answer in the shape that `readText` gives. What the server tells also
 * updates the post's comment count.
 */
import { useCurrentProfile } from '../../../core/session/AppContext';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { sendTextOnce } from '../../composer/shared/sendTextOnce';
import { showDone } from '../actions/showDone';
import { commentsApi, useCreateCommentMutation, useUpdateCommentMutation } from '../api/commentsApi';
import { RECENT_COMMENTS } from '../api/commentsPage';
import type { PostComment } from '../api/postRecords';
import { selectComments } from '../state/commentsSlice';
import { updatePost } from '../state/postsSlice';
import { CommentInput } from './CommentInput';

interface NewCommentInputProps {
  postId: string;
  autofocus: boolean;
}

export function NewCommentInput({ postId, autofocus }: NewCommentInputProps) {
  const { t } = useTexts('feed');
  // With the fixed key, somebody who leaves the post and comes back finds the comment still on its way.
  const [createComment, { isLoading, isSuccess }] = useCreateCommentMutation({ fixedCacheKey: postId });
  const memberId = useCurrentProfile()?.memberId;
  const [updateComment] = useUpdateCommentMutation();
  const fetchOwnComments = useFetchOwnComments(postId);
  const findKnown = useFindKnownComments(postId);
  return (
    <CommentInput
      draftId={postId}
      autofocus={autofocus}
      isOnItsWay={isLoading}
      isSent={isSuccess}
      onSend={({ writingId, text, mentionedUserIds }) => {
        const errorHandlingStrategy = ErrorHandlingStrategy.Toast;
        const comment = { postId, text, mentionedUserIds, errorHandlingStrategy };
        return sendTextOnce({
          name: `comment of ${memberId} on ${postId}`,
          draftId: writingId,
          sent: { message: text, mentionedUserIds },
          fetchNewest: fetchOwnComments,
          findKnown,
          // `unwrap` turns a failed call into a rejected promise. Without it the promise would
          // resolve with an error inside, and a failure would look like a comment that was sent.
          send: () => createComment(comment).unwrap(),
          change: (id) => updateComment({ id, ...comment }).unwrap(),
        }).then(() => showDone(t('comment-sent')));
      }}
    />
  );
}

/**
 * Renames `text` to `message`, the key under which `sent` holds the text, so that both can be
 * compared.
 */
const readText = ({ objectId, text: message, createdDate }: PostComment) => ({
  objectId,
  message,
  createdDate,
});

/** Gives the function that fetches the viewer's own among the newest comments. The list then shows all that came. */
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
    // `forceRefetch` asks the server even if this page is in the cache, where a comment sent just
    // now could be missing. Without a subscription, the call doesn't keep its cache entry in use.
    const { meta, entities } = await dispatch(
      commentsApi.endpoints.loadCommentsPage.initiate(args, { forceRefetch: true, subscribe: false }),
    ).unwrap();
    // A total of 0 is a count too and gets written. Only null leaves the post's count as it was.
    if (meta.total !== null) {
      dispatch(updatePost({ id: postId, attributes: { commentsCount: meta.total } }));
    }
    const own = Object.values(entities).filter(({ sender }) => sender.id === ownId);
    return own.map(readText);
  };
}

/** Gives the function that finds the comments on the screen. It gives undefined when none have been loaded. */
function useFindKnownComments(postId: string) {
  const dispatch = useStoreDispatch();
  // The thunk reads the state at the moment of the call, so the result isn't one from an earlier
  // render, and this component doesn't render again with each change of the comments.
  return () =>
    dispatch((_, getState) => {
      const { posts, entities } = selectComments(getState());
      const { list = [], meta } = posts[postId] ?? {};
      const known = list.flatMap((id) => entities[id] ?? []);
      // An empty list with a total of 0 gives `[]`: it is known that there are none. An empty list
      // with a total of 3, or without one, gives undefined: nobody knows yet.
      return known.length || meta?.total === 0 ? known.map(readText) : undefined;
    });
}
