/*
 * Draws a button from a variant, a colour and a size, and lays a spinner over the label while its
 * action runs. The component turns its flags into `disabled` and data attributes, and the styles
 * of `Face` select on those. Variant, colour and size reach `Face` as props instead, where the
 * first two pick a pair of styles from `actionButtonColors`. The label stays in place during
 * loading, only transparent, so the button keeps its width.
 */
import styled from '@emotion/styled';
import type { ComponentProps, ReactNode } from 'react';
import { Spinner } from '../feedback/Spinner';
import { onHover } from '../theme/onHover';
import { touchArea } from '../theme/touchArea';
import { type ActionColor, type ActionVariant, actionButtonColors } from './actionButtonColors';

interface Look {
  variant?: ActionVariant;
  color?: ActionColor;
  size?: 'small' | 'medium' | 'large';
}

/**
 * The native `color` attribute is any string and would clash with the narrower one in `Look`, so
 * it is left out.
 */
interface LoadingActionButtonProps extends Look, Omit<ComponentProps<'button'>, 'color'> {
  loading?: boolean;
  /** As wide as its parent. */
  block?: boolean;
  /** Stands before the label. */
  icon?: ReactNode;
  shape?: 'default' | 'round';
  hasElevation?: boolean;
}

/**
 * The button of an action that takes a while. While `loading` is on it shows a ring over its label and takes no press.
 * People wait for this button when they clock in, so it does without the toolkit's code.
 */
export function LoadingActionButton({
  loading,
  block,
  icon,
  shape,
  hasElevation,
  disabled,
  size = 'medium',
  children,
  ...props
}: LoadingActionButtonProps) {
  // Loading also disables the button natively, which stops presses and form submission. `||
  // undefined` removes a data attribute that is off: React would write `false` out as text, and a
  // selector such as `[data-loading]` would still match it.
  return (
    <Face
      type="button"
      size={size}
      disabled={disabled || loading}
      data-loading={loading || undefined}
      data-block={block || undefined}
      data-shape={shape}
      data-elevated={hasElevation || undefined}
      {...props}
    >
      {icon && <Icon style={{ fontSize: ICON_SIZES[size] }}>{icon}</Icon>}
      {loading && (
        <Ring aria-hidden>
          <Spinner label="" size={16} color="inherit" />
        </Ring>
      )}
      <span>{children}</span>
    </Face>
  );
}

/**
 * Outlined buttons have 2px less at each side because their border adds it: 34 + 2 makes the 36 of
 * contained ones, so both are equally wide for the same label.
 */
const PADDINGS = { text: '6px 8px', contained: '4px 36px', outlined: '4px 34px' };
const ICON_SIZES = { small: 18, medium: 20, large: 22 };
/**
 * These props serve the styles only. The filter passes on every other name, so a new style prop
 * has to be listed here, or it ends up as an attribute of the element.
 */
const LOOK = ['variant', 'color', 'size'];

const Face = styled('button', { shouldForwardProp: (name) => !LOOK.includes(name) })<Look>(
  ({ theme, variant = 'text', color = 'primary', size }) => {
    const [atRest, hovered] = actionButtonColors[variant][color];
    const isText = variant === 'text';
    // Later entries win. `atRest` follows the border and background so that it can replace their
    // colours, and the sizes follow the common padding and height. `hovered` follows the default
    // tint, which remains where a pair gives no background of its own. A loading button is
    // disabled too, and both rules weigh the same, so `[data-loading]` must stay below
    // `:disabled`: a contained button then gets opacity 0.8, not 0.5. The ring takes its colour
    // from `atRest`, since it would otherwise inherit the transparent one.
    return {
      ...touchArea,
      ...theme.flexCenter,
      display: 'inline-flex',
      appearance: 'none',
      boxSizing: 'border-box',
      minWidth: 64,
      maxWidth: '100%',
      minHeight: isText ? undefined : 40,
      margin: 0,
      padding: PADDINGS[variant],
      border: variant === 'outlined' ? '2px solid' : 0,
      borderRadius: 6,
      backgroundColor: variant === 'outlined' ? '#fff' : 'transparent',
      ...atRest,
      fontFamily: theme.fontFamilies.primary,
      fontSize: '1rem',
      fontWeight: 500,
      lineHeight: 1.2,
      overflowWrap: 'anywhere',
      verticalAlign: 'middle',
      userSelect: 'none',
      cursor: 'pointer',
      transition: 'background-color 250ms, border-color 250ms, color 250ms',
      WebkitTapHighlightColor: 'transparent',
      '&:lang(en)': { textTransform: 'capitalize' },
      ...(size === 'small' && { minHeight: 30, padding: isText ? 5 : '2px 6px' }),
      ...(size === 'large' && { padding: '20px 46px' }),
      ...onHover({ backgroundColor: 'rgba(36, 35, 101, 0.2)', ...hovered }),
      '&:active': { backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0.12) 0 0)' },
      '&[data-block]': { width: '100%' },
      '&[data-shape=round]': { borderRadius: 33 },
      '&[data-elevated]:not(:disabled)': { boxShadow: theme.shadow.buttonMobile },
      '&:disabled': {
        pointerEvents: 'none',
        cursor: 'default',
        ...(variant === 'contained' ? { opacity: 0.5 } : { color: 'rgba(0, 0, 0, 0.26)' }),
        ...(variant === 'outlined' && { borderColor: 'rgba(0, 0, 0, 0.12)' }),
      },
      // A button that is busy keeps its colours, and its ring has that of the label.
      '&[data-loading]': { ...atRest, color: 'transparent', opacity: 0.8 },
      '&[data-loading] > [aria-hidden]': { color: atRest.color },
    };
  },
);

/**
 * Out of the flow, so that showing it doesn't move the label. The shift by half its own width puts
 * its centre, not its left edge, at 50%.
 */
const Ring = styled.span({
  position: 'absolute',
  left: '50%',
  display: 'flex',
  transform: 'translate(-50%)',
});

const Icon = styled.span({
  display: 'inherit',
  alignItems: 'center',
  paddingInlineStart: 4,
  marginInlineEnd: 6,
});
