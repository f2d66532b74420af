/*
 * Checks which parts of a markup string become links and which pass through untouched. Most cases
 * give linkify the markup alone; the last two tests also pass the stored text, whose links tell it
 * about addresses it wouldn't recognize by their ending.
 */
import { expect, test } from 'vitest';
import { linkify } from './linkify';

const link = (target: string, text: string) =>
  `<a href="${target}" target="_blank" rel="noopener">${text}</a>`;

// A scheme admits any ending, as in "pier.restaurant:81", while a bare address needs a listed one
// in small letters. So "a.com.Thanks" stops after "com". A bare "&" becomes "&amp;", and one
// already escaped isn't escaped twice.
test.each([
  ['See www.tavrin.com/a. Thanks', `See ${link('https://www.tavrin.com/a', 'www.tavrin.com/a')}. Thanks`],
  [
    'Https://a.com/x?b=1&amp;section=2',
    link('Https://a.com/x?b=1&amp;section=2', 'a.com/x?b=1&amp;section=2'),
  ],
  ['a.com?b=1&c=2', link('https://a.com?b=1&amp;c=2', 'a.com?b=1&amp;c=2')],
  ['bäckerei.de/brötchen', link('https://bäckerei.de/brötchen', 'bäckerei.de/brötchen')],
  ['https://pier.restaurant:81/', link('https://pier.restaurant:81/', 'pier.restaurant:81/')],
  ['a.com.Thanks', `${link('https://a.com', 'a.com')}.Thanks`],
  ['<p>a.com&nbsp;</p>', `<p>${link('https://a.com', 'a.com')}&nbsp;</p>`],
  ['jo@a.com', link('mailto:jo@a.com', 'jo@a.com')],
  ['mailto:jo@a.com', link('mailto:jo@a.com', 'jo@a.com')],
  ['javascript:a.com', link('https://javascript:a.com', 'javascript:a.com')],
  [`a.com <a href="b.com">b.com</a> c`, `${link('https://a.com', 'a.com')} <a href="b.com">b.com</a> c`],
])('%s gets its links', (html, linked) => {
  expect(linkify(html)).toBe(linked);
});

// Inside an anchor, nested tags don't end the link, so "b.com" stays plain until the closing tag.
// An unfinished tag takes all the text behind it as one token.
test.each([
  'Kaffee 3.50, um 14.30 Uhr, v1.2, Mr.Smith. Alles gut.So ist es',
  'Fish &amp; chips &lt;b&gt; &amp;lt;',
  '<a href="a.com"><b>a.com</b>\nb.com</a>',
  '&lt;a href="a.com"&gt;a.com&lt;/a&gt;',
  '<img src="https://a.com/b.png" alt="> a.com/onerror=alert(1)">',
  '<img alt=a.com/onerror=alert(1)',
  '<i title="a.com > b.com',
  '<i ="> <i title="> a.com">',
  '&lt;a <i title="&lt;/a&gt; a.com">',
])('%s stays as it is', (html) => {
  expect(linkify(html)).toBe(html);
});

test('what should never have been a link is none after an edit', () => {
  // Neither counts as a known address: the stored-link pattern wants an ending of at least two
  // small letters, which "50" and "Smith" are not.
  const stored = `<p>Coffee ${link('https://3.50', '3.50')} by ${link('https://Mr.Smith', 'Mr.Smith')}</p>`;
  expect(linkify('<p>Tea 3.50 by Mr.Smith</p>', stored)).toBe('<p>Tea 3.50 by Mr.Smith</p>');
});

test('an address that was a link before its text was edited is one again', () => {
  const stored = `<p>${link('https://pier.restaurant/menu', 'pier.restaurant/menu')}</p>`;
  // The stored link adds its exact address to the search pattern; "Enjoy.Everybody" was no link,
  // so it stays text.
  expect(linkify('<p>New: pier.restaurant/menu. Enjoy.Everybody</p>', stored)).toBe(
    `<p>New: ${link('https://pier.restaurant/menu', 'pier.restaurant/menu')}. Enjoy.Everybody</p>`,
  );
});
