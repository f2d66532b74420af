import { DOMParser as ModelParser } from '@tiptap/pm/model';
import { schema } from './schema';

/** A stored text, ready to be edited. Links other than mentions become plain text. */
export function readPostHtml(html = '') {
  // A document of its own: nothing in it runs or loads.
  const { body } = new DOMParser().parseFromString(html.trim().replaceAll('&nbsp;', ' '), 'text/html');
  for (const mention of body.querySelectorAll('a[data-mention]')) turnInsideOut(mention);
  return ModelParser.fromSchema(schema).parse(body, { preserveWhitespace: true });
}

/** The styles of a mention are stored inside its link. Around it, they are read like those of any other text. */
function turnInsideOut(link: Element) {
  const style = link.firstElementChild;
  if (!style) return;
  const text = link.textContent;
  link.replaceWith(style);
  let innermost = style;
  while (innermost.firstElementChild) innermost = innermost.firstElementChild;
  link.textContent = text;
  innermost.replaceChildren(link);
}
