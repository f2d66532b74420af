import type { CSSObject } from '@emotion/react';

/** Only where a pointer can hover: on a touch screen the look would stay after a tap. */
export function onHover(styles: CSSObject) {
  return { '@media (hover: hover)': { '&:hover': styles } };
}
