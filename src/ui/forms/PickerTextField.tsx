import type { ReactNode } from 'react';
import { StyledTextField, type StyledTextFieldProps } from './StyledTextField';

export interface PickerTextFieldProps extends Omit<StyledTextFieldProps, 'value' | 'onChange' | 'slotProps'> {
  text: string;
  icon: ReactNode;
  /** Runs on a tap, Enter and Space. */
  open: () => void;
}

/** Looks like a text field, and opens something to pick from instead of the keyboard. */
export function PickerTextField({ text, icon, open, ...field }: PickerTextFieldProps) {
  return (
    <StyledTextField
      {...field}
      value={text}
      onClick={() => !field.disabled && open()}
      onKeyDown={(event) => {
        if (event.key !== 'Enter' && event.key !== ' ') return;
        event.preventDefault();
        open();
      }}
      slotProps={{
        input: { readOnly: true, endAdornment: icon, sx: { cursor: 'pointer' } },
        htmlInput: {
          role: 'combobox',
          'aria-haspopup': 'dialog',
          'aria-expanded': false,
          style: { cursor: 'inherit' },
        },
      }}
    />
  );
}
