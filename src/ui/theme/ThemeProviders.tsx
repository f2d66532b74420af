import { StyledEngineProvider, ThemeProvider } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { ThemeName } from '../../core/session/sessionRecords';
import { themes } from './theme';

interface ThemeProvidersProps {
  themeName?: ThemeName;
  children: ReactNode;
}

/** Gives the theme to styled elements and to the toolkit's controls alike. */
export function ThemeProviders({ themeName, children }: ThemeProvidersProps) {
  return (
    <StyledEngineProvider injectFirst>
      <ThemeProvider theme={themes[themeName || 'mobile']}>{children}</ThemeProvider>
    </StyledEngineProvider>
  );
}
