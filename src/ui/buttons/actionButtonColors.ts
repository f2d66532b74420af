/*
 * Holds the colours for each pairing of variant and colour as two style objects.
 * `LoadingActionButton` spreads the first over its basic styles and the second over its default
 * hover tint, so the second needs to name only what changes. An empty one, as for `text` with
 * `info`, leaves that tint alone.
 */
import type { CSSObject } from '@emotion/react';

export type ActionVariant = 'text' | 'contained' | 'outlined';
/**
 * The table is a `Record` over both unions, so a name added to either doesn't compile until its
 * colours are filled in. Each first object needs a `color`, because the loading ring is drawn in
 * it.
 */
export type ActionColor = 'info' | 'primary' | 'secondary' | 'error';

/**
 * The same colour as `#242365`, so an outlined `info` button changes only its background on hover.
 */
const navy = 'rgba(36, 35, 101, 1)';

/** What a `LoadingActionButton` looks like: [at rest, hovered]. */
export const actionButtonColors: Record<ActionVariant, Record<ActionColor, [CSSObject, CSSObject]>> = {
  text: {
    info: [{ color: navy }, {}],
    primary: [{ color: '#2AC769' }, { backgroundColor: 'rgba(23, 189, 72, 0.1)' }],
    secondary: [{ color: '#478EDE' }, { backgroundColor: 'rgba(71, 142, 222, 0.1)' }],
    error: [{ color: '#E53935' }, { backgroundColor: 'rgba(229, 57, 53, 0.1)' }],
  },
  contained: {
    info: [{ backgroundColor: navy, color: '#FFFFFF' }, { backgroundColor: 'rgb(30, 29, 83)' }],
    primary: [{ backgroundColor: '#2AC769', color: '#fff' }, { backgroundColor: '#219f54' }],
    secondary: [
      { backgroundColor: 'rgba(189, 195, 199, 0.7)', color: '#ffffff' },
      { backgroundColor: 'rgba(189, 195, 199, 1)' },
    ],
    error: [
      { backgroundColor: 'rgba(229, 57, 53, 0.7)', color: '#ffffff' },
      { backgroundColor: 'rgba(229, 57, 53, 1)' },
    ],
  },
  outlined: {
    info: [
      { borderColor: navy, color: navy },
      { backgroundColor: 'rgba(36, 35, 101, 0.1)', borderColor: '#242365', color: '#242365' },
    ],
    primary: [{ borderColor: '#2AC769', color: '#2AC769' }, { backgroundColor: 'rgba(23, 189, 72, 0.1)' }],
    secondary: [
      { borderColor: 'rgba(189, 195, 199, 1)', color: 'rgba(69, 77, 84, 1)' },
      { backgroundColor: 'rgba(189, 195, 199, 0.5)' },
    ],
    error: [
      { borderColor: 'rgba(229, 57, 53, 1)', color: 'rgba(229, 57, 53, 1)' },
      { backgroundColor: 'rgba(229, 57, 53, 0.5)', color: '#fff' },
    ],
  },
};
