/*
 * Assembles the message bar of a chat from its separate parts: an error line, an attach slot, an
 * icon button, the text area and a send button. Only the text area is live; it keeps what is typed
 * in local state, and nothing reads that text when the send button is pressed.
 */
import { useState } from 'react';
import { ChatComposerTextarea } from '../../../src/features/messenger/conversation/ChatComposerTextarea';
import {
  ChatComposerAttachIcon,
  ChatComposerAttachSlot,
  ChatComposerBar,
  ChatComposerErrorText,
  ChatComposerForm,
  ChatComposerIconButton,
  ChatComposerSendButton,
} from '../../../src/features/messenger/conversation/composerParts';
import { ChevronRightIcon } from '../../../src/ui/icons/ChevronIcons';
import { ClockIcon } from '../../../src/ui/icons/ClockIcon';
import { SearchIcon } from '../../../src/ui/icons/SearchIcon';

export const exhibits = {
  // The error is fixed text and does not depend on the length of the message. Search, clock and
  // chevron icons fill the icon places, so the pictures do not match the labels.
  ChatComposer: () => (
    <ChatComposerBar>
      <ChatComposerErrorText error={{ message: 'The message is too long' }} />
      <ChatComposerForm>
        <ChatComposerAttachSlot>
          <ChatComposerAttachIcon>
            <SearchIcon color="currentColor" />
          </ChatComposerAttachIcon>
        </ChatComposerAttachSlot>
        <ChatComposerIconButton type="button" aria-label="Emoji">
          <ClockIcon color="currentColor" />
        </ChatComposerIconButton>
        <MessageField />
        <ChatComposerSendButton aria-label="Send">
          <ChevronRightIcon />
        </ChatComposerSendButton>
      </ChatComposerForm>
    </ChatComposerBar>
  ),
};

/**
 * A component of its own, so that typing renders just the text area again and not the whole bar.
 */
function MessageField() {
  // Starts as an empty string, not undefined, because React would otherwise treat the text area as
  // uncontrolled until the first change.
  const [text, setText] = useState('');
  return (
    <ChatComposerTextarea
      aria-label="Message"
      placeholder="Write a message"
      value={text}
      onChange={(event) => setText(event.currentTarget.value)}
    />
  );
}
