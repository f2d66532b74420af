/*
 * Puts a native radio button inside its label, so that a tap on the text picks it too. Everything
 * but `label` goes to the input, after `type`, which a caller could therefore override.
 */
import styled from '@emotion/styled';
import type { ComponentProps } from 'react';

export function RadioOption({ label, ...props }: ComponentProps<'input'> & { label: string }) {
  return (
    <Label>
      <Mark type="radio" {...props} />
      {label}
    </Label>
  );
}

/** In line with the checkboxes above it. */
const Label = styled.label({
  display: 'flex',
  alignItems: 'center',
  gap: 3,
  width: 'fit-content',
  minHeight: 44,
  fontSize: '0.875rem',
  fontWeight: 300,
  overflowWrap: 'anywhere',
  cursor: 'pointer',
});

/**
 * Without `flexShrink: 0`, a long label would squeeze the circle.
 */
const Mark = styled.input(({ theme }) => ({
  flexShrink: 0,
  width: 20,
  height: 20,
  marginInlineStart: 4,
  accentColor: theme.colors.tavrinCtaColor,
}));
