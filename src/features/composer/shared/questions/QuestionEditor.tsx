/*
 * Binds one question of the surrounding survey form to its controls. The text and the type live in
 * the form under paths made with `index`, so no copy of them is kept here. The chosen type decides
 * what follows the first line: a pale preview of the stars, the editor for the options, or
 * nothing. `required` applies to the question's text and is handed on to the options. A form
 * provider has to be somewhere above.
 */
import styled from '@emotion/styled';
import { useController, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { StarRating } from '../../../../ui/controls/StarRating';
import type { SelectOption } from '../../../../ui/forms/OptionField';
import { OptionSelect } from '../../../../ui/forms/OptionSelect';
import { PollQuestionType } from '../../../content/shared/poll/pollRecords';
import { ComposerTextField } from '../ComposerTextField';
import { OptionsEditor } from './OptionsEditor';
import { isFilled, type SurveyFields } from './questionFields';
import { RemoveButton } from './RemoveButton';

interface QuestionEditorProps {
  /** Its place among the questions of the form, from 0. */
  index: number;
  /** Nothing may stay empty. */
  required?: boolean;
  /** Ways to answer that only some surveys offer: a text. */
  moreTypes?: SelectOption<PollQuestionType>[];
  /** Without it, the question stays. */
  onRemove?: () => void;
  textId?: string;
  typeId?: string;
}

/** One question of a survey: its text, how it is answered, and the options to choose from. */
export function QuestionEditor({
  index,
  required,
  moreTypes = [],
  onRemove,
  textId,
  typeId,
}: QuestionEditorProps) {
  const { t } = useTexts('feed');
  const { control, clearErrors } = useFormContext<SurveyFields>();
  // A failed check returns false, not a message, so the wording comes from `t('required')` at the
  // field. Blanks don't count: "  " is refused when `required` is set, and anything passes when it
  // isn't.
  const { field: text, fieldState } = useController({
    control,
    name: `poll.questions.${index}.questionText`,
    rules: { validate: (value) => !required || isFilled(value) },
  });
  const { field: type } = useController({ control, name: `poll.questions.${index}.questionType` });
  // Writes only the type. The options stay in the form, so going from single choice to stars and
  // back shows them again.
  function changeType(chosen?: PollQuestionType) {
    if (!chosen) return;
    type.onChange(chosen);
    // The error may be about options that the new type doesn't need.
    clearErrors(`poll.questions.${index}.options`);
  }

  // The type asks for a label for each way to answer except a text, so a new enum member fails to
  // compile until it has one. The label for a text comes with `moreTypes`.
  const labels: Record<Exclude<PollQuestionType, PollQuestionType.Text>, string> = {
    SingleChoice: t('poll-answer-type-label-single-choice'),
    MultipleChoice: t('poll-answer-type-label-multiple-choice'),
    StarRating: t('poll-answer-type-label-star-rating'),
  };
  // The keys above serve as the enum's values, hence the cast. Their order is the order in the
  // menu, with `moreTypes` after them.
  const types = Object.entries(labels).map(([value, label]) => ({ value: value as PollQuestionType, label }));
  // Also stands in for the question's name on the remove button while its text is empty.
  const placeholder = t('poll-field-placeholder-question-text');
  const hasOptions = [PollQuestionType.SingleChoice, PollQuestionType.MultipleChoice].includes(type.value);
  return (
    <Question>
      <Line>
        <ComposerTextField
          ref={text.ref}
          id={textId}
          placeholder={placeholder}
          value={text.value}
          onChange={text.onChange}
          error={fieldState.invalid ? t('required') : undefined}
        />
        <OptionSelect
          id={typeId}
          width="max(170px, 18ch)"
          height={44}
          placeholder={t('poll-select-placeholder-answer-type')}
          options={[...types, ...moreTypes]}
          value={type.value}
          onChange={changeType}
        />
        {onRemove && <RemoveButton name={text.value || placeholder} onClick={onRemove} />}
      </Line>
      {type.value === PollQuestionType.StarRating && (
        <Preview>
          <StarRating label={labels.StarRating} value={5} />
        </Preview>
      )}
      {hasOptions && <OptionsEditor index={index} required={required} />}
    </Question>
  );
}

const Question = styled.div({ display: 'flex', flexDirection: 'column', gap: 12 });

/**
 * The rule below the line is drawn only when a preview or options follow; a question answered by a
 * text has neither.
 */
const Line = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '8px 16px',
  '&:not(:last-child)': { paddingBottom: 12, borderBottom: `1px solid ${theme.colors.itemBorder}` },
  '& > div:first-of-type': { flex: '1 1 180px' },
  '& > button': { marginInlineStart: 'auto' },
}));

const Preview = styled.div({ filter: 'grayscale(1)', opacity: 0.5 });
