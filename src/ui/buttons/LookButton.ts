import styled from '@emotion/styled';
import type { ComponentProps, ReactNode } from 'react';
import { ButtonStyle } from '../theme/buttonLooks';
import { onHover } from '../theme/onHover';
import { touchArea } from '../theme/touchArea';

export interface ButtonProps extends Omit<ComponentProps<'button'>, 'children'> {
  label?: ReactNode;
  primary?: boolean;
  outlined?: boolean;
  /** Looks like a link. */
  actionLink?: boolean;
}

/** What `Button` and `ThemedButton` have in common. */
export const LookButton = styled.button<{ look: ButtonStyle }>(({ theme, look }) => {
  const colors = theme.colors.button[look];
  const isLink = look === ButtonStyle.ActionLink;
  const active = {
    borderColor: colors.borderActive ?? 'transparent',
    color: colors.colorActive,
    boxShadow: colors.shadowActive,
  };
  return {
    ...touchArea,
    ...theme.flexCenter,
    display: 'inline-flex',
    minHeight: isLink ? theme.dimensions.actionlink.height : 36,
    padding: isLink ? theme.dimensions.actionlink.padding : '7px 20px',
    border: `1px solid ${colors.border ?? 'transparent'}`,
    borderRadius: 8,
    background: colors.base,
    boxShadow: colors.shadow,
    color: colors.color,
    fontFamily: theme.fontFamilies.secondary,
    fontWeight: 500,
    fontSize: '0.875rem',
    lineHeight: 1.27,
    // As wide as its label, but no wider than the space around it: a longer label breaks, and so does a long word.
    flexShrink: 0,
    maxWidth: '100%',
    overflowWrap: 'anywhere',
    cursor: 'pointer',
    transition: 'all 0.2s',
    '& + button': { marginInlineStart: 10 },
    ...onHover({ ...active, background: colors.hover }),
    '&:active': { ...active, background: colors.pressed },
  };
});
