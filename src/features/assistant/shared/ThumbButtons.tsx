import styled from '@emotion/styled';
import { CopilotRate } from '../../../core/vocabulary/CopilotRate';
import { useTexts } from '../../../i18n/useTexts';
import { IconButton } from '../../../ui/buttons/IconButton';
import { ThumbDownAlt, ThumbDownOffAltOutlined, ThumbUpAlt, ThumbUpOutlined } from './copilotIcons';
import { COPILOT_ID_PREFIX } from './copilotVocabulary';

interface ThumbButtonsProps {
  /** The present choice. */
  rate?: CopilotRate;
  disabled?: boolean;
  iconSize: number;
  /** Gets the new choice, and what it is worth to the server. Pressing a thumb again withdraws it. */
  onRate: (rate: CopilotRate, rating: number) => void;
}

/** Says what somebody thinks of an answer. */
export function ThumbButtons({ rate, disabled, iconSize, onRate }: ThumbButtonsProps) {
  const { t } = useTexts(['chatCopilot', 'feed']);
  const isLiked = rate === CopilotRate.Liked;
  const isDisliked = rate === CopilotRate.Disliked;
  const withdraw = () => onRate(CopilotRate.Default, 0);
  return (
    <>
      <AnswerTool
        id={`${COPILOT_ID_PREFIX}_ThumbsUp_btn`}
        aria-label={t('feed:like')}
        aria-pressed={isLiked}
        disabled={disabled}
        onClick={() => (isLiked ? withdraw() : onRate(CopilotRate.Liked, 1))}
      >
        {isLiked ? <ThumbUpAlt size={iconSize} /> : <ThumbUpOutlined size={iconSize} />}
      </AnswerTool>
      <AnswerTool
        id={`${COPILOT_ID_PREFIX}_ThumbsDown_btn`}
        aria-label={t('dislike')}
        aria-pressed={isDisliked}
        disabled={disabled}
        onClick={() => (isDisliked ? withdraw() : onRate(CopilotRate.Disliked, -1))}
      >
        {isDisliked ? <ThumbDownAlt size={iconSize} /> : <ThumbDownOffAltOutlined size={iconSize} />}
      </AnswerTool>
    </>
  );
}

/** A button that does something with an answer. */
export const AnswerTool = styled(IconButton)({ color: '#637381', '&:disabled': { opacity: 0.4 } });
