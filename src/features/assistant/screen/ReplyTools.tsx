/*
 * Lets somebody copy an answer or rate it, and opens a feedback form after a dislike. The thumbs
 * and the form share one function that sends ratings under the topic, the chat and the answer's
 * id. Copying works on the rendered bubble, reached through the ref, and not on the text in the
 * store. Both tools are disabled while the item is still open.
 */
import styled from '@emotion/styled';
import { type RefObject, useState } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { CopilotRate } from '../../../core/vocabulary/CopilotRate';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useChatRecordRateMutation } from '../api/answersApi';
import { AnswerFeedback } from '../shared/AnswerFeedback';
import { CopyIcon } from '../shared/copilotIcons';
import { CopilotCaption } from '../shared/copilotParts';
import {
  COPILOT_FEEDBACK_DEFAULTS,
  COPILOT_ID_PREFIX,
  type CopilotFeedback,
} from '../shared/copilotVocabulary';
import { AnswerTool, ThumbButtons } from '../shared/ThumbButtons';
import { type CopilotHistoryItem, isOpen } from '../state/chatCopilotState';
import { useTopicField } from './copilotHooks';
import { copyAnswer } from './copyAnswer';

interface ReplyToolsProps {
  topic: CopilotTopic;
  item: CopilotHistoryItem;
  bubble: RefObject<HTMLElement | null>;
}

/** Copies an answer and rates it. */
export function ReplyTools({ topic, item, bubble }: ReplyToolsProps) {
  const { t } = useTexts('chatCopilot');
  const chatId = useTopicField('chatId');
  const showMessage = useSnackbarMessage();
  const [record] = useChatRecordRateMutation();
  const [isCopied, setIsCopied] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const { id: requestId, rate } = item.response;
  const iconSize = useIsConsole() ? 18 : 22;

  // The defaults come first, so the given fields win: `{ rating: -1 }` replaces the rating and
  // leaves the others at their defaults. The result is returned so that the feedback form can
  // follow how the sending went.
  const sendRating = (feedback: Partial<CopilotFeedback>) =>
    record({ topic, chatId, requestId, body: { ...COPILOT_FEEDBACK_DEFAULTS, ...feedback } });
  // The thumb, not the number, decides whether the form is open, and it doesn't wait for the
  // server.
  const toggleRate = (chosen: CopilotRate, rating: number) => {
    sendRating({ rating });
    setIsAsking(chosen === CopilotRate.Disliked);
  };
  // Does nothing without a bubble. A copy that fails shows a message and leaves the caption away.
  const copy = () =>
    bubble.current &&
    copyAnswer(bubble.current).then(
      () => setIsCopied(true),
      () => showMessage('error'),
    );

  const disabled = isOpen(item);
  return (
    <>
      <Row>
        {isCopied && <CopilotCaption role="status">{t('component:tvFormulaExplain.copied')}</CopilotCaption>}
        <AnswerTool
          id={`${COPILOT_ID_PREFIX}_copy_btn`}
          aria-label={t('copy')}
          disabled={disabled}
          onClick={copy}
        >
          <CopyIcon size={iconSize} />
        </AnswerTool>
        <ThumbButtons rate={rate} disabled={disabled} iconSize={iconSize} onRate={toggleRate} />
      </Row>
      {isAsking && <AnswerFeedback send={sendRating} close={() => setIsAsking(false)} />}
    </>
  );
}

const Row = styled.div({ display: 'flex', alignItems: 'center', justifyContent: 'flex-end' });
