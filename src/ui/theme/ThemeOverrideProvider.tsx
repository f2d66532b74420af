import { Global } from '@emotion/react';
import type { ComponentType, ReactNode } from 'react';
import { fontFamilies } from './tokens';

interface OverrideOptions {
  /** The page and the app's container take the full height; otherwise they are as high as their content. */
  fullSize?: boolean;
}

/** While it is shown, one rem measures 14 px on the whole page. */
export function ThemeOverrideProvider({ fullSize, children }: OverrideOptions & { children: ReactNode }) {
  return (
    <>
      <Global styles={fullSize ? FULL_SIZE_RULES : COMPACT_RULES} />
      {children}
    </>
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

const buildPageRules = (height: string) => ({
  html: {
    height,
    fontSize: 14,
    fontFamily: fontFamilies.primary,
    WebkitFontSmoothing: 'antialiased',
  } as const,
  body: { height, background: 'white', lineHeight: 1.5 },
  '#app, #root': { height },
});

const COMPACT_RULES = buildPageRules('auto');
const FULL_SIZE_RULES = buildPageRules('100%');
