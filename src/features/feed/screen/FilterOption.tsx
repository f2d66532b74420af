/*
 * A native checkbox or radio button inside its label, so a tap on the text works without an id.
 * All props except `label` go to the input.
 */
import styled from '@emotion/styled';
import type { ComponentProps } from 'react';

interface FilterOptionProps extends ComponentProps<'input'> {
  type: 'checkbox' | 'radio';
  label: string;
}

export function FilterOption({ label, ...props }: FilterOptionProps) {
  return (
    <Label>
      <Mark {...props} />
      {label}
    </Label>
  );
}

/**
 * Only as wide as its content: a tap in the empty space beside the text changes nothing.
 */
const Label = styled.label({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  width: 'fit-content',
  minHeight: 32,
  fontSize: '0.875rem',
  cursor: 'pointer',
});

const Mark = styled.input(({ theme }) => ({
  width: 20,
  height: 20,
  accentColor: theme.colors.tavrinCtaColor,
}));
