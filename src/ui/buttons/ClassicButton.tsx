/*
 * Turns a set of flags into one look, and draws the button with the colours that the theme keeps
 * for that look. The flags stay in the component: the styled element gets `look` and whatever
 * other button props the caller gave.
 */
import styled from '@emotion/styled';
import type { ComponentProps, ReactNode } from 'react';
import { LegacyButtonStyle } from '../theme/buttonLooks';
import { onHover } from '../theme/onHover';
import { touchArea } from '../theme/touchArea';

interface ClassicButtonProps extends Omit<ComponentProps<'button'>, 'children'> {
  label?: ReactNode;
  primary?: boolean;
  /** The same as `primary`. */
  primaryFull?: boolean;
  action?: boolean;
  confirm?: boolean;
  danger?: boolean;
  link?: boolean;
  /** The look of a button without any flag. */
  plain?: boolean;
}

export function ClassicButton({
  label,
  primary,
  primaryFull,
  action,
  confirm,
  danger,
  link,
  plain,
  ...props
}: ClassicButtonProps) {
  // The first match wins, whatever order the caller writes the flags in: `danger link plain` gives
  // Danger. `plain` has no branch, as Plain is what remains when no other flag is set.
  const look =
    ((primary || primaryFull) && LegacyButtonStyle.Primary) ||
    (action && LegacyButtonStyle.Action) ||
    (confirm && LegacyButtonStyle.Confirm) ||
    (danger && LegacyButtonStyle.Danger) ||
    (link && LegacyButtonStyle.ActionLink) ||
    LegacyButtonStyle.Plain;
  // The caller's props come after `type`, so `type="submit"` is possible but has to be asked for.
  return (
    <GradientButton type="button" look={look} {...props}>
      {label}
    </GradientButton>
  );
}

const GradientButton = styled.button<{ look: LegacyButtonStyle }>(({ theme, look }) => {
  const { color, base, border, shadow, overrides, hover, active, disabled } = theme.colors.button[look];
  // Order matters here: `overrides` comes after the common styles so that a look can replace them,
  // while the opacity and cursor of a disabled button come after the look's own `disabled` styles
  // and win over them.
  return {
    ...touchArea,
    ...theme.flexCenter,
    display: 'inline-flex',
    minHeight: 36,
    minWidth: 40,
    padding: '0 16px',
    border: `1px solid ${border}`,
    borderRadius: 3,
    background: base,
    boxShadow: shadow,
    color,
    fontFamily: theme.fontFamilies.secondary,
    fontSize: '0.875rem',
    // As wide as its label, but no wider than the space around it: a longer label breaks.
    flexShrink: 0,
    maxWidth: '100%',
    overflowWrap: 'anywhere',
    cursor: 'pointer',
    transition: 'all 0.2s',
    '& + button': { marginInlineStart: 10 },
    ...overrides,
    ...(hover && onHover(hover)),
    '&:active': active,
    '&:disabled': { ...disabled, opacity: 0.7, cursor: 'not-allowed' },
  };
});
