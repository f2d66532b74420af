import type { EmotionCache } from '@emotion/cache';

const isFirefox = 'MozAppearance' in document.documentElement.style;
const FOREIGN = isFirefox ? /^[^{]*:-ms-/ : /^[^{]*:-(ms|moz)-/;

/**
 * Leaves out the toolkit's rules for other browsers. This one would refuse them, and each refusal takes a slow phone 3 ms:
 * a form with a few text fields has two dozen.
 */
export function skipForeignRules(cache: EmotionCache) {
  const { sheet } = cache;
  const insert = sheet.insert.bind(sheet);
  sheet.insert = (rule) => {
    if (!FOREIGN.test(rule)) insert(rule);
  };
  return cache;
}
