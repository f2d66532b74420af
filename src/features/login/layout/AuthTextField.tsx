import styled from '@emotion/styled';
import TextField, { type TextFieldProps } from '@mui/material/TextField';
import type { Ref } from 'react';

type AuthTextFieldProps = Omit<TextFieldProps<'standard'>, 'variant' | 'error' | 'helperText' | 'ref'> & {
  /** Also the field's name for screen readers. */
  placeholder: string;
  errorText?: string;
  /** Reaches the input, so that a form can give it the focus. */
  ref?: Ref<HTMLInputElement>;
};

/** The text field of the sign-in pages. Takes what a form's `register` gives. */
export function AuthTextField({ ref, placeholder, errorText, slotProps, ...props }: AuthTextFieldProps) {
  const htmlInput = { 'aria-label': placeholder, 'aria-required': true, ...slotProps?.htmlInput };
  return (
    <Field
      variant="standard"
      fullWidth
      placeholder={placeholder}
      error={Boolean(errorText)}
      // Its line is always there: an error moves nothing.
      helperText={errorText ?? ' '}
      inputRef={ref}
      slotProps={{ ...slotProps, htmlInput }}
      {...props}
    />
  );
}

const Field = styled(TextField<'standard'>)({
  // The line below shows the focus.
  'input:focus-visible': { outline: 'none' },
  input: { paddingBlock: 8 },
});
