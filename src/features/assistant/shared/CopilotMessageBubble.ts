/*
 * Styles the bubble of a chat message: outgoing ones are coloured and indented at the inline
 * start, the others pale. A square lower corner marks the writer's side, for answers on mobile
 * only.
 */
import styled from '@emotion/styled';
import { COPILOT_COLOR } from './copilotVocabulary';

interface BubbleProps {
  /** What a person wrote, not the assistant. */
  outgoing?: boolean;
  isMobile?: boolean;
}

export const CopilotMessageBubble = styled.div<BubbleProps>(({ outgoing, isMobile }) => ({
  padding: '10px 20px',
  borderRadius: isMobile ? 20 : 8,
  overflowWrap: 'anywhere',
  ...(outgoing
    ? { background: COPILOT_COLOR, marginInlineStart: '2rem', borderEndEndRadius: 0 }
    : { background: '#eef2fb', marginBottom: 4 }),
  ...(isMobile && !outgoing && { marginInlineEnd: '2rem', borderEndStartRadius: 0 }),
}));
