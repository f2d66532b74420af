import { styled } from '@mui/material/styles';
import TextField, { type TextFieldProps } from '@mui/material/TextField';
import { classicTextFieldStyle, underlineTextFieldStyle } from './textFieldStyles';

export type StyledTextFieldProps = Omit<TextFieldProps<'standard'>, 'variant'> & {
  /** Underlined instead of framed. */
  isNewDesign?: boolean;
};

/** The text field of forms. Takes all that the toolkit's text field takes. */
export function StyledTextField({ slotProps, ...props }: StyledTextFieldProps) {
  const inputLabel = { shrink: true, ...(slotProps?.inputLabel as object) };
  // The toolkit would measure letters to find out how high so many rows are. For a plain `textarea`, the browser knows.
  const input = {
    ...(props.rows && { inputComponent: 'textarea' as const }),
    ...(slotProps?.input as object),
  };
  return <DesignedTextField {...props} variant="standard" slotProps={{ ...slotProps, inputLabel, input }} />;
}

const DesignedTextField = styled(TextField<'standard'>, {
  shouldForwardProp: (name) => name !== 'isNewDesign',
})<{ isNewDesign?: boolean }>(({ theme, isNewDesign }) =>
  isNewDesign ? underlineTextFieldStyle(theme) : classicTextFieldStyle(theme),
);
