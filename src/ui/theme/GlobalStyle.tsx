import { css, Global } from '@emotion/react';
import { fontFamilies, tokens } from './tokens';

/** The fonts belong to the company: a device that has them shows them, any other falls back along the list. */
const fontFaces = [
  { local: ['Mallory Light', 'Mallory-Light'], weight: 200, style: 'normal' },
  { local: ['Mallory Light Italic', 'Mallory-LightItalic'], weight: 200, style: 'italic' },
  { local: ['Mallory Book', 'Mallory-Book'], weight: 400, style: 'normal' },
  { local: ['Mallory BookItalik', 'Mallory-BookItalic'], weight: 300, style: 'italic' },
  { local: ['Mallory Medium', 'Mallory-Medium'], weight: 500, style: 'normal' },
].map(({ local, weight, style }) => ({
  '@font-face': {
    fontFamily: 'Mallory',
    src: local.map((name) => `local("${name}")`).join(', '),
    fontWeight: weight,
    fontStyle: style,
  },
}));

const pageRules = {
  '*, *::before, *::after': { boxSizing: 'border-box' },
  // The sizes of headings within headings would add up.
  ':is(h1, h2, h3, h4, h5, h6) :is(h1, h2, h3, h4, h5, h6)': { fontSize: 'inherit' },
  // Bars that stay at the edge of a page would cover what the next key leads to.
  ':focus-visible': { scrollMarginBlock: 96 },
  '.transition-enter': { opacity: 0.01 },
  '.transition-enter.transition-enter-active': { opacity: 1, transition: 'opacity 500ms ease-in' },
  '.transition-leave': { opacity: 1 },
  '.transition-leave.transition-leave-active': { opacity: 0.01, transition: 'opacity 300ms ease-in' },
} as const;

/**
 * In Hebrew, what people type keeps its own direction: a phone number, an address or a code would read in a mixed-up
 * order. It still stands at the right, like all else.
 */
const typedTextRules = css`
  :where([dir='rtl'] input, [dir='rtl'] textarea) {
    unicode-bidi: plaintext;
    /* @noflip */
    text-align: right;
  }
`;

/** For our own pages only: on the console, the page around our screens keeps its looks. */
const ownPageRules = {
  html: { WebkitTextSizeAdjust: '100%' },
  body: {
    margin: 0,
    fontFamily: fontFamilies.primary,
    fontSize: 16,
    color: tokens.colors.textMain,
    // Long words in large letters would make the page scroll sideways.
    overflowWrap: 'break-word',
    // Browsers break Korean and Japanese between any two letters; people read whole words.
    '&:lang(ko)': { wordBreak: 'keep-all' },
    '&:lang(ja)': { wordBreak: 'auto-phrase' },
  },
  // A dialog that takes the focus when it opens needs no ring of its own. `:where` lets widgets place theirs elsewhere.
  ':focus-visible:where(:not([tabindex="-1"]))': {
    outline: `2px solid ${tokens.colors.primary}`,
    outlineOffset: 2,
  },
  'button, input, select, textarea': { margin: 0, font: 'inherit', color: 'inherit' },
} as const;

export function GlobalStyle() {
  return (
    <Global styles={(theme) => [fontFaces, pageRules, typedTextRules, !theme.isConsole && ownPageRules]} />
  );
}
