import { expect, test } from 'vitest';
import { createMarkdownRenderer } from './createMarkdownRenderer';
import { splitMarkdown } from './splitMarkdown';

test.each([
  { text: 'One\n\nTwo\n\n\n# Three', pieces: 3 },
  { text: 'A list:\n\n- a\n\n- b\n\n  more of b\n\nThe end', pieces: 2 },
  { text: '1. a\n\n2. b\n\n| a |\n| - |\n| b |\n\nThe end', pieces: 3 },
  { text: 'Code:\n\n```js\na\n\nb\n\n\nc\n```\n\nThe end', pieces: 3 },
  { text: '````\n```\n\na\n```\n\nb\n````\n\nThe end', pieces: 2 },
  { text: '<details>\n\nInside\n\n</details>\n\nThe end', pieces: 1 },
  { text: 'See [here]\n\nor there\n\n[here]: https://a.example', pieces: 1 },
])('$text shows the same in pieces', ({ text, pieces }) => {
  const renderer = createMarkdownRenderer({ html: true });
  const split = splitMarkdown(text);
  expect(split.map((piece) => renderer.render(piece)).join('')).toBe(renderer.render(text));
  expect(split).toHaveLength(pieces);
});
