/*
 * Shows the options of a question as native radio buttons or checkboxes, with a count beside each
 * once there are results. It keeps no choice of its own: the value comes in from the form, and
 * each change goes out as a whole new value, one id or a list of ids.
 */
import styled from '@emotion/styled';
import { useId } from 'react';
import type { PollValue } from './pollAnswers';
import { type PollQuestion, type PollQuestionResult, PollQuestionType } from './pollRecords';
import { ResultPill } from './ResultPill';

interface PollChoicesProps {
  question: PollQuestion;
  value: PollValue;
  onChange: (value: PollValue) => void;
  results?: PollQuestionResult;
  disabled: boolean;
}

/** The options of a question, of which one or several can be chosen. */
export function PollChoices({ question, value, onChange, results, disabled }: PollChoicesProps) {
  // Radio buttons with the same name exclude each other, so each question needs its own.
  const name = useId();
  // A type that is unknown here gets radio buttons too.
  const isMultiple = question.questionType === PollQuestionType.MultipleChoice;
  // One id becomes a list of one, and a list stays as it is.
  const chosen = [value].flat().map(String);

  function choose(id: string) {
    // With `a` and `b` chosen, `a` leaves `b`, and `c` gives `a`, `b`, `c`.
    if (!isMultiple) onChange(id);
    else onChange(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);
  }

  return question.options?.map(({ questionOptionId: id, value: text }) => (
    <Choice key={id}>
      <Mark
        type={isMultiple ? 'checkbox' : 'radio'}
        name={name}
        checked={chosen.includes(id)}
        disabled={disabled}
        onChange={() => choose(id)}
      />
      <bdi>{text}</bdi>
      {results && (
        <ResultPill>
          {results.options?.find(({ questionOptionId }) => questionOptionId === id)?.count ?? 0}
        </ResultPill>
      )}
    </Choice>
  ));
}

const Choice = styled.label({
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  minHeight: 44,
  fontSize: '0.9375rem',
  overflowWrap: 'anywhere',
  cursor: 'pointer',
  '&:has(:disabled)': { cursor: 'default' },
});

const Mark = styled.input(({ theme }) => ({
  flexShrink: 0,
  width: 20,
  height: 20,
  margin: 0,
  accentColor: theme.colors.tavrinCtaColor,
}));
