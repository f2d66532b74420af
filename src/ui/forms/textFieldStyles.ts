/*
 * Builds the nested styles for the two looks of a text field, framed and underlined. Both spread
 * `labelAbove` first and then style the input's root through the toolkit's class names, with
 * colours and fonts from the theme.
 */
import type { CSSObject } from '@emotion/react';
import { alpha, type Theme } from '@mui/material/styles';

/** The label stands still above the input, whether or not the field holds a value. */
function labelAbove({ colors, fontFamilies, palette }: Theme): CSSObject {
  // The toolkit places its label absolutely and shifts it by a transform; undoing both puts it in
  // the normal flow, where a long one may wrap. The top margin that the toolkit reserves for it on
  // the input then goes too. The line height is a ratio: 1.25 / 0.875 times 0.875rem makes
  // 1.25rem. The error and disabled colours come after the focused one because, at equal
  // specificity, the later rule wins.
  return {
    '& .MuiInputLabel-root': {
      position: 'static',
      transform: 'none',
      maxWidth: '100%',
      marginBottom: 5,
      '&, &.Mui-focused': { color: colors.title },
      fontFamily: fontFamilies.secondary,
      fontSize: '0.875rem',
      fontWeight: 300,
      lineHeight: 1.25 / 0.875,
      whiteSpace: 'normal',
      '&.Mui-error': { color: colors.errorColor },
      '&.Mui-disabled': { color: palette.text.disabled },
    },
    '& .MuiInputLabel-root + .MuiInput-root': { marginTop: 0 },
  };
}

/** A framed input. */
export function classicTextFieldStyle(theme: Theme): CSSObject {
  const { colors, palette, transitions } = theme;
  // The toolkit draws its underline with `::before` and `::after`; the frame takes their place.
  return {
    ...labelAbove(theme),
    '& .MuiInput-root': {
      minHeight: 36,
      padding: '0 10px',
      border: '1px solid #c4cdd5',
      borderRadius: 3,
      background: 'white',
      boxShadow: 'inset 0 1px 2px 0 rgb(102 113 123 / 10%)',
      color: colors.title,
      fontSize: '0.875rem',
      transition: transitions.create(['border-color', 'background-color', 'box-shadow']),
      '&::before, &::after': { display: 'none' },
      '&.Mui-focused': {
        borderColor: palette.primary.main,
        boxShadow: `0 0 0 0.2rem ${alpha(palette.primary.main, 0.25)}`,
      },
      '&.Mui-error': { borderColor: colors.error },
      '&.Mui-disabled': { opacity: 0.5 },
      '& textarea': { paddingBlock: '4px 5px' },
    },
  };
}

/** An input on a line, which grows stronger from its middle while the pointer or the focus is there. */
export function underlineTextFieldStyle(theme: Theme): CSSObject {
  const { colors, fontFamilies } = theme;
  // Shared by the root's border and `::after`, which lies just above it, so that together they
  // look like one line of 2px.
  const line = `1px solid ${colors.tvInput.newInputColor}`;
  // The toolkit scales `::after` up from zero on focus; the hover rule does the same for the
  // pointer, except on a disabled field.
  return {
    ...labelAbove(theme),
    '& .MuiInput-root': {
      minHeight: 36,
      borderBottom: line,
      fontFamily: fontFamilies.secondary,
      fontSize: '0.875rem',
      '&::before': { display: 'none' },
      '&::after': { borderBottom: line },
      '&:hover:not(.Mui-disabled)::after': { transform: 'scaleX(1)' },
      '&.Mui-error, &.Mui-error::after': { borderBottomColor: colors.error },
    },
  };
}
