import { createTheme } from '@mui/material/styles';
import { mobileControlTheme } from './mobileControlTheme';
import { setControlThemeBuilder } from './theme';
import { type Tokens, tokens } from './tokens';

declare module '@mui/material/styles' {
  interface Theme extends Tokens {
    isConsole: boolean;
  }
}

// The build and the tests import this file wherever a file of ours imports a control: see scripts/controlThemes.ts.
setControlThemeBuilder(({ isConsole, direction }) =>
  createTheme({ ...mobileControlTheme, direction }, tokens, { isConsole }),
);
