import styled from '@emotion/styled';
import Checkbox, { type CheckboxProps } from '@mui/material/Checkbox';
import type { ReactNode, Ref } from 'react';
import { checkboxLooks } from './checkboxIcons';

interface LabeledCheckboxProps extends Omit<CheckboxProps, 'onChange' | 'ref' | 'slotProps'> {
  /** A text gets the look of a label; an element is drawn as it is. */
  label?: ReactNode;
  labelId?: string;
  onChange?: (isChecked: boolean) => void;
  /** False: the icons of the new design. */
  classic?: boolean;
  error?: boolean;
  testKey?: string;
  /** Reaches the input, so that a form can give it the focus. */
  ref?: Ref<HTMLInputElement>;
}

export function LabeledCheckbox({
  label,
  labelId,
  onChange,
  classic = true,
  error = false,
  testKey = '',
  ref,
  ...checkbox
}: LabeledCheckboxProps) {
  const look = classic ? (error ? checkboxLooks.classicError : checkboxLooks.classic) : checkboxLooks.new;
  return (
    <Label data-testid={testKey && `checkbox-label-${testKey}`}>
      <Box
        {...look}
        {...checkbox}
        slotProps={{ input: { ref, 'aria-invalid': error } }}
        onChange={(_event, isChecked) => onChange?.(isChecked)}
      />
      {typeof label === 'string' ? (
        <LabelText
          id={labelId}
          data-testid={testKey && `checkbox-span-${testKey}`}
          data-disabled={checkbox.disabled}
          data-error={error}
        >
          {label}
        </LabelText>
      ) : (
        label
      )}
    </Label>
  );
}

const Label = styled.label({
  // Checkboxes stand below one another: each needs room for a thumb.
  minHeight: 44,
  display: 'flex',
  alignItems: 'center',
  width: 'fit-content',
  cursor: 'pointer',
});

const Box = styled(Checkbox)(({ theme }) => ({
  padding: '0.25rem 0 0.1875rem',
  paddingInlineStart: '0.25rem',
  borderRadius: theme.dimensions.borderRadCheckbox,
  color: theme.colors.buttonSupport,
  '&.Mui-checked': { color: theme.colors.tavrinCtaColor },
  '&.Mui-disabled': { opacity: 0.7 },
}));

const LabelText = styled.span(({ theme }) => ({
  marginInlineStart: 3,
  fontSize: '0.875rem',
  fontWeight: 300,
  overflowWrap: 'anywhere',
  '&[data-disabled=true]': { opacity: 0.5 },
  '&[data-error=true]': { color: theme.colors.errorColor },
}));
