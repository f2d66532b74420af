/*
 * Checks that pieces rendered one by one give the same HTML as the whole text, and that the cuts
 * fall where expected.
 */
import { expect, test } from 'vitest';
import { createMarkdownRenderer } from './createMarkdownRenderer';
import { splitMarkdown } from './splitMarkdown';

const renderer = createMarkdownRenderer({ html: true });
const render = (pieces: string[]) => pieces.map((piece) => renderer.render(piece)).join('');

test.each([
  { text: 'One\n\nTwo\n\n\n# Three', pieces: 3 },
  { text: 'In\n2024. A list:\n- a\n\n- b\n\n  more of b\n\nThe end', pieces: 3 },
  { text: '1. a\n\n2. b\n\n| a |\n| - |\n| b |\n\nThe end', pieces: 3 },
  { text: 'Code:\n\n```js\na\n\nb\n\n\n- c\n```\n\nThe end', pieces: 3 },
  { text: '````\n```\n\na\n```\n\nb\n````\n\nThe end', pieces: 2 },
  { text: '<details>\n\nInside\n\n</details>\n\nThe end', pieces: 1 },
  { text: 'See [here]\n\nor there\n\n[here]: https://a.example', pieces: 1 },
])('$text shows the same in pieces', ({ text, pieces }) => {
  const split = splitMarkdown(text);
  expect(render(split)).toBe(renderer.render(text));
  expect(split).toHaveLength(pieces);
});

test('a long list goes on counting in its next piece', () => {
  // With the line break, items 1 to 9 take 24 characters and the others 25. The first piece passes
  // 1000 with item 41 (216 + 32 × 25 = 1016), the second with item 82 (41 × 25 = 1025), so new
  // pieces begin at 42 and 83.
  const list = Array.from({ length: 99 }, (_, index) => `${index + 1}. Twenty letters or so`).join('\n');
  const split = splitMarkdown(list);
  expect(split).toHaveLength(3);
  // Only seams with exactly these start numbers are taken out, so a wrong count would make the
  // comparison fail.
  expect(render(split).replace(/<\/ol>\n<ol start="(42|83)">\n/g, '')).toBe(renderer.render(list));
});
