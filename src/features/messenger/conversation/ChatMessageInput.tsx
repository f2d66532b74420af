/*
 * Shows the bar for writing a message: chosen files, errors, and a row with the attach button,
 * emoji button, text field and send button. Text and files live in the form that `useMessageForm`
 * gives for this channel, and this component holds no state of its own. Typing and emojis both go
 * through `change`, `watch` redraws the bar, and `submit` decides whether `send` is called.
 */
import styled from '@emotion/styled';
import type { SubmitEvent } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { AttachedFilesPreview } from '../../../ui/attachments/AttachedFilesPreview';
import { FileUploadField } from '../../../ui/attachments/FileUploadField';
import { Icon } from '../../../ui/icons/Icon';
import { SendIcon } from '../../../ui/icons/SendIcon';
import { ChatComposerTextarea } from './ChatComposerTextarea';
import {
  ChatComposerAttachIcon,
  ChatComposerAttachSlot,
  ChatComposerBar,
  ChatComposerErrorText,
  ChatComposerForm,
  ChatComposerSendButton,
} from './composerParts';
import { EmojiButton } from './EmojiButton';
import { useMessageForm } from './useMessageForm';

/**
 * Counted as JavaScript counts a string's length, so an emoji such as 👍 takes two. Exactly 5000
 * may still be sent, 5001 not.
 */
const LONGEST_MESSAGE = 5000;

/** Where a message is written. Enter breaks the line; only the button sends. */
export function ChatMessageInput({ channelUrl }: { channelUrl: string }) {
  const { t } = useTexts(['messenger', 'global', 'feed']);
  const { form, send } = useMessageForm(channelUrl);
  const [message, attachments] = form.watch(['message', 'attachments']);
  const isTooLong = message.length > LONGEST_MESSAGE;
  // Sets the whole text. The emoji button therefore reads the current value with `getValues` and
  // appends to it, wherever the caret is.
  const change = (text: string) => form.setValue('message', text, { shouldDirty: true });

  function submit(event: SubmitEvent) {
    // Otherwise the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // Blanks alone aren't sent, but a file may go without any text. A text that is too long holds
    // back its files as well.
    if (!isTooLong && (message.trim() || attachments.length)) send();
  }

  return (
    <ChatComposerBar>
      <AttachedFilesPreview
        files={attachments}
        onRemove={(removed) => {
          // The error may have been about the file that is now removed, and setting the value
          // doesn't clear it.
          form.clearErrors('attachments');
          // Compares the objects, not the names: of two files called `a.png`, just the chosen one
          // goes.
          const left = attachments.filter((file) => file !== removed);
          form.setValue('attachments', left, { shouldDirty: true });
        }}
      />
      <ChatComposerErrorText error={{ message: form.formState.errors.attachments?.message }} />
      <ChatComposerErrorText error={{ message: isTooLong ? t('feed:message-too-long-chat') : '' }} />
      <Row onSubmit={submit}>
        <ChatComposerAttachSlot id="tavrin_consCC_messages_Chat_Message_Attach_btn">
          <FileUploadField form={form} uploadSource="attachments" rawFiles>
            <ChatComposerAttachIcon size={36} iconSize={20} role="img" aria-label={t('attach-files')}>
              <Icon>
                <path d="m20 11-8.5 8.5a5 5 0 0 1-7-7L13 4a3.3 3.3 0 0 1 4.7 4.7l-8.4 8.4a1.7 1.7 0 0 1-2.4-2.4L14.5 7" />
              </Icon>
            </ChatComposerAttachIcon>
          </FileUploadField>
        </ChatComposerAttachSlot>
        <EmojiButton
          id="tavrin_consCC_messages_Chat_Message_Emoji_btn"
          onChoose={(emoji) => change(form.getValues('message') + emoji)}
        />
        <ChatComposerTextarea
          id="tavrin_consCC_messages_Chat_Message_Write_area"
          spellCheck
          value={message}
          onChange={(event) => change(event.currentTarget.value)}
          placeholder={t('global:chat-message-placeholder')}
          aria-label={t('global:chat-message-placeholder')}
        />
        <ChatComposerSendButton
          id="tavrin_consCC_messages_Chat_Message_Send_btn"
          aria-label={t('global:send')}
          // The field keeps the focus, and the phone its keyboard: the next message often follows at once.
          onMouseDown={(event) => event.preventDefault()}
        >
          <SendIcon />
        </ChatComposerSendButton>
      </Row>
    </ChatComposerBar>
  );
}

/**
 * Adds to the shared form for this bar alone; other places that use `ChatComposerForm` keep their
 * layout.
 */
const Row = styled(ChatComposerForm)({ position: 'relative', gap: 4 });
