/*
 * Draws the foot of the chat: the message input, where the topic has one, above a disclaimer that
 * shows for every topic.
 */
import styled from '@emotion/styled';
import type { Ref } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { CopilotDisclaimer } from '../shared/CopilotDisclaimer';
import { selectChatCopilot } from '../state/chatCopilotSlice';
import { useOpening } from './copilotHooks';
import { MessageInput, type MessageInputHandle } from './MessageInput';
import { useIsCopilotEnabled } from './useCopilotTemplate';

export function ChatFooter({ input }: { input: Ref<MessageInputHandle> }) {
  const { currentTopic: topic } = useOpening();
  const isHidden = useStoreSelector((state) => selectChatCopilot(state).shouldHideInputBox);
  const isCopilotEnabled = useIsCopilotEnabled();
  // Editing a shift goes without an input, the in-situ schedule has one only while the copilot is
  // enabled, and other topics have one regardless.
  const hasInput =
    topic !== CopilotTopic.ShiftEditAssistant && (topic !== CopilotTopic.InSituSchedule || isCopilotEnabled);
  // The key gives each topic a fresh input, whereas `hidden` leaves the input mounted.
  return (
    <Footer>
      {hasInput && <MessageInput key={topic} ref={input} topic={topic} hidden={isHidden} />}
      <CopilotDisclaimer />
    </Footer>
  );
}

const Footer = styled.footer(({ theme }) => ({
  padding: '18px 10px 18px 18px',
  borderTop: `1px solid ${theme.colors.divider}`,
}));
