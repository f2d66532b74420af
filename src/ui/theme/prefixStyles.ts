import type { StylisPlugin } from '@emotion/cache';

/** The properties that some browsers which run our code know only with a prefix. */
const PREFIXED = /^(user-select|hyphens|backdrop-filter|mask|print-color-adjust)\b/;

/** Finds the selectors that the toolkit writes for other browsers than this one. */
const FOREIGN = 'MozAppearance' in document.documentElement.style ? /:-(ms|webkit)-/ : /:-(ms|moz)-/;

/**
 * Takes the place of emotion's own prefixes, which serve browsers of ten years ago. A slow phone needs 3 ms for each
 * rule that it refuses, and twice as long for all others when they carry such prefixes.
 */
export const prefixStyles: StylisPlugin = (element) => {
  // Emotion writes no comments, so the rule is left out.
  if (element.type === 'rule' && FOREIGN.test(element.value)) element.type = 'comm';
  if (element.type === 'decl' && !element.return && PREFIXED.test(element.value)) {
    element.return = `-webkit-${element.value}${element.value}`;
  }
};
