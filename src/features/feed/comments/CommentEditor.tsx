import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useUpdateCommentMutation } from '../api/commentsApi';
import type { PostComment } from '../api/postRecords';
import { CommentInput } from './CommentInput';

interface CommentEditorProps {
  comment: PostComment;
  postId: string;
  close: () => void;
}

/** Takes the place of a comment while its author changes it. */
export function CommentEditor({ comment: { objectId: id, text }, postId, close }: CommentEditorProps) {
  const [updateComment] = useUpdateCommentMutation();
  return (
    <CommentInput
      draftId={id}
      message={text}
      autofocus
      undoEditing={close}
      onSend={async (content) => {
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
