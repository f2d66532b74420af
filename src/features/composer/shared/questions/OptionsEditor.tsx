/*
 * Edits the list of options that one survey question keeps in the form. Each change, be it typing,
 * adding or removing, builds a new list and stores it whole through `change`, so the form remains
 * the only place that holds the options. Errors show after a failed validation, and then follow
 * each edit.
 */
import styled from '@emotion/styled';
import { useRef } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { Button } from '../../../../ui/buttons/Button';
import { ComposerTextField } from '../ComposerTextField';
import { CHANGED } from '../composerFields';
import { isFilled, type SurveyFields } from './questionFields';
import { RemoveButton } from './RemoveButton';

/**
 * At this number the remove buttons disappear, so the list can't be made any shorter here.
 */
const FEWEST_OPTIONS = 2;
/**
 * At this number the add button is disabled.
 */
const MOST_OPTIONS = 6;

/** The options of one question. */
export function OptionsEditor({ index, required }: { index: number; required?: boolean }) {
  const { t } = useTexts('feed');
  const { control, setValue } = useFormContext<SurveyFields>();
  const name = `poll.questions.${index}.options` as const;
  // One empty option makes the whole list invalid: "Yes" and "" fail if the question is required.
  // The rule gives no message, so each empty field shows its own. Without `required`, empty
  // options pass.
  const { field, fieldState } = useController({
    control,
    name,
    rules: { validate: (options) => !required || options.every(({ value }) => isFilled(value)) },
  });
  const options = field.value;
  // Options that are there from the start don't take the focus. After the first addition, a field
  // that appears does.
  const hasAdded = useRef(false);

  /** Says that an option is empty only after a try to send: people are still writing the one before. */
  const change = (changed: typeof options) =>
    setValue(name, changed, { ...CHANGED, shouldValidate: fieldState.invalid });

  // The ref is set before the form changes, so that the render which brings the new field already
  // reads true.
  function add() {
    hasAdded.current = true;
    change([...options, { value: '' }]);
  }

  return (
    <>
      {options.map(({ value }, place) => {
        // Places count from 0 and labels from 1. After the second of A, B and C is removed, C
        // moves to place 1 and gets the label with number 2.
        const label = t('poll-field-placeholder-option-text', { number: place + 1 });
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an option is nothing but its text and its place.
          <Option key={place}>
            <ComposerTextField
              placeholder={label}
              value={value}
              error={fieldState.invalid && !isFilled(value) ? t('required') : undefined}
              autoFocus={hasAdded.current}
              onChange={(text) =>
                change(options.map((option, other) => (other === place ? { value: text } : option)))
              }
            />
            {options.length > FEWEST_OPTIONS && (
              <RemoveButton
                name={value || label}
                onClick={() => change(options.filter((_, other) => other !== place))}
              />
            )}
          </Option>
        );
      })}
      <Button
        type="button"
        outlined
        label={t('poll-button-label-add-option')}
        disabled={options.length >= MOST_OPTIONS}
        style={{ alignSelf: 'flex-start' }}
        onClick={add}
      />
    </>
  );
}

const Option = styled.div({ display: 'flex', alignItems: 'flex-start', '& > div': { flex: 1 } });
