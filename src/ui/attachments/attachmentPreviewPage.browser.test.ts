/*
 * Parses the finished page and checks that markup inside an address stays text.
 */
import { expect, test } from 'vitest';
import { attachmentPreviewPage } from './attachmentPreviewPage';

test.each(['image', 'video'] as const)('the page of a %s holds nothing else', (kind) => {
  const address = 'https://media.test/a"><script>alert(1)</script>&amp;';
  const page = new DOMParser().parseFromString(attachmentPreviewPage(address, kind), 'text/html');
  expect(page.title).toBe(address);
  expect(page.body.children).toHaveLength(1);
  // The address already holds `&amp;`, which must come back unchanged, not as `&`.
  expect(page.body.querySelector('[src]')?.getAttribute('src')).toBe(address);
});
