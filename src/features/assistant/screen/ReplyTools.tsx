import styled from '@emotion/styled';
import { type RefObject, useState } from 'react';
import { useIsConsole } from '../../../core/session/AppContext';
import { CopilotRate } from '../../../core/vocabulary/CopilotRate';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useChatRecordRateMutation } from '../api/answersApi';
import {
  CopyIcon,
  ThumbDownAlt,
  ThumbDownOffAltOutlined,
  ThumbUpAlt,
  ThumbUpOutlined,
} from '../shared/copilotIcons';
import { CopilotCaption } from '../shared/copilotParts';
import {
  COPILOT_FEEDBACK_DEFAULTS,
  COPILOT_ID_PREFIX,
  type CopilotFeedback,
} from '../shared/copilotVocabulary';
import { type CopilotHistoryItem, isOpen } from '../state/chatCopilotState';
import { AnswerFeedback } from './AnswerFeedback';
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

  const sendRating = (feedback: Partial<CopilotFeedback>) =>
    record({ topic, chatId, requestId, body: { ...COPILOT_FEEDBACK_DEFAULTS, ...feedback } });
  const toggleRate = (chosen: CopilotRate, rating: number) => {
    const isWithdrawn = rate === chosen;
    sendRating({ rating: isWithdrawn ? 0 : rating });
    setIsAsking(!isWithdrawn && chosen === CopilotRate.Disliked);
  };
  const copy = () =>
    bubble.current &&
    copyAnswer(bubble.current).then(
      () => setIsCopied(true),
      () => showMessage('error'),
    );

  const disabled = isOpen(item);
  const isLiked = rate === CopilotRate.Liked;
  const isDisliked = rate === CopilotRate.Disliked;
  return (
    <>
      <Row>
        {isCopied && <CopilotCaption role="status">{t('component:tvFormulaExplain.copied')}</CopilotCaption>}
        <Tool id={`${COPILOT_ID_PREFIX}_copy_btn`} aria-label={t('copy')} disabled={disabled} onClick={copy}>
          <CopyIcon size={iconSize} />
        </Tool>
        <Tool
          id={`${COPILOT_ID_PREFIX}_ThumbsUp_btn`}
          aria-label={t('feed:like')}
          aria-pressed={isLiked}
          disabled={disabled}
          onClick={() => toggleRate(CopilotRate.Liked, 1)}
        >
          {isLiked ? <ThumbUpAlt size={iconSize} /> : <ThumbUpOutlined size={iconSize} />}
        </Tool>
        <Tool
          id={`${COPILOT_ID_PREFIX}_ThumbsDown_btn`}
          aria-label={t('dislike')}
          aria-pressed={isDisliked}
          disabled={disabled}
          onClick={() => toggleRate(CopilotRate.Disliked, -1)}
        >
          {isDisliked ? <ThumbDownAlt size={iconSize} /> : <ThumbDownOffAltOutlined size={iconSize} />}
        </Tool>
      </Row>
      {isAsking && <AnswerFeedback send={sendRating} close={() => setIsAsking(false)} />}
    </>
  );
}

const Row = styled.div({ display: 'flex', alignItems: 'center', justifyContent: 'flex-end' });

const Tool = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  width: 44,
  height: 44,
  color: '#637381',
  '&:disabled': { opacity: 0.4 },
}));
