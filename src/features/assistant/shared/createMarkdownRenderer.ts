import MarkdownIt, { type MarkdownItOptions } from 'markdown-it';

/** `render(text)` gives HTML, which `SafeHtml` can show. Raw HTML in the text shows as text, unless `html` is on. */
export function createMarkdownRenderer(options: MarkdownItOptions = {}) {
  return new MarkdownIt(options);
}
