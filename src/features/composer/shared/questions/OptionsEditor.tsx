import styled from '@emotion/styled';
import { useRef } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { Button } from '../../../../ui/buttons/Button';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { CloseIcon } from '../../../../ui/icons/CloseIcon';
import { CHANGED } from '../composerFields';
import { QuestionTextField } from './QuestionTextField';
import { isFilled, type SurveyFields } from './questionFields';

const FEWEST_OPTIONS = 2;
const MOST_OPTIONS = 6;

/** The options of one question. */
export function OptionsEditor({ index, required }: { index: number; required?: boolean }) {
  const { t } = useTexts(['feed', 'global']);
  const { control, setValue } = useFormContext<SurveyFields>();
  const name = `poll.questions.${index}.options` as const;
  const { field, fieldState } = useController({
    control,
    name,
    rules: { validate: (options) => !required || options.every(({ value }) => isFilled(value)) },
  });
  const options = field.value;
  const hasAdded = useRef(false);

  /** Nobody hears of an option that is still empty while they write the one before. */
  const change = (changed: typeof options) =>
    setValue(name, changed, { ...CHANGED, shouldValidate: fieldState.invalid });

  function add() {
    hasAdded.current = true;
    change([...options, { value: '' }]);
  }

  return (
    <>
      {options.map(({ value }, place) => {
        const label = t('poll-field-placeholder-option-text', { number: place + 1 });
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an option is nothing but its text and its place.
          <Option key={place}>
            <QuestionTextField
              placeholder={label}
              value={value}
              isMissing={fieldState.invalid && !isFilled(value)}
              autoFocus={hasAdded.current}
              onChange={(text) =>
                change(options.map((option, other) => (other === place ? { value: text } : option)))
              }
            />
            {options.length > FEWEST_OPTIONS && (
              <RemoveButton
                aria-label={`${t('global:remove')}: ${label}`}
                onClick={() => change(options.filter((_, other) => other !== place))}
              >
                <CloseIcon size={20} />
              </RemoveButton>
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

const Option = styled.div({ display: 'flex', alignItems: 'flex-start' });

const RemoveButton = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: 44,
  height: 44,
}));
