import { expect, test } from 'vitest';
import { sanitizeHtml } from './sanitizeHtml';

const MENTION =
  '<a href="https://pictures.example/ada.png" class="wysiwyg-mention" data-mention="" data-value="7">@Ada</a>';

test.each([
  [
    'a stored post',
    `<p style="text-align: center;"><strong>Hi</strong> ${MENTION}</p>\n<ul>\n<li>one</li>\n</ul>\n`,
  ],
  [
    'colours and fonts',
    '<span style="color: red; background-color: blue; font-size: 12px; font-family: Arial; text-decoration: underline;">x</span>',
  ],
  ['places in a legal text', '<a href="#rights">2</a><h2 id="rights">Your rights</h2>'],
  ['mail and phone', '<a href="mailto:hr@example.com">a</a><a href="tel:+1555">b</a>'],
])('%s stays as it is', (_, html) => {
  expect(sanitizeHtml(html)).toBe(html);
});

test.each([
  ['scripts', '<img src="x" onerror="alert(1)"><script>alert(1)</script>', '<img src="x">'],
  ['links that run', '<a href="javascript:alert(1)">x</a>', '<a>x</a>'],
  ['links that open other apps', '<a href="tavrin://login">x</a>', '<a>x</a>'],
  ['links hidden behind blanks', '<a href="java\tscript:alert(1)">x</a>', '<a>x</a>'],
  [
    'a new window that reaches back',
    '<a target="_blank" href="https://a.example">x</a>',
    '<a target="_blank" href="https://a.example" rel="noopener">x</a>',
  ],
  [
    'covers over the page',
    '<p style="position: fixed; inset: 0; color: red;">x</p>',
    '<p style="color: red;">x</p>',
  ],
  ['forms', '<form action="https://a.example"><input name="password"></form>', ''],
  ['frames', '<iframe src="https://a.example"></iframe>', ''],
])('%s are taken out', (_, html, safe) => {
  expect(sanitizeHtml(html)).toBe(safe);
});
