/*
 * Checks that the blocks, joined again, equal the HTML of the whole text, and that the text falls
 * into the expected number of blocks.
 */
import { expect, test } from 'vitest';
import { createReplyRenderer } from './createReplyRenderer';
import { renderBlocks } from './renderBlocks';

const renderer = createReplyRenderer(true);
/**
 * Numbered from 3 to 32: the list has to keep its start and remain one block, however long it is.
 */
const steps = Array.from({ length: 30 }, (_, index) => `${index + 3}. Forty letters or so about this step.`);

test.each([
  { text: 'One\n\nTwo\n\n\n# Three', blocks: 3 },
  { text: 'In\n2024. A list:\n- a\n\n- b\n\n  more of b\n\nThe end', blocks: 3 },
  { text: `The steps:\n\n${steps.join('\n\n')}\n\nThe end`, blocks: 3 },
  { text: 'Code:\n\n```js\na\n\nb\n\n\n- c\n```\n\n| a |\n| - |\n| b |', blocks: 3 },
  { text: 'See [here]\n\nor there\n\n[here]: https://a.example', blocks: 2 },
  { text: 'Look:\n\n<details>\n\nInside\n\n</details>\n\nThe end', blocks: 2 },
])('$text shows the same in blocks', ({ text, blocks }) => {
  const rendered = renderBlocks(renderer, text);
  expect(rendered.join('')).toBe(renderer.render(text));
  expect(rendered).toHaveLength(blocks);
});
