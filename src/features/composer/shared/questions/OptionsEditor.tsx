import styled from '@emotion/styled';
import { useFieldArray, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { Button } from '../../../../ui/buttons/Button';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { CloseIcon } from '../../../../ui/icons/CloseIcon';
import { QuestionTextField } from './QuestionTextField';
import type { SurveyFields } from './questionFields';

const FEWEST_OPTIONS = 2;
const MOST_OPTIONS = 6;

/** The options of one question. */
export function OptionsEditor({ index, required }: { index: number; required?: boolean }) {
  const { t } = useTexts(['feed', 'global']);
  const { control } = useFormContext<SurveyFields>();
  const { fields, append, remove } = useFieldArray({ control, name: `poll.questions.${index}.options` });
  return (
    <>
      {fields.map(({ id }, place) => {
        const name = t('poll-field-placeholder-option-text', { number: place + 1 });
        return (
          <Option key={id}>
            <QuestionTextField
              name={`poll.questions.${index}.options.${place}.value`}
              placeholder={name}
              required={required}
            />
            {fields.length > FEWEST_OPTIONS && (
              <RemoveButton aria-label={`${t('global:remove')}: ${name}`} onClick={() => remove(place)}>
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
        disabled={fields.length >= MOST_OPTIONS}
        style={{ alignSelf: 'flex-start' }}
        onClick={() => append({ value: '' })}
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
