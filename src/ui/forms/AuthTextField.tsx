import styled from '@emotion/styled';
import FormControl, { type FormControlProps } from '@mui/material/FormControl';
import FormHelperText from '@mui/material/FormHelperText';
import Input, { type InputProps } from '@mui/material/Input';
import { type InputHTMLAttributes, type Ref, useId } from 'react';

interface AuthTextFieldProps extends Omit<InputProps, 'error' | 'inputRef' | 'ref' | 'slotProps'> {
  /** Also the field's name for screen readers. */
  placeholder: string;
  /** Adds an asterisk to the placeholder. Without it the field is required all the same. */
  required?: boolean;
  errorText?: string;
  /** Stands in the place of an error while there is none. */
  hint?: string;
  /** For the box around the field and its error. */
  boxProps?: FormControlProps;
  /** For the input itself. */
  attributes?: InputHTMLAttributes<HTMLInputElement> & { 'data-testid'?: string };
  /** Reaches the input, so that a form can give it the focus. */
  ref?: Ref<HTMLInputElement>;
}

/**
 * The text field of the sign-in pages. Takes what a form's `register` gives. It is put together from the toolkit's
 * parts, since the ready-made one would bring menus and dialogs along.
 */
export function AuthTextField({
  ref,
  placeholder,
  required,
  errorText,
  hint = ' ',
  boxProps,
  attributes,
  ...props
}: AuthTextFieldProps) {
  const errorId = useId();
  const input = {
    'aria-label': placeholder,
    'aria-required': true,
    'aria-describedby': errorId,
    ...attributes,
  };
  return (
    <FormControl variant="standard" fullWidth error={Boolean(errorText)} {...boxProps}>
      <Line
        placeholder={required ? `${placeholder}*` : placeholder}
        inputRef={ref}
        slotProps={{ input }}
        {...props}
      />
      {/* Its line is always there: an error moves nothing. */}
      <FormHelperText id={errorId}>{errorText ?? hint}</FormHelperText>
    </FormControl>
  );
}

const Line = styled(Input)({
  // The line below shows the focus.
  'input:focus-visible': { outline: 'none' },
  input: { paddingBlock: 8 },
});
