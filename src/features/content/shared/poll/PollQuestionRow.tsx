/*
 * Ties one question to its field in the poll's form. The field's value goes down to the control
 * that suits the question, and changes come back through the field, which checks them. When an
 * answer is missing, the title changes colour and a message appears below it.
 */
import styled from '@emotion/styled';
import { useId } from 'react';
import { type Control, useController } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { PollQuestionAnswer } from './PollQuestionAnswer';
import { isAnswered, type PollFields } from './pollAnswers';
import type { PollQuestion, PollQuestionResult } from './pollRecords';
import { QuestionField, QuestionNumber, QuestionRow } from './questionLayout';

interface PollQuestionRowProps {
  /** Counts from 1. Absent when the poll shows no numbers. */
  number?: number;
  question: PollQuestion;
  /** Its place in the poll, from 0. */
  index: number;
  control: Control<PollFields>;
  results?: PollQuestionResult;
  disabled: boolean;
}

/** A question of a poll. The form leads back to one that still needs an answer. */
export function PollQuestionRow({
  number,
  question,
  index,
  control,
  results,
  disabled,
}: PollQuestionRowProps) {
  const { t } = useTexts('onboard');
  // Made by React rather than from the question's id, since the same poll can be on the page
  // twice.
  const titleId = useId();
  const faultId = useId();
  // The index must be the place in the poll, as the values are read and written in that order. The
  // rule returns only true or false, so the message comes from the texts below.
  const { field, fieldState } = useController({
    control,
    name: `values.${index}`,
    rules: { validate: (value) => isAnswered(question, value) },
  });
  // After a failed submit, react-hook-form focuses the first faulty field through its `ref`. The
  // group can take that focus only because of its `tabIndex`, and is then read out with its title
  // and fault.
  return (
    <QuestionRow>
      {number && <QuestionNumber>{number}.</QuestionNumber>}
      <QuestionField
        ref={field.ref}
        role="group"
        aria-labelledby={titleId}
        aria-describedby={faultId}
        tabIndex={-1}
      >
        <QuestionText id={titleId} data-missing={fieldState.invalid}>
          <bdi>{question.questionText}</bdi>
        </QuestionText>
        <Fault id={faultId}>{fieldState.invalid && t('account-creation.field-required')}</Fault>
        <PollQuestionAnswer
          question={question}
          value={field.value}
          onChange={field.onChange}
          results={results}
          disabled={disabled}
        />
      </QuestionField>
    </QuestionRow>
  );
}

const MISSING_COLOR = '#d32f2f';

/**
 * The element stays in place without a fault, so that the description has a target, but then takes
 * no margin.
 */
const Fault = styled.span({
  color: MISSING_COLOR,
  fontSize: '0.75rem',
  '&:not(:empty)': { marginBottom: 10 },
});

const QuestionText = styled.div(({ theme }) => ({
  marginBottom: 10,
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.postHeading,
  fontWeight: 500,
  overflowWrap: 'anywhere',
  '&[data-missing=true]': { color: MISSING_COLOR },
}));
