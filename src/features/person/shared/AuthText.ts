/*
 * Styles the text of the sign-in pages from a few props and the theme, with a row variant that
 * builds on the same styles.
 */
import type { CSSObject } from '@emotion/react';
import styled from '@emotion/styled';
import { ButtonStyle } from '../../../ui/theme/buttonLooks';

interface AuthTextProps {
  /**
   * Wins over `medium` when both are set: 0.75rem against 0.875rem, and 1rem with neither.
   */
  small?: boolean;
  medium?: boolean;
  /** For a text that can be pressed. */
  pointer?: boolean;
  error?: boolean;
  textAlign?: CSSObject['textAlign'];
}

/** A heading. A text that is none takes `as="p"`. */
export const AuthText = styled.h2<AuthTextProps>(
  ({ theme, small, medium, pointer, error, textAlign = 'center' }) => ({
    margin: 0,
    color: error ? theme.colors.tvInput.error : theme.colors.title,
    fontFamily: theme.fontFamilies.secondary,
    fontSize: (small && '0.75rem') || (medium && '0.875rem') || '1rem',
    fontWeight: 400,
    lineHeight: 1.4,
    textAlign,
    textWrap: 'balance',
    cursor: pointer ? 'pointer' : undefined,
    b: { fontWeight: 500 },
    a: { color: theme.colors.button[ButtonStyle.ActionLink].color },
  }),
);

/**
 * These styles come after those of `AuthText`, so "start" also overrides a `textAlign` given as a
 * prop.
 */
export const AuthTextRow = styled(AuthText)({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 5,
  textAlign: 'start',
});
