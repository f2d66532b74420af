import styled from '@emotion/styled';
import { type FieldPath, useController, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { FormErrorText } from '../../../../ui/feedback/FormErrorText';
import { StyledTextField } from '../../../../ui/forms/StyledTextField';
import type { SurveyFields } from './questionFields';

interface QuestionTextFieldProps {
  name: FieldPath<SurveyFields>;
  placeholder: string;
  required?: boolean;
}

/** A line of text in a survey, named by its placeholder. */
export function QuestionTextField({ name, placeholder, required }: QuestionTextFieldProps) {
  const { t } = useTexts('feed');
  const { control } = useFormContext<SurveyFields>();
  const { field, fieldState } = useController({
    control,
    name,
    rules: { validate: (text) => !required || String(text).trim() !== '' || t('required') },
  });
  const { ref, ...input } = field;
  return (
    <Field>
      <StyledTextField
        {...input}
        inputRef={ref}
        fullWidth
        placeholder={placeholder}
        error={fieldState.invalid}
        slotProps={{ htmlInput: { 'aria-label': placeholder } }}
      />
      <FormErrorText error={fieldState.error} />
    </Field>
  );
}

const Field = styled.div({ flex: '1 1 180px', minWidth: 0 });
