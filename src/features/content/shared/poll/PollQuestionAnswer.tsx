import styled from '@emotion/styled';
import type { ComponentType } from 'react';
import { formatLimitPrecision } from '../../../../i18n/numberFormats';
import { useTexts } from '../../../../i18n/useTexts';
import { StarRating } from '../../../../ui/controls/StarRating';
import { SafeHtml } from '../../../../ui/html/SafeHtml';
import { RichTextEditor } from '../editor/RichTextEditor';
import { PollChoices } from './PollChoices';
import type { PollValue } from './pollAnswers';
import type { PollQuestion, PollQuestionResult, PollQuestionType } from './pollRecords';
import { ResultPill } from './ResultPill';

interface AnswerProps {
  question: PollQuestion;
  value: PollValue;
  onChange: (value: PollValue) => void;
  /** What everybody has answered, to be shown beside it. */
  results?: PollQuestionResult;
  disabled: boolean;
}

const CONTROLS: Record<PollQuestionType, ComponentType<AnswerProps>> = {
  SingleChoice: PollChoices,
  MultipleChoice: PollChoices,
  StarRating: Stars,
  Text: WrittenAnswer,
};

/** What answers a question: options, stars or a text. */
export function PollQuestionAnswer(props: AnswerProps) {
  // The server knows more types than we do.
  const Control = CONTROLS[props.question.questionType] ?? PollChoices;
  return <Control {...props} />;
}

function Stars({ question, value, onChange, results, disabled }: AnswerProps) {
  return (
    <Line>
      <StarRating
        label={question.questionText ?? ''}
        value={Number(value)}
        onChange={disabled ? undefined : onChange}
      />
      {results && <ResultPill>{formatLimitPrecision(results.result)}</ResultPill>}
    </Line>
  );
}

function WrittenAnswer({ value, onChange, disabled }: AnswerProps) {
  const { t } = useTexts('feed');
  return (
    // The editor gives each line its direction. An empty box with `auto` would run from left to right, also in Hebrew.
    <TextBox dir={disabled ? 'auto' : undefined}>
      {disabled ? (
        <SafeHtml html={String(value)} />
      ) : (
        <RichTextEditor placeholder={t('your-message')} defaultValue={String(value)} onChange={onChange} />
      )}
    </TextBox>
  );
}

const Line = styled.div({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  minHeight: 44,
  // Makes up for the room around the first star, which then begins where the options do.
  '& [role=radiogroup]': { marginInlineStart: -10 },
});

const TextBox = styled.div(({ theme }) => ({
  minHeight: 120,
  maxHeight: 150,
  padding: 12,
  overflow: 'auto',
  border: `1px solid ${theme.colors.buttonSupport}`,
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.inputBg,
  // Phones zoom into a field with smaller text.
  fontSize: '1rem',
  '& p': { margin: 0 },
  '&:focus-within': { borderColor: theme.colors.tavrinCtaColor },
}));
