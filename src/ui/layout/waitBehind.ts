/**
 * For a long page that waits behind another one and comes back as it was. It keeps its layout: to lay out hundreds of
 * cards anew takes a phone too long. `visibility` would give each card a new style, so only older web views get it.
 */
export const waitBehind = {
  // Off the screen it takes no taps, and its videos stop.
  transform: 'translateY(-200vh)',
  contentVisibility: 'hidden',
  // Browsers let the Tab key stop at whatever scrolls.
  overflow: 'hidden',
  // Hiding the cards takes a while, too: people see first what they have opened.
  transition: 'content-visibility 0s 200ms allow-discrete',
  '@supports not (content-visibility: hidden)': { visibility: 'hidden' },
} as const;
