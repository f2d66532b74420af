/*
 * Collects a rating for one draft and offers to restore the earlier text. A thumb sends its rating
 * at once; a dislike also opens a form, whose details go through the same `send`. `DraftRating`
 * keys this component by the draft's HTML, so a different draft starts with no thumb chosen and
 * the form closed.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import { useIsConsole } from '../../../../core/session/AppContext';
import { CopilotRate } from '../../../../core/vocabulary/CopilotRate';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { AnswerFeedback } from '../../../assistant/shared/AnswerFeedback';
import { CopilotCaption } from '../../../assistant/shared/copilotParts';
import { COPILOT_FEEDBACK_DEFAULTS, type CopilotFeedback } from '../../../assistant/shared/copilotVocabulary';
import { ThumbButtons } from '../../../assistant/shared/ThumbButtons';
import { useRecordCopilotRatingMutation } from '../../../content/api/writingAssistantApi';
import { hasText } from '../findMessageProblem';
import type { WritingHelp, WrittenDraft } from './useWritingHelp';

interface CopilotRateButtonsProps {
  help: WritingHelp;
  draft: WrittenDraft & { earlierHtml: string };
}

/** Rates a draft, or brings back the text that it has replaced: a phone has no keys for that. */
export function CopilotRateButtons({ help, draft }: CopilotRateButtonsProps) {
  const { t } = useTexts('feed');
  const iconSize = useIsConsole() ? 18 : 22;
  const [record] = useRecordCopilotRatingMutation();
  const [rate, setRate] = useState(CopilotRate.Default);
  const [isAsking, setAsking] = useState(false);
  const { topic: copilotTopic, copilotId } = help;
  const { requestId } = draft;

  // Without a session id or a request id, nothing is recorded and the empty result counts as
  // success. The fields of `feedback` come last, so they win over the defaults.
  const send = async (feedback: Partial<CopilotFeedback>): Promise<{ error?: unknown }> =>
    copilotId && requestId
      ? record({ copilotTopic, copilotId, requestId, ...COPILOT_FEEDBACK_DEFAULTS, ...feedback })
      : {};
  const toggleRate = async (chosen: CopilotRate, rating: number) => {
    // Set before the request goes out, so the thumb reacts without waiting for the answer.
    setRate(chosen);
    setAsking(chosen === CopilotRate.Disliked);
    const { error } = await send({ rating });
    // `rate` is still the value from the drawing in which the thumb was tapped. If a change from
    // Default to Disliked can't be recorded, the thumb therefore goes back to Default.
    if (error) setRate(rate);
  };

  // A fragment, so the parts become items of the wrapping row in `DraftRating`. The thumbs need a
  // request id and the undo button an earlier text, so either can stand without the other.
  return (
    <>
      {requestId && (
        <Thumbs>
          <CopilotCaption role="status">{t('rate-this')}</CopilotCaption>
          <ThumbButtons rate={rate} iconSize={iconSize} onRate={toggleRate} />
        </Thumbs>
      )}
      {hasText(draft.earlierHtml) && <UndoButton onClick={help.undo}>{t('delete-post.undo')}</UndoButton>}
      {isAsking && (
        <Feedback>
          <AnswerFeedback isFromNewsFeed send={send} close={() => setAsking(false)} />
        </Feedback>
      )}
    </>
  );
}

const Thumbs = styled.div({ display: 'flex', alignItems: 'center' });

const UndoButton = styled(PlainButton)(({ theme }) => ({
  minWidth: 44,
  minHeight: 44,
  color: theme.colors.primary,
  fontSize: '0.875rem',
}));

/**
 * Takes a full line of the row, and `order: 1` puts it after the content that `DraftRating` sets
 * at the row's end.
 */
const Feedback = styled.div({ order: 1, flexBasis: '100%' });
