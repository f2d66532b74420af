import createCache from '@emotion/cache';
import mirrorStyles from '@mui/stylis-plugin-rtl';
import { prefixStyles } from './prefixStyles';

/** The toolkit's controls are styled from left to right: this turns their rules around. */
export const rightToLeftStyles = createCache({
  key: 'rtl',
  prepend: true,
  stylisPlugins: [prefixStyles, mirrorStyles],
});
