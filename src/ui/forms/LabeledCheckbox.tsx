/*
 * Lays a native checkbox, unseen, over two icons and lets CSS show the one that fits. The styles
 * read `:checked` from the input itself, so it works with or without a `checked` prop. They also
 * rely on the order of the elements: the input, the unchecked icon, the checked one. Input and
 * text share one `<label>`, so a tap on the text toggles the box too.
 */
import styled from '@emotion/styled';
import type { ComponentProps, ReactNode } from 'react';
import { onHover } from '../theme/onHover';
import { checkboxLooks } from './checkboxIcons';

interface LabeledCheckboxProps extends Omit<ComponentProps<'input'>, 'onChange'> {
  /** A text gets the look of a label; an element is drawn as it is. */
  label?: ReactNode;
  /**
   * Reaches a text only; an element as label has to bring its own id.
   */
  labelId?: string;
  onChange?: (isChecked: boolean) => void;
  /** False: the icons of the new design. */
  classic?: boolean;
  error?: boolean;
  /**
   * `terms` gives `checkbox-label-terms` on the whole and `checkbox-span-terms` on the text.
   */
  testKey?: string;
}

export function LabeledCheckbox({
  label,
  labelId,
  onChange,
  classic = true,
  error = false,
  testKey = '',
  ...checkbox
}: LabeledCheckboxProps) {
  // The new design has no icon for an error: there it shows in the colour of a text label and in
  // `aria-invalid`.
  const look = classic ? (error ? checkboxLooks.classicError : checkboxLooks.classic) : checkboxLooks.new;
  return (
    <Label data-testid={testKey && `checkbox-label-${testKey}`}>
      <Box>
        <input
          {...checkbox}
          type="checkbox"
          aria-invalid={error}
          onChange={(event) => onChange?.(event.target.checked)}
        />
        {look.icon}
        {look.checkedIcon}
      </Box>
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

/** The input lies unseen over the icon that shows how it is. */
const Box = styled.span(({ theme }) => ({
  position: 'relative',
  display: 'inline-flex',
  padding: '0.25rem 0 0.1875rem',
  paddingInlineStart: '0.25rem',
  borderRadius: theme.dimensions.borderRadCheckbox,
  ...onHover({ background: 'rgba(25, 118, 210, 0.04)' }),
  '&:has(:disabled)': { opacity: 0.7, pointerEvents: 'none' },
  input: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    width: '100%',
    height: '100%',
    margin: 0,
    opacity: 0,
    cursor: 'inherit',
  },
  'input:focus-visible ~ svg': {
    outline: `2px solid ${theme.colors.primary}`,
    outlineOffset: 2,
    borderRadius: 4,
  },
  'input:checked + svg, input:not(:checked) + svg + svg': { display: 'none' },
}));

/**
 * React writes `data-error={false}` out as "false", so the selectors compare the value; the mere
 * presence of the attribute would colour every text.
 */
const LabelText = styled.span(({ theme }) => ({
  marginInlineStart: 3,
  fontSize: '0.875rem',
  fontWeight: 300,
  overflowWrap: 'anywhere',
  '&[data-disabled=true]': { opacity: 0.5 },
  '&[data-error=true]': { color: theme.colors.errorColor },
}));
