import type { EditorState } from '@tiptap/pm/state';
import type { EditorView } from '@tiptap/pm/view';

/** The part of a text that may become a mention: from its "@" to the caret. */
export interface MentionQuery {
  from: number;
  to: number;
  /** Without the "@", and the blank that phones put behind each completed word. Like names, it may hold blanks. */
  text: string;
}

const LEAF = '\ufffc';

/** "baker@pier.example" is an address. Other letters may stand before an "@": Hebrew joins its "to" to it. */
const IN_ADDRESS = /[a-z\d_]$/i;

/** A "#" before the caret ends all search: what follows it names a thing, not a person. So does "@ noon". */
export function findMentionQuery({ selection }: EditorState): MentionQuery | undefined {
  const { $from, from: caret, empty } = selection;
  const before = $from.parent.textBetween(0, $from.parentOffset, undefined, LEAF).split(LEAF).at(-1) ?? '';
  const start = before.lastIndexOf('@');
  const text = before.slice(start + 1);
  if (!empty || start < 0 || before.includes('#')) return undefined;
  if (/^\s/.test(text) || IN_ADDRESS.test(before.slice(0, start))) return undefined;
  return { from: caret - before.length + start, to: caret, text: text.trimEnd() };
}

/** The place of the query on the screen. */
export function measureQuery(view: EditorView | null, query: MentionQuery | undefined) {
  if (!view || !query) return new DOMRect();
  const { left, right, top } = view.coordsAtPos(query.from);
  const { bottom } = view.coordsAtPos(query.to);
  return new DOMRect(left, top, right - left, bottom - top);
}
