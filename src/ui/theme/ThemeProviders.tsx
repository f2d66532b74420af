import createCache, { type EmotionCache } from '@emotion/cache';
import { CacheProvider } from '@emotion/react';
import { ThemeProvider } from '@mui/material/styles';
import { type ReactNode, use, useMemo } from 'react';
import { useIsRTL } from '../../core/session/AppContext';
import type { ThemeName } from '../../core/session/sessionRecords';
import { themes } from './theme';

interface ThemeProvidersProps {
  /** Without one (or with a name that nobody knows) it is "mobile". */
  themeName?: ThemeName;
  children: ReactNode;
}

/** Gives one theme to styled elements and to the toolkit's controls. Right to left, it waits for its styles. */
export function ThemeProviders({ themeName = 'mobile', children }: ThemeProvidersProps) {
  const isRTL = useIsRTL();
  const theme = useMemo(
    () => ({
      ...(themes[themeName] ?? themes.mobile),
      direction: isRTL ? ('rtl' as const) : ('ltr' as const),
    }),
    [themeName, isRTL],
  );
  return (
    <CacheProvider value={isRTL ? use(loadRightToLeftStyles()) : leftToRightStyles}>
      <ThemeProvider theme={theme}>{children}</ThemeProvider>
    </CacheProvider>
  );
}

// Before all other rules of the page, so that the host's and ours for the same element win.
const leftToRightStyles = createCache({ key: 'css', prepend: true });

let rightToLeftStyles: Promise<EmotionCache> | undefined;

function loadRightToLeftStyles() {
  rightToLeftStyles ??= import('./rightToLeftStyles').then(
    (module) => module.rightToLeftStyles,
    // Without a signal, controls that lean the wrong way are better than none.
    () => leftToRightStyles,
  );
  return rightToLeftStyles;
}
