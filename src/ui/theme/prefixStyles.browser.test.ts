/*
 * Checks the rules that reach the browser's style sheet when `prefixStyles` stands in for
 * emotion's own prefixes.
 */
import createCache from '@emotion/cache';
import { expect, test, vi } from 'vitest';
import { prefixStyles } from './prefixStyles';

test('styles come once and without rules that the browser refuses, but with the names that some browsers need', () => {
  const { mock } = vi.spyOn(CSSStyleSheet.prototype, 'insertRule');
  // `speedy` makes emotion add rules through `insertRule`, where the spy sees them, instead of as
  // text nodes.
  const cache = createCache({ key: 'test', speedy: true, stylisPlugins: [prefixStyles] });
  const styles = 'display:flex;user-select:none;&::placeholder{color:red;}&::-moz-placeholder{color:red;}';
  cache.insert('.field', { name: 'field', styles }, cache.sheet, true);
  expect(mock.calls.map(([rule]) => rule)).toEqual([
    '.field{display:flex;-webkit-user-select:none;user-select:none;}',
    '.field::placeholder{color:red;}',
  ]);
});
