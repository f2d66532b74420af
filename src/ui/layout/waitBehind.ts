/**
 * For a long page that waits behind another one and comes back as it was. It keeps its layout: to lay out hundreds of cards
 * anew takes a phone too long. `visibility` would give each of them a new style, and is for older web views: there, the page
 * also leaves the screen, or its videos would play on.
 */
export const waitBehind = {
  contentVisibility: 'hidden',
  // Its empty box would take the taps.
  zIndex: -1,
  '@supports not (content-visibility: hidden)': {
    visibility: 'hidden',
    transform: 'translateY(-200vh)',
  },
} as const;
