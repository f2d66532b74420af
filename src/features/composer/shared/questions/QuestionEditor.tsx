import styled from '@emotion/styled';
import { useController, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { StarRating } from '../../../../ui/controls/StarRating';
import { OptionSelect } from '../../../../ui/forms/OptionSelect';
import { PollQuestionType } from '../../../feed/shared/poll/pollRecords';
import { OptionsEditor } from './OptionsEditor';
import { QuestionTextField } from './QuestionTextField';
import { isFilled, type SurveyFields } from './questionFields';

interface QuestionEditorProps {
  /** Its place among the questions of the form, from 0. */
  index: number;
  /** Nothing may stay empty. */
  required?: boolean;
}

/** One question of a survey: its text, how it is answered, and the options to choose from. */
export function QuestionEditor({ index, required }: QuestionEditorProps) {
  const { t } = useTexts('feed');
  const { control, clearErrors } = useFormContext<SurveyFields>();
  const { field: text, fieldState } = useController({
    control,
    name: `poll.questions.${index}.questionText`,
    rules: { validate: (value) => !required || isFilled(value) },
  });
  const { field: type } = useController({ control, name: `poll.questions.${index}.questionType` });
  function changeType(chosen?: PollQuestionType) {
    if (!chosen) return;
    type.onChange(chosen);
    // What was missing may not be asked for any more.
    clearErrors(`poll.questions.${index}.options`);
  }

  const types = [
    { value: PollQuestionType.SingleChoice, label: t('poll-answer-type-label-single-choice') },
    { value: PollQuestionType.MultipleChoice, label: t('poll-answer-type-label-multiple-choice') },
    { value: PollQuestionType.StarRating, label: t('poll-answer-type-label-star-rating') },
  ];
  return (
    <Question>
      <Line>
        <QuestionTextField
          ref={text.ref}
          placeholder={t('poll-field-placeholder-question-text')}
          value={text.value}
          onChange={text.onChange}
          isMissing={fieldState.invalid}
        />
        <OptionSelect
          width={170}
          placeholder={t('poll-select-placeholder-answer-type')}
          options={types}
          value={type.value}
          onChange={changeType}
        />
      </Line>
      {type.value === PollQuestionType.StarRating ? (
        <Preview>
          <StarRating label={t('poll-answer-type-label-star-rating')} value={5} />
        </Preview>
      ) : (
        <OptionsEditor index={index} required={required} />
      )}
    </Question>
  );
}

const Question = styled.div({ display: 'flex', flexDirection: 'column', gap: 12 });

const Line = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '8px 16px',
  paddingBottom: 12,
  borderBottom: `1px solid ${theme.colors.itemBorder}`,
}));

const Preview = styled.div({ filter: 'grayscale(1)', opacity: 0.5 });
