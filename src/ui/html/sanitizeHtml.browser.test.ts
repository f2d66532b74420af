/*
 * Runs HTML through the sanitizer and compares the resulting strings exactly, so the order of
 * attributes and the spacing inside styles count too. The first table holds markup that its
 * profile must leave untouched. The other two hold markup that has to change, first under the
 * rules for messages and then under those of the other profiles.
 */
import { expect, test } from 'vitest';
import { sanitizeHtml } from './sanitizeHtml';

/**
 * In the order in which the sanitizer adds them, behind the attributes that a link already has.
 */
const OUTSIDE = 'target="_blank" rel="noopener"';
const MENTION = `<a href="https://pictures.example/ada.png" class="wysiwyg-mention" data-mention="" data-value="7" ${OUTSIDE}>@Ada</a>`;

test.each([
  [
    'message',
    `<p style="text-align: center;"><strong>Hi</strong> ${MENTION}</p>\n<ul>\n<li>one</li>\n</ul>\n`,
  ],
  [
    'message',
    '<span style="color: red; background-color: blue; font-size: 12px; font-family: Arial;">x</span>',
  ],
  ['message', `<a href="mailto:hr@example.com" ${OUTSIDE}>a</a><a href="tel:+1555" ${OUTSIDE}>b</a>`],
  [
    'answer',
    '<div class="table-container"><table><tbody><tr><td style="text-align: right;">1</td></tr></tbody></table></div>',
  ],
  ['answer', '<ol start="3"><li><b>Bake</b> <i>early</i></li></ol>'],
  ['document', '<a href="#rights">2</a><h2 id="rights" style="font-size: 2em;">Your <b>rights</b></h2>'],
  ['document', `<img src="/seal.png"><a href="https://law.example/" ${OUTSIDE}>The law</a>`],
] as const)('as part of a %s, this stays as it is: %s', (profile, html) => {
  expect(sanitizeHtml(html, profile)).toBe(html);
});

// Where a tag is not allowed its text usually stays, as with "Sign in" from the button, but a
// script goes with its content. Font sizes pass only from 8 up to 32 and a fraction, in px or pt:
// `30000px` is too large, and `9em` has a unit that would multiply in nested elements.
test.each([
  ['scripts', '<b onclick="alert(1)">x</b><script>alert(1)</script>', 'x'],
  ['links that run', '<a href="java\tscript:alert(1)">x</a>', '<a>x</a>'],
  ['links that open other apps', '<a href="tavrin://login">x</a>', '<a>x</a>'],
  ['links into our own pages', '<a href="index.html#app">x</a>', '<a>x</a>'],
  [
    'links that take the place of our page',
    '<a href="http://a.b/">x</a>',
    `<a href="http://a.b/" ${OUTSIDE}>x</a>`,
  ],
  [
    'looks of the page',
    '<p id="app" class="css-1 wysiwyg-mention">x</p>',
    '<p class="wysiwyg-mention">x</p>',
  ],
  [
    'covers over the page',
    '<p style="position: fixed; inset: 0; color: red;">x</p>',
    '<p style="color: red;">x</p>',
  ],
  ['letters as high as the page', '<span style="font-size: 30000px">x</span>', '<span>x</span>'],
  ['letters that grow with each other', '<span style="font-size: 9em">x</span>', '<span>x</span>'],
  ['pictures, which tell who reads', '<img src="https://a.b/"><video src="https://a.b/"></video>x', 'x'],
  ['forms', '<form action="https://a.b"><input name="password"><button>Sign in</button></form>', 'Sign in'],
  ['frames', '<iframe src="https://a.b"></iframe>', ''],
])('messages come without %s', (_, html, safe) => {
  // Called without a profile, which has to give the strict rules for messages.
  expect(sanitizeHtml(html)).toBe(safe);
});

// A document may have addresses without a scheme, so `terms.html` stays and opens in a new window,
// whereas a message loses such an address. The target that `#/legal` brings along is kept, and
// gets its `rel` added.
test.each([
  ['answer', '<img src="https://a.b/?secret"><p class="css-1">x</p>', '<p>x</p>'],
  ['document', '<p class="css-1" style="position: fixed;">x</p><form><input></form>', '<p>x</p>'],
  [
    'document',
    '<a target="_blank" href="#/legal">x</a>',
    '<a target="_blank" href="#/legal" rel="noopener">x</a>',
  ],
  // A link that took the place of our page would cost people their sign-in, or their punch.
  [
    'document',
    '<a href="https://law.example/#part-2">x</a>',
    `<a href="https://law.example/#part-2" ${OUTSIDE}>x</a>`,
  ],
  ['document', '<a href="www.law.example">x</a>', `<a href="https://www.law.example" ${OUTSIDE}>x</a>`],
  ['document', '<a href="terms.html">x</a>', `<a href="terms.html" ${OUTSIDE}>x</a>`],
] as const)('a %s is cleaned by its own rules: %s', (profile, html, safe) => {
  expect(sanitizeHtml(html, profile)).toBe(safe);
});
