import { createTheme, type Theme as ToolkitTheme } from '@mui/material/styles';
import type { ThemeName } from '../../core/session/sessionRecords';
import { mobileControlTheme } from './mobileControlTheme';
import { type Tokens, tokens } from './tokens';

/** What styled elements and the toolkit's controls read: our tokens beside the toolkit's own members. */
export interface Theme extends ToolkitTheme {}

declare module '@mui/material/styles' {
  interface Theme extends Tokens {
    isConsole: boolean;
  }
}

declare module '@emotion/react' {
  export interface Theme extends ToolkitTheme {}
}

const phoneTheme = createTheme(mobileControlTheme, tokens, { isConsole: false });
const consoleTheme: Theme = { ...phoneTheme, isConsole: true };

export const themes: Record<ThemeName, Theme> = {
  default: phoneTheme,
  mobile: phoneTheme,
  kiosk: phoneTheme,
  console: consoleTheme,
};
