/*
 * Reads HTML into the editor's document and writes it out again at once. Texts in the stored form
 * must come back letter for letter, while other HTML is brought into that form and loses what the
 * schema has no place for.
 */
import { expect, test } from 'vitest';
import { readPostHtml } from './readPostHtml';
import { writePostHtml } from './writePostHtml';

/**
 * The `&amp;` is decoded on reading and must be escaped again on writing. Even the order of the
 * attributes counts, as whole strings are compared.
 */
const ADA =
  '<a href="https://pictures.example/ada.png?a=1&amp;b=2" class="wysiwyg-mention" data-mention data-value="7">@Ada Lane</a>';

test.each([
  ['nothing', '<p></p>\n'],
  ['lines and empty lines', '<p>one<br>two</p>\n<p></p>\n<p>three</p>\n'],
  ['signs of markup', '<p>a &lt; b &amp;&amp; b &gt; "c" &amp;nbsp; \'d\'</p>\n'],
  ['blanks at the edges', '<p>&nbsp;&nbsp;two  in  between&nbsp;</p>\n<p>&nbsp;</p>\n'],
  [
    'styles',
    '<p>a <strong><em><ins>b</ins></em></strong><strong> c<br>d</strong> <del>e</del> <sup><sub><code>f</code></sub></sup></p>\n',
  ],
  [
    'colours and fonts',
    '<p><span style="color: red;font-size: 12px;">a<strong>b</strong></span><span style="color: red;background-color: blue;font-family: Arial, Open Sans;">c</span></p>\n',
  ],
  ['mentions', `<p>${ADA} and ${ADA.replace('@Ada Lane', '<strong>@Ada Lane</strong>')}&nbsp;</p>\n`],
  [
    'other blocks',
    '<h1>a</h1>\n<blockquote>b</blockquote>\n<pre>c</pre>\n<p style="text-align:center;">d</p>\n',
  ],
  [
    'lists',
    '<ul>\n<li>a</li>\n<li>b</li>\n<ol>\n<li>b1</li>\n</ol>\n<li>c</li>\n</ul>\n<ol>\n<li>d</li>\n</ol>\n<p>e</p>\n',
  ],
])('a stored text with %s goes through the editor unchanged', (_, html) => {
  expect(writePostHtml(readPostHtml(html))).toBe(html);
});

// Item `b` has two lists around it, so its depth is 1, and its list is written beside item `a`,
// not inside it. A `<b>` tag is lost, as only the parser for pasted text knows it.
test.each([
  ['', '<p></p>\n'],
  ['just words', '<p>just words</p>\n'],
  ['<p>See <a href="https://a.example">our <b>page</b></a></p>', '<p>See our page</p>\n'],
  ['<ul><li><p>a</p><ul><li>b</li></ul></li></ul>', '<ul>\n<li>a</li>\n<ul>\n<li>b</li>\n</ul>\n</ul>\n'],
  ['<p>a\nb</p>\n<div>c</div> <img src="x" onerror="alert(1)">', '<p>a b</p>\n<p>c</p>\n'],
  ['<p style="font-weight: bold">a</p><script>b</script>', '<p><strong>a</strong></p>\n'],
])('%s from elsewhere is stored as %s', (html, stored) => {
  expect(writePostHtml(readPostHtml(html))).toBe(stored);
});
