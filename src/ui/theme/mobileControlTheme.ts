import type { ThemeOptions } from '@mui/material/styles';
import { controlDefaults } from './controlDefaults';
import { fontFamilies, tokens } from './tokens';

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
    // A text field reaches above and below what is drawn, so that a thumb hits it.
    MuiInput: {
      styleOverrides: {
        input: {
          '&:not(textarea)': { paddingBlock: 12, marginBlock: '-8px -7px' },
          '&::placeholder': { color: tokens.colors.historyRecordDescription, opacity: 1 },
          // The browser colours the whole of a field that it has filled in.
          '&:-webkit-autofill:not(textarea)': { paddingBlock: '4px 5px', marginBlock: 0 },
        },
      },
    },
    // Our own pictures overlap in a group as the toolkit's do.
    MuiAvatarGroup: {
      styleOverrides: {
        avatar: {
          boxSizing: 'content-box',
          border: '2px solid #fff',
          marginInlineStart: 'var(--AvatarGroup-spacing)',
          '&:last-child': { marginInlineStart: 0 },
        },
      },
    },
    MuiTooltip: { styleOverrides: { popper: { zIndex: 10006 } } },
    MuiTabs: { styleOverrides: { indicator: { backgroundColor: '#fe8a1c' } } },
  },
};
