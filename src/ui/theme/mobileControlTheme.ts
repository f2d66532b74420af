import type { CSSObject } from '@emotion/react';
import type { ThemeOptions } from '@mui/material/styles';
import { controlDefaults } from './controlDefaults';
import { onHover } from './onHover';
import { fontFamilies, tokens } from './tokens';
import { touchArea } from './touchArea';

type ButtonVariant = 'text' | 'contained' | 'outlined';
type ButtonColor = 'info' | 'primary' | 'secondary' | 'error';

const navy = 'rgba(36, 35, 101, 1)';

/** [at rest, hovered] */
const buttonColors: Record<ButtonVariant, Record<ButtonColor, [CSSObject, CSSObject]>> = {
  text: {
    info: [{ background: 'transparent', color: navy }, {}],
    primary: [{ color: '#2AC769' }, { backgroundColor: 'rgba(23, 189, 72, 0.1)' }],
    secondary: [{ color: '#478EDE' }, { backgroundColor: 'rgba(71, 142, 222, 0.1)' }],
    error: [{ color: '#E53935' }, { backgroundColor: 'rgba(229, 57, 53, 0.1)' }],
  },
  contained: {
    info: [{ backgroundColor: navy, color: '#FFFFFF' }, { backgroundColor: 'rgb(30, 29, 83)' }],
    primary: [{ backgroundColor: '#2AC769', color: '#fff' }, { backgroundColor: '#219f54' }],
    secondary: [
      { backgroundColor: 'rgba(189, 195, 199, 0.7)', color: '#ffffff' },
      { backgroundColor: 'rgba(189, 195, 199, 1)' },
    ],
    error: [
      { backgroundColor: 'rgba(229, 57, 53, 0.7)', color: '#ffffff' },
      { backgroundColor: 'rgba(229, 57, 53, 1)' },
    ],
  },
  outlined: {
    info: [
      { borderColor: navy, color: navy },
      { backgroundColor: 'rgba(36, 35, 101, 0.1)', borderColor: '#242365', color: '#242365' },
    ],
    primary: [{ borderColor: '#2AC769', color: '#2AC769' }, { backgroundColor: 'rgba(23, 189, 72, 0.1)' }],
    secondary: [
      { borderColor: 'rgba(189, 195, 199, 1)', color: 'rgba(69, 77, 84, 1)' },
      { backgroundColor: 'rgba(189, 195, 199, 0.5)' },
    ],
    error: [
      { borderColor: 'rgba(229, 57, 53, 1)', color: 'rgba(229, 57, 53, 1)' },
      { backgroundColor: 'rgba(229, 57, 53, 0.5)', color: '#fff' },
    ],
  },
};

const buttonColorVariants = Object.entries(buttonColors).flatMap(([variant, colors]) =>
  Object.entries(colors).map(([color, [atRest, hovered]]) => ({
    props: { variant: variant as ButtonVariant, color: color as ButtonColor },
    style: {
      ...atRest,
      ...onHover(hovered),
      // A button that is busy keeps its colours, and its ring has that of the label.
      '&.MuiButton-loading': { ...atRest, color: 'transparent', opacity: 0.8 },
      '& .MuiButton-loadingIndicator': { color: atRest.color },
      // As pale as our own buttons of this shape.
      ...(variant === 'contained' && {
        '&.Mui-disabled:not(.MuiButton-loading)': { ...atRest, opacity: 0.5 },
      }),
    },
  })),
);

/** How the toolkit's ready-made controls look. What is not named here keeps the toolkit's defaults. */
export const mobileControlTheme: ThemeOptions = {
  focusVisible: { outlineColor: tokens.colors.primary },
  motion: { reducedMotion: 'system' },
  typography: {
    fontFamily: fontFamilies.primary,
    body2: { fontSize: '1rem' },
    subtitle1: { color: '#25265e' },
    caption: { fontSize: '0.8rem', color: '#1d1d26' },
    overline: { fontSize: '1rem' },
  },
  components: {
    ...controlDefaults,
    // Dialogs and menus stand outside the screen's frame, where the console's page has a font of its own.
    MuiModal: {
      ...controlDefaults.MuiModal,
      styleOverrides: { root: { fontFamily: fontFamilies.primary } },
    },
    MuiTypography: {
      styleOverrides: {
        root: {
          variants: [
            { props: { color: 'primary' }, style: { color: '#3FBED0' } },
            { props: { color: 'secondary' }, style: { color: '#919EAB' } },
            { props: { color: 'textSecondary' }, style: { color: '#ff7c01' } },
          ],
        },
      },
    },
    MuiCircularProgress: {
      styleOverrides: {
        root: {
          variants: [
            { props: { color: 'primary' }, style: { color: '#2AC769' } },
            { props: { color: 'secondary' }, style: { color: '#ffffff' } },
          ],
        },
      },
    },
    // A text field shows the focus on its frame or line.
    MuiInputBase: {
      styleOverrides: {
        root: { '& .MuiInputBase-input:focus-visible': { outline: 'none' } },
        // As high as its line, also where the phone alone enlarges the letters.
        input: { height: 'auto' },
      },
    },
    // A thumb also hits the text above and below what is drawn.
    MuiInput: {
      styleOverrides: {
        input: {
          '&:not(.MuiInput-inputMultiline)': { paddingBlock: 12, marginBlock: '-8px -7px' },
          '&::placeholder': { color: tokens.colors.historyRecordDescription, opacity: 1 },
          // The browser colours the whole of a field that it has filled in.
          '&:-webkit-autofill:not(.MuiInput-inputMultiline)': { paddingBlock: '4px 5px', marginBlock: 0 },
        },
      },
    },
    MuiTooltip: { styleOverrides: { popper: { zIndex: 10006 } } },
    MuiTabs: { styleOverrides: { indicator: { backgroundColor: '#fe8a1c' } } },
    MuiButton: {
      styleOverrides: {
        root: {
          ...touchArea,
          maxWidth: '100%',
          overflowWrap: 'anywhere',
          borderRadius: 6,
          fontSize: '1rem',
          fontWeight: 500,
          lineHeight: 1.2,
          textTransform: 'none',
          '&:lang(en)': { textTransform: 'capitalize' },
          ...onHover({ backgroundColor: 'rgba(36, 35, 101, 0.2)' }),
          '&[data-shape="round"]': { borderRadius: 33 },
          '&[data-elevated]:not(:disabled)': { boxShadow: tokens.shadow.buttonMobile },
          variants: [
            {
              props: { variant: 'contained' },
              style: { minHeight: 40, padding: '4px 36px', '&, &:hover, &:active': { boxShadow: 'none' } },
            },
            {
              props: { variant: 'outlined' },
              style: {
                minHeight: 40,
                padding: '4px 34px',
                backgroundColor: '#ffffff',
                '&, &:hover, &.Mui-disabled': { borderWidth: 2 },
                borderColor: '#242365',
                color: '#242365',
              },
            },
            ...buttonColorVariants,
            { props: { size: 'small' }, style: { minHeight: 30, padding: '2px 6px' } },
            { props: { size: 'small', variant: 'text' }, style: { padding: 5 } },
            { props: { size: 'large' }, style: { padding: '20px 46px' } },
          ],
        },
        startIcon: { marginInline: 0, paddingInlineStart: 4, marginInlineEnd: 6 },
      },
    },
  },
};
