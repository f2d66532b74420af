/*
 * Draws one item of the chat's history: the question in an outgoing bubble and the assistant's
 * answer below it. Either half is left out when its `visible` flag is off. The answer gets all the
 * props, while the question needs only its text and, on the console, adds the person's avatar from
 * the session.
 */
import styled from '@emotion/styled';
import { memo } from 'react';
import { useIsConsole, useTavrinProfile } from '../../../core/session/AppContext';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import { CopilotMessageBubble } from '../shared/CopilotMessageBubble';
import { CopilotMessageText } from '../shared/CopilotMessageText';
import type { CopilotHistoryItem } from '../state/chatCopilotState';
import { CopilotAssistantMessage } from './CopilotAssistantMessage';

export interface ChatExchangeProps {
  /**
   * Compared by reference in `memo`, so a change needs a new object; one altered in place wouldn't
   * be drawn.
   */
  item: CopilotHistoryItem;
  isFirst: boolean;
  /** No later answer has taken its place. A failure doesn't count as one. */
  isCurrent: boolean;
  /**
   * Should keep its identity between drawings, or `memo` can't spare any exchange.
   */
  onChangeInput: (text: string) => void;
}

/** A question and its answer. It draws again only when one of them changes. */
export const ChatExchange = memo(function ChatExchange(props: ChatExchangeProps) {
  const { request, response } = props.item;
  return (
    <div>
      {request.visible && <CopilotRequestBubble content={request.content} />}
      {response.visible && <CopilotAssistantMessage {...props} />}
    </div>
  );
});

function CopilotRequestBubble({ content }: { content: string | null }) {
  const isConsole = useIsConsole();
  const profile = useTavrinProfile();
  return (
    <Request>
      {isConsole && <InitialsAvatar src={profile} size={32} />}
      <CopilotMessageBubble outgoing isMobile={!isConsole}>
        <CopilotMessageText outgoing dir="auto">
          {content}
        </CopilotMessageText>
      </CopilotMessageBubble>
    </Request>
  );
}

const Request = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'flex-end',
  gap: 4,
  marginBottom: 12,
});
