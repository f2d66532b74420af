import { keyframes } from '@emotion/react';

const settle = keyframes({ from: { pointerEvents: 'none' }, to: { pointerEvents: 'none' } });

/** The `animation` of a button that appears under a finger: the second half of a double tap must not press it. */
export const ignoreFirstTap = `${settle} 400ms`;
