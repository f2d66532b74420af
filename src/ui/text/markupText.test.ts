/*
 * Checks the helpers that strip or decode stored markup, then the whole path to display, in which
 * linkify runs before the hexadecimal references are decoded.
 */
import { expect, test } from 'vitest';
import { decodeHexEntities } from './decodeHexEntities';
import { prepareDisplayText } from './prepareDisplayText';
import { stripAnchorsExceptMentions } from './stripAnchorsExceptMentions';
import { stripTags } from './stripTags';

// The mention mark counts only among the attributes, in capitals or not, so the same word in a
// link's content saves nothing. "abbr" stays because a blank or ">" must follow the "a".
test.each([
  [undefined, ''],
  ['<a href="x">one</a> and <a href="y"><b>two</b></a>', 'one and <b>two</b>'],
  ['<a href="x" DATA-mention data-value="1">@Jo</a>', '<a href="x" DATA-mention data-value="1">@Jo</a>'],
  ['<a href="x">write data-mention</a>', 'write data-mention'],
  ['<abbr>PTO</abbr> <a href="x">y</a>', '<abbr>PTO</abbr> y'],
])('links of %s give way to their content, mentions stay', (html, stripped) => {
  expect(stripAnchorsExceptMentions(html)).toBe(stripped);
});

// Two tags in a row leave two blanks, which shrink to one; a lone line break inside the text is
// kept.
test.each([
  ['one<br>two<br/><br/>three', 'one two three'],
  ['<p>one\ntwo</p>\n', 'one\ntwo'],
])('%s reads as text', (html, text) => {
  expect(stripTags(html)).toBe(text);
});

// A decoded "<" could open a tag and a decoded blank could start a new attribute, so both stay
// references.
test.each([
  ['&#x1F600;&#x0041;', '😀A'],
  ['&#x1F600 &#x; &#X41; &#65;', '&#x1F600 &#x; &#X41; &#65;'],
  ['&#x110000;', 'error: 110000'],
  ['&#x0003C;img onerror=x&#x0003E;', '&#x0003C;img onerror=x&#x0003E;'],
  ['<i title=a&#x20;onclick=x>', '<i title=a&#x20;onclick=x>'],
])('%s decodes without becoming markup', (html, decoded) => {
  expect(decodeHexEntities(html)).toBe(decoded);
});

test('a comment shows with its mentions whole, its addresses linked and its emojis decoded', () => {
  const mention = '<a href="https://a.test/jo.png" data-mention data-value="1">@Jo Do</a>';
  expect(prepareDisplayText(`${mention}  &#x1F600; a.com`)).toBe(
    `${mention}  😀 <a href="https://a.com" target="_blank" rel="noopener">a.com</a>`,
  );
});
