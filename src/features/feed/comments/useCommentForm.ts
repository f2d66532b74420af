import { useRef, useState } from 'react';
import { generateRequestId } from '../../../core/rest/generateRequestId';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useDraft } from '../../../ui/forms/useDraft';
import { useSkipFirstEffect } from '../../../ui/forms/useSkipFirstEffect';
import { useUnmountAnswer } from '../../../ui/forms/useUnmountAnswer';
import { waitForLastWord } from '../../../ui/forms/waitForLastWord';
import { stripTags } from '../../../ui/text/stripTags';
import { EMPTY_EDITOR_HTML } from '../../content/shared/editor/editorProps';
import { findMentionedIds } from '../../content/shared/editor/findMentionedIds';

const LONGEST_COMMENT = 1000;

export interface CommentContent {
  /** Stays the same until the comment has been sent, also when its writer has left the post and comes back. */
  writingId: string;
  /** HTML. */
  text: string;
  mentionedUserIds: string[];
}

export interface CommentFormOptions {
  /** The post to comment on, or the comment to change: what was typed stays under this id until it has been sent. */
  draftId: string;
  /** The text to change. */
  message?: string;
  /** Turns true once the server has the comment, also one from a field that somebody has left since. */
  isSent?: boolean;
  /** Fails when the server doesn't take the comment. */
  onSend: (content: CommentContent) => Promise<unknown>;
}

/** The content of a comment field. It stays when sending fails, and is there again after somebody has left the post. */
export function useCommentForm(options: CommentFormOptions) {
  const { draftId, message = EMPTY_EDITOR_HTML, isSent = false, onSend } = options;
  const { t } = useTexts('feed');
  const [draft, keepDraft] = useDraft(`comment ${draftId}`, '', true);
  const [keptWritingId = generateRequestId(), keepWritingId] = useDraft<string | undefined>(
    `writing ${draftId}`,
    undefined,
    true,
  );
  const [start, setStart] = useState({ text: draft ?? message, round: 0 });
  const [error, setError] = useState<string>();
  const [isSending, setIsSending] = useState(false);
  const content = useRef<CommentContent>({
    writingId: keptWritingId,
    text: start.text,
    mentionedUserIds: findMentionedIds(start.text),
  });
  const isDirty = useRef(draft !== undefined);
  useUnmountAnswer(isDirty);

  function findProblem() {
    const text = stripTags(content.current.text.replaceAll('&nbsp;', ' '));
    if (!text) return t('required');
    return text.length > LONGEST_COMMENT ? t('comment-too-long') : undefined;
  }

  function beginAnother() {
    content.current.writingId = generateRequestId();
    keepWritingId();
  }

  function startAnew() {
    if (!isDirty.current) return;
    isDirty.current = false;
    Object.assign(content.current, { text: message, mentionedUserIds: findMentionedIds(message) });
    keepDraft();
    beginAnother();
    setStart(({ round }) => ({ text: message, round: round + 1 }));
  }

  useSkipFirstEffect(() => {
    if (isSent) startAnew();
  }, [isSent]);

  const send = useAttempt(async () => {
    // The second half of a double tap finds the field empty, and must not ask for a text.
    if (start.round > 0 && !isDirty.current) return;
    await waitForLastWord();
    const problem = findProblem();
    setError(problem);
    if (!problem) {
      setIsSending(true);
      keepWritingId(content.current.writingId);
      // The call itself says what went wrong.
      await onSend(content.current).then(startAnew, () => undefined);
      setIsSending(false);
    }
  });

  return {
    /** The editor starts with this text, and again in each new round. */
    start,
    error,
    isSending,
    send,
    startAnew,
    changeText(text: string) {
      content.current.text = text;
      isDirty.current = text !== message;
      keepDraft(isDirty.current ? text : undefined);
      // Somebody who empties the field gives up that comment. What they write next is another one.
      if (!isDirty.current) beginAnother();
      setError(findProblem());
    },
    changeMentions(ids: string[]) {
      content.current.mentionedUserIds = ids;
    },
  };
}
