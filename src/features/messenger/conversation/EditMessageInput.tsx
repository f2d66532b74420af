/*
 * Lets a message be rewritten in place. The form holds the text, and each change is also reported
 * to the parent, which can so keep a draft beyond the life of this component. Saving closes the
 * editor when the parent reports success and the text is still the one that was sent. Cancelling
 * closes it at once, without sending.
 */
import styled from '@emotion/styled';
import { type SubmitEvent, useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { CheckMarkIcon } from '../../../ui/icons/CheckMarkIcon';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { ChatComposerTextarea } from './ChatComposerTextarea';
import { ChatComposerIconButton } from './composerParts';
import { EmojiButton } from './EmojiButton';

/**
 * A text of exactly 1000 characters can still be saved; 1001 bring up the error and block saving.
 */
const LONGEST_EDIT = 1000;

interface EditMessageInputProps {
  initialText: string;
  onChange: (text: string) => void;
  onClose: () => void;
  /** Tells whether the message has been changed. Otherwise the text stays here. */
  onSend: (text: string) => Promise<boolean>;
}

/** Takes the place of a message while its writer changes it. */
export function EditMessageInput({ initialText, onChange, onClose, onSend }: EditMessageInputProps) {
  const { t } = useTexts(['global', 'messenger']);
  const form = useUnmountAwareForm({ defaultValues: { text: initialText } }, true);
  const text = form.watch('text');
  const [isSending, setIsSending] = useState(false);

  async function submit(event: SubmitEvent) {
    event.preventDefault();
    // The button isn't disabled for a text that is too long, so this check is what holds it back.
    // It also ignores a second submit while the first is running.
    if (text.length > LONGEST_EDIT || isSending) return;
    setIsSending(true);
    // An emptied text counts as done without a request, so the message stays as it was. Otherwise
    // "text" is the value at the time of submitting, and the line below compares it with what the
    // form holds by then.
    const isDone = !text || (await onSend(text));
    // Whoever has gone on writing meanwhile isn't done.
    if (isDone && form.getValues('text') === text) onClose();
    else setIsSending(false);
  }

  // Typing and emojis both come through here, so form and draft stay equal. A value set by code
  // isn't marked as a change unless "shouldDirty" asks for it.
  function change(value: string) {
    form.setValue('text', value, { shouldDirty: true });
    onChange(value);
  }

  // False within the limit, which becomes an empty message below.
  const problem = text.length > LONGEST_EDIT && t('messenger:max-length-field', { number: LONGEST_EDIT });
  return (
    <>
      <Form onSubmit={submit}>
        <EmojiButton onChoose={(emoji) => change(text + emoji)} />
        <ChatComposerTextarea
          autoFocus
          value={text}
          onChange={(event) => change(event.currentTarget.value)}
          placeholder={t('chat-message-placeholder')}
          aria-label={t('chat-message-placeholder')}
        />
        <Tool type="button" aria-label={t('cancel')} onClick={onClose}>
          <CloseIcon color="currentColor" />
        </Tool>
        <Tool type="submit" aria-label={t('save')} disabled={isSending}>
          <CheckMarkIcon color="currentColor" />
        </Tool>
      </Form>
      <FormErrorText error={{ message: problem || '' }} />
    </>
  );
}

const Form = styled.form(({ theme }) => ({
  position: 'relative',
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  marginTop: 25,
  padding: 4,
  border: `1px solid ${theme.colors.channelList}`,
  borderRadius: 8,
  background: theme.colors.outcomingMessage,
}));

const Tool = styled(ChatComposerIconButton)({ width: 32, height: 32 });
