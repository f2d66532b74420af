/**
 * For a long page that waits behind another one and comes back as it was. It keeps its layout: to lay out hundreds of cards
 * anew takes a phone too long. `visibility` would give each of them a new style, and is for older web views.
 */
export const waitBehind = {
  // Off the screen it takes no taps, and its videos stop.
  transform: 'translateY(-200vh)',
  contentVisibility: 'hidden',
  // Browsers would lead the Tab key to whatever scrolls.
  overflow: 'hidden',
  // To put the cards to rest takes a while, too: people see what they have opened first.
  transition: 'content-visibility 0s 200ms allow-discrete',
  '@supports not (content-visibility: hidden)': { visibility: 'hidden' },
} as const;
