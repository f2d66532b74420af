/*
 * Checks the quick filter for simple tags against the full sanitizer, which must agree with it on
 * what is simple.
 */
import { expect, test } from 'vitest';
import { keepSimpleMarkup } from './keepSimpleMarkup';
import { sanitizeHtml } from './sanitizeHtml';

test.each([
  '<p>Hi &amp; <strong>bye</strong></p>\n<ul>\n<li>1 &lt; 2&nbsp;</li>\n</ul>\n',
  '<h2>Menu</h2><blockquote>x<br>y</blockquote>',
])('this is simple: %s', (html) => {
  expect(keepSimpleMarkup(html)).toBe(html);
  expect(sanitizeHtml(html)).toBe(html);
});

// In the third case `<<p>` counts as one unknown tag and goes whole, so removing it can't put a
// script tag together.
test.each([
  ['<p onclick="alert(1)">x</p>', 'x</p>'],
  ['<a href="https://a.b">x</a><P>y', 'xy'],
  ['<<p>script>alert(1)<</p>/script>', 'scriptalert(1)/script'],
  ['<img src=x onerror=alert(1)', 'img src=x onerror=alert(1)'],
  ['<svg><style><p>x</style>', '<p>x'],
  ['<!-- > <p>x</p> -->', ' <p>x</p> --'],
])('of %s only simple markup is left', (html, simple) => {
  expect(keepSimpleMarkup(html)).toBe(simple);
  // The sanitizer's parser closes or adds paragraphs, as in `<p>x`, so these tags are left out of
  // the comparison.
  expect(sanitizeHtml(simple).replace(/<\/?p>/g, '')).toBe(simple.replace(/<\/?p>/g, ''));
});
