import CssBaseline from '@mui/material/CssBaseline';
import { createTheme, THEME_ID, ThemeProvider, useTheme } from '@mui/material/styles';
import { type ComponentType, type ReactNode, useMemo } from 'react';
import { fontFamilies } from './tokens';

interface OverrideOptions {
  /** The page and the app's container take the full height; otherwise they are as high as their content. */
  fullSize?: boolean;
}

/** While it is shown, one rem measures 14 px on the whole page. */
export function ThemeOverrideProvider({ fullSize, children }: OverrideOptions & { children: ReactNode }) {
  const theme = useTheme();
  const adjustedTheme = useMemo(
    () => ({ [THEME_ID]: createTheme(theme, compactControls(fullSize)) }),
    [theme, fullSize],
  );
  return (
    <ThemeProvider theme={adjustedTheme}>
      <CssBaseline />
      {children}
    </ThemeProvider>
  );
}

export function withThemeOverrides<Props extends object>(
  Screen: ComponentType<Props>,
  { fullSize }: OverrideOptions = {},
) {
  return function ScreenWithThemeOverrides(props: Props) {
    return (
      <ThemeOverrideProvider fullSize={fullSize}>
        <Screen {...props} />
      </ThemeOverrideProvider>
    );
  };
}

function compactControls(fullSize = false) {
  const height = fullSize ? '100%' : 'auto';
  const fontFamily = fontFamilies.primary;
  return {
    components: {
      MuiCssBaseline: {
        styleOverrides: {
          html: { height, fontSize: 14, fontFamily },
          body: { height, fontFamily, backgroundColor: 'white' },
          '#app, #root': { height },
        },
      },
      MuiTableCell: { styleOverrides: { root: { padding: '10px 5px' } } },
    },
  };
}
