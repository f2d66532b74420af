import styled from '@emotion/styled';
import type { Ref } from 'react';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { StyledTextField } from '../../../ui/forms/StyledTextField';

interface ComposerTextFieldProps {
  id?: string;
  /** Names the field, too. */
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
  /** What is wrong with the text. */
  error?: string;
  autoFocus?: boolean;
  ref?: Ref<HTMLInputElement>;
}

/** A line of text: a title, a question, an option. */
export function ComposerTextField({ placeholder, onChange, error, ref, ...input }: ComposerTextFieldProps) {
  return (
    <div>
      <Field
        {...input}
        inputRef={ref}
        fullWidth
        placeholder={placeholder}
        error={Boolean(error)}
        onChange={(event) => onChange(event.target.value)}
        slotProps={{ htmlInput: { 'aria-label': placeholder } }}
      />
      <FormErrorText error={{ message: error }} />
    </div>
  );
}

const Field = styled(StyledTextField)({ '& .MuiInput-root': { minHeight: 44 } });
