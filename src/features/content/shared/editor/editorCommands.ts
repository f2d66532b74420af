import { chainCommands, setBlockType, splitBlockAs, toggleMark } from '@tiptap/pm/commands';
import type { Node } from '@tiptap/pm/model';
import type { Command, EditorState } from '@tiptap/pm/state';
import { findMarkType, isListTag, type ListTag, type StyleTag, schema } from './schema';

const { block: blockType, br, mention } = schema.nodes;

/** Switches a style for the selection, or for what is typed next. */
export const toggleStyle = (tag: StyleTag): Command => toggleMark(findMarkType(tag));

export function hasStyle({ selection, storedMarks, doc }: EditorState, tag: StyleTag) {
  const { $from, from, to, empty } = selection;
  return empty
    ? Boolean(findMarkType(tag).isInSet(storedMarks ?? $from.marks()))
    : doc.rangeHasMark(from, to, findMarkType(tag));
}

/** Makes the selected blocks items of a list, or paragraphs again. */
export const toggleList =
  (tag: ListTag): Command =>
  (state, dispatch) =>
    setBlockType(blockType, isInList(state, tag) ? null : { tag })(state, dispatch);

export function isInList({ selection }: EditorState, tag: ListTag) {
  return selection.$from.parent.attrs.tag === tag;
}

/** Puts a mention in the place of a range. At the end of a line a blank follows, so that somebody can go on writing. */
export const insertMention =
  (range: { from: number; to: number }, person: { id: string; text: string; url: string }): Command =>
  ({ tr, doc }, dispatch) => {
    const isAtEnd = doc.resolve(range.to).parentOffset === doc.resolve(range.to).parent.content.size;
    tr.replaceRangeWith(range.from, range.to, mention.create(person));
    dispatch?.((isAtEnd ? tr.insertText(' ') : tr).scrollIntoView());
    return true;
  };

/** An item is followed by another one, until an empty one ends the list. Styles go on in the next line. */
const splitBlock: Command = (state, dispatch) => {
  const { $to } = state.selection;
  const styles = state.storedMarks ?? ($to.parentOffset ? $to.marks() : []);
  const splitInKind = splitBlockAs(({ type, attrs }) => (isListTag(attrs.tag) ? { type, attrs } : null));
  return splitInKind(state, dispatch && ((tr) => dispatch(tr.ensureMarks(styles))));
};

const endList: Command = (state, dispatch) =>
  state.selection.$from.parent.content.size === 0 && becomeParagraph(state, dispatch);

const becomeParagraph: Command = (state, dispatch) => {
  const { $from, empty } = state.selection;
  const isParagraph = $from.parent.attrs.tag === 'p';
  return empty && $from.parentOffset === 0 && !isParagraph && setBlockType(blockType)(state, dispatch);
};

const breakLine: Command = (state, dispatch) => {
  dispatch?.(state.tr.replaceSelectionWith(br.create()).scrollIntoView());
  return true;
};

/** What the keys do before, or in place of, what they usually do. None of them applies a style. */
export const editorKeys: Record<string, Command> = {
  Enter: chainCommands(endList, splitBlock),
  'Shift-Enter': breakLine,
  Backspace: becomeParagraph,
};

export const insertText =
  (text: string): Command =>
  ({ tr }, dispatch) => {
    dispatch?.(tr.insertText(text).scrollIntoView());
    return true;
  };

/** Puts other content in the place of all there is. The old one comes back with an undo. */
export const replaceAll =
  (document: Node): Command =>
  ({ tr, doc }, dispatch) => {
    dispatch?.(tr.replaceWith(0, doc.content.size, document.content));
    return true;
  };
