import type { Node } from '@tiptap/pm/model';

/** Whether nothing was written, not even an empty item of a list. */
export function isEmptyText({ childCount, firstChild }: Node) {
  return childCount === 1 && firstChild?.content.size === 0 && firstChild.attrs.tag === 'p';
}

/** The ids of the people in a text, each once, in the order in which they come. */
export function listMentionedIds(document: Node) {
  const ids = new Set<string>();
  document.descendants(({ type, attrs }) => {
    if (type.name === 'mention') ids.add(attrs.id);
  });
  return [...ids];
}
