/*
 * Writes an editor document as HTML, one block after another. A stack of open lists lasts through
 * the whole walk and decides which list tags come before each block. The content of a block is cut
 * into ever narrower runs: mentions apart from the rest, then neighbours with one font, then
 * neighbours with the same style tags.
 */
import type { Node } from '@tiptap/pm/model';
import { escapeHtml } from '../../../../ui/html/escapeHtml';
import { FONT_STYLES, isListTag, STYLE_TAGS } from './schema';

/**
 * A text as posts, comments and announcements are stored. Other programs read and compare it, so every sign counts:
 * one line a block, and `&nbsp;` only where a block begins or ends with blanks.
 */
export function writePostHtml(document: Node) {
  const openLists: { tag: string; depth: number }[] = [];
  let html = '';
  const closeLists = (isOver: (list: { tag: string; depth: number }) => boolean) => {
    // The innermost list is read again after each removal, so closing stops at the first list that
    // may stay.
    for (let list = openLists.at(-1); list && isOver(list); list = openLists.at(-1)) {
      html += `</${list.tag}>\n`;
      openLists.pop();
    }
  };

  document.forEach((block) => {
    const { tag, depth, style } = block.attrs;
    const isItem = isListTag(tag);
    // A paragraph closes all lists. After items at depths 0 and 1, another at depth 0 closes only
    // the inner list, unless its tag differs: then the outer one closes too.
    closeLists((list) => !isItem || list.depth > depth || (list.depth === depth && list.tag !== tag));
    // With no list open the depth counts as -1, so an item at depth 0 opens one.
    if (isItem && (openLists.at(-1)?.depth ?? -1) < depth) {
      html += `<${tag}>\n`;
      openLists.push({ tag, depth });
    }
    const name = isItem ? 'li' : tag;
    // An empty style writes nothing, but null or undefined would be written out as a word.
    html += `<${name}${style && ` style="${escapeHtml(style)}"`}>${writeContent(block)}</${name}>\n`;
  });
  closeLists(() => true);
  return html;
}

function writeContent(block: Node) {
  // Each mention is its own key, so two in a row stay two links. The blanks are replaced last,
  // because they may stand behind the opening tags or before the closing ones.
  return splitWhere([...block.children], (node) => (isMention(node) ? node : undefined))
    .map((piece) => (piece[0] && isMention(piece[0]) ? writeMention(piece[0]) : writeStyled(piece)))
    .join('')
    .replace(/^((?:<[^>]*>)*)( +)/, (_, tags, blanks) => tags + keepBlanks(blanks))
    .replace(/( +)((?:<[^>]*>)*)$/, (_, blanks, tags) => keepBlanks(blanks) + tags);
}

const isMention = ({ type }: Node) => type.name === 'mention';
const keepBlanks = (blanks: string) => '&nbsp;'.repeat(blanks.length);

function writeMention(mention: Node) {
  const { id, url } = mention.attrs;
  const content = writeStyled([mention]);
  return `<a href="${escapeHtml(url)}" class="wysiwyg-mention" data-mention data-value="${escapeHtml(id)}">${content}</a>`;
}

function writeStyled(nodes: Node[]) {
  return splitWhere(nodes, writeFont)
    .map((run) => {
      const font = run[0] && writeFont(run[0]);
      // Joined to a string, since two arrays with equal tags would still differ under `===`.
      const text = splitWhere(run, (node) => listStyles(node).join())
        .map(writeRun)
        .join('');
      return font ? `<span style="${escapeHtml(font)}">${text}</span>` : text;
    })
    .join('');
}

function writeRun(nodes: Node[]) {
  const text = nodes.map((node) => escapeText(node.isText ? node.text : node.type.spec.leafText?.(node)));
  const [first] = nodes;
  return (first ? listStyles(first) : []).reduce((html, tag) => `<${tag}>${html}</${tag}>`, text.join(''));
}

/**
 * Breaks are put in after the escaping, which would otherwise turn their tags into text.
 */
const escapeText = (text = '') => escapeHtml(text).replaceAll('&quot;', '"').replaceAll('\n', '<br>');

const findMark = ({ marks }: Node, name: string) => marks.find(({ type }) => type.name === name);
const listStyles = (node: Node) => STYLE_TAGS.filter((tag) => findMark(node, tag));

function writeFont(node: Node) {
  return FONT_STYLES.map((style) => {
    const mark = findMark(node, style);
    return mark ? `${style}: ${mark.attrs.value};` : '';
  }).join('');
}

/** Groups of neighbours for which the function gives the same. */
function splitWhere<Item>(items: Item[], keyOf: (item: Item) => unknown) {
  const groups: Item[][] = [];
  for (const item of items) {
    const group = groups.at(-1);
    // Only neighbours are compared: keys a, a, b, a give three groups.
    if (group?.[0] !== undefined && keyOf(group[0]) === keyOf(item)) group.push(item);
    else groups.push([item]);
  }
  return groups;
}
