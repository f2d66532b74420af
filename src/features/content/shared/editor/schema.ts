import {
  type DOMOutputSpec,
  DOMParser,
  type MarkSpec,
  type MarkType,
  type NodeSpec,
  Schema,
} from '@tiptap/pm/model';

/** The styles of a text by their tags, from the innermost to the outermost. */
export const STYLE_TAGS = ['ins', 'em', 'strong', 'del', 'code', 'sub', 'sup'] as const;

/** Styles that the editor doesn't offer, but keeps in texts from elsewhere, in the order in which they are written. */
export const FONT_STYLES = ['color', 'background-color', 'font-size', 'font-family'] as const;

export type ListTag = 'ul' | 'ol';
export type StyleTag = (typeof STYLE_TAGS)[number];

const DEEPEST_LIST = 4;

/** Blocks stand one after the other. An item of a list has the list's tag, and says how deep it is. */
const block: NodeSpec = {
  content: 'inline*',
  attrs: { tag: { default: 'p' }, depth: { default: 0 }, style: { default: '' } },
  parseDOM: [
    // The first paragraph in an item or a quote is no block of its own: the item or quote is the block.
    { tag: 'li > p:first-child, blockquote > p:first-child', skip: true },
    { tag: 'li', getAttrs: (item) => ({ ...findListPlace(item), style: readAlignment(item) }) },
    {
      tag: 'p, h1, h2, h3, h4, h5, h6, blockquote, pre',
      getAttrs: (element) => {
        const { list, depth = 0 } = element.dataset;
        return { tag: list ?? element.localName, depth: Number(depth), style: readAlignment(element) };
      },
    },
  ],
  toDOM: ({ attrs: { tag, depth, style } }): DOMOutputSpec => {
    const alignment = style && { style };
    return isListTag(tag)
      ? ['p', { ...alignment, 'data-list': tag, 'data-depth': depth }, 0]
      : [tag, { ...alignment }, 0];
  },
};

const mention: NodeSpec = {
  inline: true,
  group: 'inline',
  atom: true,
  selectable: false,
  attrs: { id: {}, text: {}, url: { default: '' } },
  leafText: ({ attrs }) => attrs.text,
  parseDOM: [
    {
      tag: 'a[data-mention][data-value]',
      getAttrs: (link) => ({
        id: link.dataset.value,
        text: link.textContent,
        url: link.getAttribute('href') ?? '',
      }),
    },
    {
      // Both attributes, as other programs write spans with a `data-id`, too.
      tag: 'span[data-id][data-url]',
      getAttrs: ({ dataset, textContent }) => ({ id: dataset.id, text: textContent, url: dataset.url }),
    },
  ],
  toDOM: ({ attrs: { id, text, url } }) => ['span', { 'data-id': id, 'data-url': url }, text],
};

const STYLES_IN_CSS: Partial<Record<StyleTag, { style: string }>> = {
  ins: { style: 'text-decoration=underline' },
  em: { style: 'font-style=italic' },
  strong: { style: 'font-weight=bold' },
};

function describeStyle(tag: StyleTag): MarkSpec {
  const inCss = STYLES_IN_CSS[tag];
  return { parseDOM: [{ tag }, ...(inCss ? [inCss] : [])], toDOM: () => [tag, 0] };
}

function describeFont(style: (typeof FONT_STYLES)[number]): MarkSpec {
  return {
    attrs: { value: {} },
    parseDOM: [{ style, getAttrs: (value) => ({ value: value.replaceAll('"', '') }) }],
    toDOM: ({ attrs }) => ['span', { style: `${style}: ${attrs.value}` }, 0],
  };
}

/** What a text may hold while somebody writes it. */
export const schema = new Schema({
  nodes: {
    doc: { content: 'block+' },
    block,
    text: { group: 'inline' },
    mention,
    br: {
      inline: true,
      group: 'inline',
      selectable: false,
      leafText: () => '\n',
      parseDOM: [{ tag: 'br' }],
      toDOM: () => ['br'],
    },
  },
  marks: {
    ...Object.fromEntries(STYLE_TAGS.map((tag) => [tag, describeStyle(tag)])),
    ...Object.fromEntries(FONT_STYLES.map((style) => [style, describeFont(style)])),
  },
});

export const findMarkType = (tag: StyleTag) => schema.marks[tag] as MarkType;

export const isListTag = (tag: string): tag is ListTag => tag === 'ul' || tag === 'ol';

function findListPlace(item: HTMLElement) {
  let depth = -1;
  for (let around = item.parentElement; around; around = around.parentElement) {
    if (isListTag(around.localName)) depth += 1;
  }
  return {
    tag: item.parentElement?.localName === 'ol' ? 'ol' : 'ul',
    depth: Math.min(Math.max(depth, 0), DEEPEST_LIST),
  };
}

function readAlignment({ style }: HTMLElement) {
  const property = ['text-align', 'margin-left'].find((name) => style.getPropertyValue(name));
  return property ? `${property}:${style.getPropertyValue(property)};` : '';
}

const schemaParser = DOMParser.fromSchema(schema);

/** Whether each cell of a table's row is a word or a line. Mails have tables around whole texts. */
const isLine = (row: HTMLElement) => !row.querySelector('table, li, br, :is(p, div) ~ :is(p, div)');

/** The cells one after the other: without a blank, "Mon" and "Luis" would be "MonLuis". */
function joinCells(row: Node) {
  const line = document.createElement('p');
  const cells = [...(row as HTMLTableRowElement).cells];
  line.textContent = cells.map(({ textContent }) => textContent.trim()).join(' ');
  return line;
}

/** Reads what was copied elsewhere: other programs have tags of their own for styles, and fonts that don't fit in. */
export const pasteParser = new DOMParser(schema, [
  { tag: 'tr', node: 'block', getAttrs: (row) => isLine(row) && null, contentElement: joinCells },
  { style: 'font-weight', getAttrs: (weight) => Number(weight) > 500 && null, mark: 'strong' },
  { tag: 'b', getAttrs: ({ style }) => style.fontWeight !== 'normal' && null, mark: 'strong' },
  { tag: 'i', mark: 'em' },
  { tag: 'u', mark: 'ins' },
  { tag: 's', mark: 'del' },
  ...schemaParser.rules.filter(({ mark }) => !FONT_STYLES.some((style) => style === mark)),
]);
