import type { RendererRule } from 'markdown-it';
import { createMarkdownRenderer } from './createMarkdownRenderer';

/** Holds nothing: the screen puts a button there that copies the code before it. */
export const COPY_SLOT_CLASS = 'copy-btn-container';

/** Markdown as the chat shows it: every line break counts, and headings stay smaller than the page's own. */
export function createReplyRenderer(html: boolean) {
  const markdown = createMarkdownRenderer({
    html,
    breaks: true,
    highlight: (code) =>
      `<pre class="hljs"><code>${markdown.utils.escapeHtml(code)}</code><div class="${COPY_SLOT_CLASS}"></div></pre>`,
  });
  const { rules } = markdown.renderer;
  const capHeading: RendererRule = (tokens, index, options, _env, renderer) => {
    const token = tokens[index];
    if (token && token.tag < 'h3') token.tag = 'h3';
    return renderer.renderToken(tokens, index, options);
  };
  rules.heading_open = capHeading;
  rules.heading_close = capHeading;
  rules.table_open = () => '<div class="table-container"><table>\n';
  rules.table_close = () => '</table></div>\n';
  return markdown;
}
