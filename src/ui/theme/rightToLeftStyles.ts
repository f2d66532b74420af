import createCache from '@emotion/cache';
import mirrorStyles from '@mui/stylis-plugin-rtl';
import { prefixer } from 'stylis';
import { skipForeignRules } from './skipForeignRules';

/**
 * The toolkit's controls are styled from left to right: this turns their rules around. `stylis` has to be the very
 * version that emotion parses with, or prefixed rules fail.
 */
export const rightToLeftStyles = skipForeignRules(
  createCache({ key: 'rtl', prepend: true, stylisPlugins: [prefixer, mirrorStyles] }),
);
