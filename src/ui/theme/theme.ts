import type { ThemeName } from '../../core/session/sessionRecords';
import { type Tokens, tokens } from './tokens';

/**
 * What styled elements read. The toolkit's controls have a theme of their own, with the same tokens in it: it is large,
 * and comes with the first control.
 */
export interface Theme extends Tokens {
  isConsole: boolean;
  direction: 'ltr' | 'rtl';
  zIndex: typeof zIndex;
}

/** The toolkit's own values. */
const zIndex = { modal: 1300, snackbar: 1400 };

type OwnTheme = Theme;

declare module '@emotion/react' {
  export interface Theme extends OwnTheme {}
}

/** The member of a theme in which the toolkit's controls look for theirs. */
const CONTROL_THEME = '$$material';

let buildControlTheme: ((theme: Theme) => object) | undefined;
let currentTheme: Theme | undefined;

/**
 * Called by the module that comes with the first control. It may come ahead of the tap that shows one: the theme is
 * then built while nobody waits.
 */
export function setControlThemeBuilder(build: typeof buildControlTheme) {
  buildControlTheme = build;
  setTimeout(() => currentTheme && Reflect.get(currentTheme, CONTROL_THEME));
}

export function buildTheme(name: ThemeName, direction: Theme['direction']): Theme {
  let controlTheme: object | undefined;
  const theme = { ...tokens, isConsole: name === 'console', direction, zIndex };
  currentTheme = theme;
  return Object.defineProperty(theme, CONTROL_THEME, {
    get() {
      controlTheme ??= buildControlTheme?.(theme);
      return controlTheme;
    },
  });
}
