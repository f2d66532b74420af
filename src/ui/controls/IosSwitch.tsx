/*
 * Draws an on/off switch out of one native checkbox, so the keyboard, forms and screen readers
 * treat it as an input. A label wraps track and text, which makes a tap on either flip it. Its
 * look follows the input's own pseudo-classes; no React state is kept here.
 */
import styled from '@emotion/styled';
import type { ChangeEvent, ComponentProps, ReactNode } from 'react';
import { touchArea } from '../theme/touchArea';

interface IosSwitchProps extends Omit<ComponentProps<'input'>, 'onChange'> {
  /** Without a label, name the switch with an `aria-label`. */
  label?: ReactNode;
  onChange?: (event: ChangeEvent<HTMLInputElement>, checked: boolean) => void;
}

/**
 * `onChange` is taken out of the props, so the later spread can't replace the wrapper that adds
 * `checked`. Everything else in the spread wins over the defaults before it.
 */
export function IosSwitch({ label, onChange, ...props }: IosSwitchProps) {
  return (
    <Label>
      <Track
        type="checkbox"
        role="switch"
        onChange={(event) => onChange?.(event, event.target.checked)}
        {...props}
      />
      {label}
    </Label>
  );
}

/**
 * Must stay a six-digit hex colour: the disabled style appends `80` to it as alpha, giving
 * `#313d9280`.
 */
const ON = '#313d92';

const Label = styled.label({
  ...touchArea,
  display: 'inline-flex',
  alignItems: 'center',
  gap: 10,
  overflowWrap: 'anywhere',
});

/**
 * The thumb travels from 1 to 17: inside the borders 40 pixels remain, and 17 + 22 leaves 1 at the
 * far end. `:disabled` stands after `:checked` because equal selectors are settled by order.
 */
const Track = styled.input({
  appearance: 'none',
  position: 'relative',
  flexShrink: 0,
  width: 42,
  height: 26,
  margin: 0,
  border: '1px solid #d2d4d9',
  borderRadius: 13,
  background: '#f2f4fa',
  cursor: 'pointer',
  transition: 'background-color 500ms, border-color 500ms',
  '&::before': {
    content: '""',
    position: 'absolute',
    top: 1,
    insetInlineStart: 1,
    width: 22,
    height: 22,
    borderRadius: '50%',
    background: '#fff',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
    transition: 'inset-inline-start 300ms',
  },
  '&:checked': { background: ON, borderColor: ON },
  '&:checked::before': { insetInlineStart: 17 },
  '&:focus-visible::before': { border: '6px solid #fff', background: ON },
  '&:disabled': { background: '#f2f4fab3', cursor: 'default' },
  '&:disabled:not(:checked)::before': { background: '#f5f5f5' },
  '&:disabled:checked': { background: `${ON}80`, borderColor: 'transparent' },
});
