import styled from '@emotion/styled';
import { useEffect, useEffectEvent } from 'react';
import { sanitizeHtml } from '../../../../ui/html/sanitizeHtml';
import { CopilotMessageBubble } from '../../../assistant/shared/CopilotMessageBubble';
import { CopilotMessageText } from '../../../assistant/shared/CopilotMessageText';
import { createMarkdownRenderer } from '../../../assistant/shared/createMarkdownRenderer';
import { MarkdownText } from '../../../assistant/shared/MarkdownText';
import { readPostHtml } from '../../../content/shared/editor/readPostHtml';
import { writePostHtml } from '../../../content/shared/editor/writePostHtml';
import { type CopilotRequest, useSendCopilotMessage } from './useSendCopilotMessage';
import type { WrittenDraft } from './useWritingHelp';

interface GrowingDraftProps {
  /** Sent once, at the start. */
  request: CopilotRequest;
  onFirstWords: () => void;
  /** Called with the complete draft, or without one when there will be none. */
  onEnd: (draft?: WrittenDraft) => void;
}

/** Shows what the assistant writes while it writes. */
export function GrowingDraft({ request, onFirstWords, onEnd }: GrowingDraftProps) {
  const { sendCopilotMessage, streamResponseText, copilotResponse, isStreamDone, hasFailed } =
    useSendCopilotMessage();
  const hasWords = streamResponseText.trim() !== '';
  const isOver = isStreamDone || hasFailed;

  const send = useEffectEvent(() => void sendCopilotMessage(request));
  useEffect(() => {
    let isCurrent = true;
    // React's strict mode takes the first drawing back at once and starts anew: one draft is enough.
    queueMicrotask(() => isCurrent && send());
    return () => {
      isCurrent = false;
    };
  }, []);

  const start = useEffectEvent(onFirstWords);
  useEffect(() => {
    if (hasWords) start();
  }, [hasWords]);

  const end = useEffectEvent(() => {
    // Only the closing record says that no words are missing: a lost connection may look like an end.
    const isComplete = hasWords && !hasFailed && copilotResponse;
    onEnd(
      isComplete ? { html: toPostHtml(streamResponseText), requestId: copilotResponse.requestId } : undefined,
    );
  });
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  if (!hasWords) return null;
  return (
    <Sheet>
      <CopilotMessageText styleRevert>
        <MarkdownText text={streamResponseText} />
      </CopilotMessageText>
    </Sheet>
  );
}

const markdown = createMarkdownRenderer({ breaks: true });
// Without the line break that usually follows the tag: the editor would show it as a blank.
markdown.renderer.rules.softbreak = () => '<br>';
markdown.renderer.rules.hardbreak = () => '<br>';

/** As the editor would store it. */
const toPostHtml = (text: string) => writePostHtml(readPostHtml(sanitizeHtml(markdown.render(text))));

const Sheet = styled(CopilotMessageBubble)(({ theme }) => ({
  minHeight: 150,
  maxHeight: 430,
  marginBottom: 0,
  border: `1px solid ${theme.colors.itemBorder}`,
  background: theme.colors.inputBg,
  overflow: 'auto',
}));
