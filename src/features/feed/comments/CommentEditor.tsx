/*
 * Fills a CommentInput with the text of an existing comment and saves what it sends back. The
 * comment's id also names the draft.
 */
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useUpdateCommentMutation } from '../api/commentsApi';
import type { PostComment } from '../api/postRecords';
import { CommentInput } from './CommentInput';

interface CommentEditorProps {
  comment: PostComment;
  postId: string;
  autofocus: boolean;
  close: () => void;
}

/** Takes the place of a comment while its author changes it. */
export function CommentEditor({ comment, postId, autofocus, close }: CommentEditorProps) {
  const { objectId: id, text } = comment;
  const [updateComment] = useUpdateCommentMutation();
  return (
    <CommentInput
      draftId={id}
      message={text}
      autofocus={autofocus}
      undoEditing={close}
      onSend={async (content) => {
        // unwrap throws when the server refuses, so close is skipped and the field stays open with
        // the changed text.
        await updateComment({
          id,
          postId,
          ...content,
          errorHandlingStrategy: ErrorHandlingStrategy.Toast,
        }).unwrap();
        close();
      }}
    />
  );
}
