/*
 * Shows the field for a comment: a rich text editor with a button to send, or with buttons to save
 * and undo when undoEditing is given. useCommentForm keeps the form's state: the editor reports
 * text and mentions to it, and a submit calls its send. Focus and blur tell the store whether
 * somebody is writing.
 */
import styled from '@emotion/styled';
import type { SubmitEvent } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { CheckCircleIcon } from '../../../ui/icons/CheckCircleIcon';
import { SendIcon } from '../../../ui/icons/SendIcon';
import { touchArea } from '../../../ui/theme/touchArea';
import { RichTextEditor } from '../../content/shared/editor/RichTextEditor';
import { useUserSearch } from '../../content/shared/editor/useUserSearch';
import { setCommentCreating } from '../state/commentsSlice';
import { CancelEditIcon } from './CancelEditIcon';
import { CommentField } from './CommentField';
import { type CommentFormOptions, useCommentForm } from './useCommentForm';

interface CommentInputProps extends CommentFormOptions {
  autofocus?: boolean;
  /** The draft is still being sent by a field that somebody has left since. */
  isOnItsWay?: boolean;
  /** Leaves a comment as it was before somebody began to change it. Absent for a new comment. */
  undoEditing?: () => void;
}

/** Writes a comment, or changes one. */
export function CommentInput({ autofocus, isOnItsWay = false, undoEditing, ...options }: CommentInputProps) {
  const { t } = useTexts('feed');
  const dispatch = useStoreDispatch();
  const searchUser = useUserSearch();
  // The editor gets start.text as a default value, which counts just when it mounts. A new
  // start.round, its key, therefore mounts it again with the new text. Autofocus works in round 0
  // alone.
  const { start, error, ...form } = useCommentForm(options);
  // Either kind of sending locks the editor and the submit button. Undo stays available.
  const isSending = form.isSending || isOnItsWay;

  function submit(event: SubmitEvent) {
    // Without this, the browser would submit the form itself and load the page anew.
    event.preventDefault();
    form.send();
  }

  // React's focus events bubble, so the form hears of its editor and its buttons alike. A move
  // from the text to a button dispatches false, then true.
  return (
    <Form
      onSubmit={submit}
      onFocus={() => dispatch(setCommentCreating(true))}
      onBlur={() => dispatch(setCommentCreating(false))}
    >
      <CommentField>
        <Text>
          <RichTextEditor
            key={start.round}
            placeholder={t('add-comment')}
            defaultValue={start.text}
            onChange={form.changeText}
            onChangeMentions={form.changeMentions}
            searchUser={searchUser}
            disabled={isSending}
            autofocus={autofocus && start.round === 0}
          />
        </Text>
        {undoEditing ? (
          <>
            <Tool type="submit" aria-label={t('edit')} disabled={isSending}>
              <CheckCircleIcon />
            </Tool>
            <Tool
              aria-label={t('undo')}
              onClick={() => {
                // Comes first, as undoEditing may take this whole field away.
                form.startAnew();
                undoEditing();
              }}
            >
              <CancelEditIcon />
            </Tool>
          </>
        ) : (
          <Tool type="submit" aria-label={t('send')} disabled={isSending}>
            <SendIcon />
          </Tool>
        )}
      </CommentField>
      <FormErrorText error={{ message: error }} />
    </Form>
  );
}

const Form = styled.form({ flex: 1, minWidth: 0 });

/**
 * A flex item doesn't shrink below its content unless minWidth is 0. Without it, a long word could
 * push the buttons out of the frame.
 */
const Text = styled.div({ flex: 1, minWidth: 0, paddingBlock: 10 });

/**
 * flex-end keeps the button at the bottom when the text grows over several lines.
 */
const Tool = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  ...theme.flexCenter,
  flexShrink: 0,
  alignSelf: 'flex-end',
  width: 36,
  height: 44,
  color: theme.colors.tavrinCtaColor,
}));
