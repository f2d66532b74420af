import createCache, { type EmotionCache } from '@emotion/cache';
import { CacheProvider, ThemeContext } from '@emotion/react';
import DefaultPropsProvider from '@mui/system/DefaultPropsProvider';
import RtlProvider from '@mui/system/RtlProvider';
import { type ReactNode, use, useMemo } from 'react';
import { useIsRTL } from '../../core/session/AppContext';
import type { ThemeName } from '../../core/session/sessionRecords';
import { controlDefaults } from './controlDefaults';
import { prefixStyles } from './prefixStyles';
import { buildTheme } from './theme';

interface ThemeProvidersProps {
  themeName?: ThemeName;
  children: ReactNode;
}

/** Gives one theme to styled elements and to the toolkit's controls. Right to left, it waits for its styles. */
export function ThemeProviders({ themeName = 'mobile', children }: ThemeProvidersProps) {
  const isRTL = useIsRTL();
  const theme = useMemo(() => buildTheme(themeName, isRTL ? 'rtl' : 'ltr'), [themeName, isRTL]);
  return (
    <CacheProvider value={isRTL ? use(loadRightToLeftStyles()) : leftToRightStyles}>
      <ThemeContext value={theme}>
        <RtlProvider value={isRTL}>
          <DefaultPropsProvider value={controlDefaults}>{children}</DefaultPropsProvider>
        </RtlProvider>
      </ThemeContext>
    </CacheProvider>
  );
}

// `prepend` puts these styles before all other rules of the page, so that the host's and ours for the same element win.
const leftToRightStyles = createCache({ key: 'css', prepend: true, stylisPlugins: [prefixStyles] });

let rightToLeftStyles: Promise<EmotionCache> | undefined;

function loadRightToLeftStyles() {
  rightToLeftStyles ??= import('./rightToLeftStyles').then(
    (module) => module.rightToLeftStyles,
    // Without a signal, controls that lean the wrong way are better than none.
    () => leftToRightStyles,
  );
  return rightToLeftStyles;
}
