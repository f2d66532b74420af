import { expect, test } from 'vitest';
import { linkify } from './linkify';

const link = (target: string, text: string) =>
  `<a href="${target}" target="_blank" rel="noopener">${text}</a>`;

test.each([
  ['See www.tavrin.test/a. Thanks', `See ${link('https://www.tavrin.test/a', 'www.tavrin.test/a')}. Thanks`],
  [
    'Https://a.test/x?b=1&amp;section=2',
    link('Https://a.test/x?b=1&amp;section=2', 'a.test/x?b=1&amp;section=2'),
  ],
  ['a.test?b=1&c=2', link('https://a.test?b=1&amp;c=2', 'a.test?b=1&amp;c=2')],
  ['<p>a.test&nbsp;</p>', `<p>${link('https://a.test', 'a.test')}&nbsp;</p>`],
  ['jo@a.test', link('mailto:jo@a.test', 'jo@a.test')],
  ['mailto:jo@a.test', link('mailto:jo@a.test', 'jo@a.test')],
  ['javascript:a.test', link('https://javascript:a.test', 'javascript:a.test')],
  [
    `a.test <a href="b.test">b.test</a> c`,
    `${link('https://a.test', 'a.test')} <a href="b.test">b.test</a> c`,
  ],
])('%s gets its links', (html, linked) => {
  expect(linkify(html)).toBe(linked);
});

test.each([
  'Fish &amp; chips &lt;b&gt; &amp;lt;',
  '<a href="a.test"><b>a.test</b>\nb.test</a>',
  '&lt;a href="a.test"&gt;a.test&lt;/a&gt;',
  '<img src="https://a.test/b.png" alt="> a.test/onerror=alert(1)">',
  '<img alt=a.test/onerror=alert(1)',
  '<i title="a.test > b.test',
  '<i ="> <i title="> a.test">',
  '&lt;a <i title="&lt;/a&gt; a.test">',
])('%s stays as it is', (html) => {
  expect(linkify(html)).toBe(html);
});

test('an address that was a link before its text was edited is one again', () => {
  const stored = `<p>${link('https://pier.restaurant/menu', 'pier.restaurant/menu')}</p>`;
  expect(linkify('<p>New: pier.restaurant/menu. Enjoy.Everybody</p>', stored)).toBe(
    `<p>New: ${link('https://pier.restaurant/menu', 'pier.restaurant/menu')}. Enjoy.Everybody</p>`,
  );
});
