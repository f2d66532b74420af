/*
 * Checks that http, https and relative addresses pass, while empty, malformed and other ones fail,
 * even with a tab inside `javascript:`.
 */
import { expect, test } from 'vitest';
import { isWebAddress } from './isWebAddress';

test.each([
  ['https://a.test/b.png', true],
  ['/tavrin/media/b.png', true],
  ['', false],
  ['java\tscript:alert(1)', false],
  ['file:///etc/passwd', false],
  ['tavrin://login', false],
  ['https://[', false],
])('"%s" leads to the web: %s', (address, isWeb) => {
  expect(isWebAddress(address)).toBe(isWeb);
});
