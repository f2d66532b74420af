import type { MarkdownIt, Token } from 'markdown-it';

/**
 * Markdown as HTML, one text for each paragraph, list or table. While an answer grows, only its last block changes, and
 * has to be drawn anew.
 */
export function renderBlocks(markdown: MarkdownIt, text: string) {
  const env = {};
  const blocks: Token[][] = [];
  let isOver = true;
  let isRaw = false;
  for (const token of markdown.parse(text, env)) {
    if (isOver && !isRaw) blocks.push([]);
    blocks.at(-1)?.push(token);
    isOver = token.level === 0 && token.nesting <= 0;
    // A tag that raw HTML opens may be closed anywhere below, so the rest is one block.
    isRaw ||= token.type === 'html_block';
  }
  return blocks.map((tokens) => markdown.renderer.render(tokens, markdown.options, env));
}
