import { baseKeymap } from '@tiptap/pm/commands';
import { history, redo, undo } from '@tiptap/pm/history';
import { keymap } from '@tiptap/pm/keymap';
import type { Node } from '@tiptap/pm/model';
import { type Command, EditorState, Selection } from '@tiptap/pm/state';
import { EditorView } from '@tiptap/pm/view';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { editorKeys } from './editorCommands';
import { readPostHtml } from './readPostHtml';
import { pasteParser } from './schema';

interface EditorViewHandlers {
  /** After every change of the content; moving the caret is none. */
  onContent: (document: Node) => void;
  /** Gets each key first. The editor ignores a key for which this returns true. */
  onKey: (event: KeyboardEvent) => boolean;
}

/** Puts an editable element into that of the `area` reference, and tells what it holds at the moment. */
export function useEditorView(startHtml: string | undefined, handlers: EditorViewHandlers) {
  const area = useRef<HTMLDivElement>(null);
  const view = useRef<EditorView>(null);
  const latest = useRef(handlers);
  const [firstState] = useState(() => createState(startHtml));
  const [state, setState] = useState(firstState);

  const update = useCallback((next: EditorState) => {
    const isSame = view.current?.state.doc.eq(next.doc);
    view.current?.updateState(next);
    setState(next);
    if (!isSame) latest.current.onContent(next.doc);
  }, []);

  useLayoutEffect(() => {
    latest.current = handlers;
  });

  useLayoutEffect(() => {
    const created = new EditorView(area.current, {
      state: firstState,
      clipboardParser: pasteParser,
      dispatchTransaction: (transaction) => update(created.state.apply(transaction)),
      handleKeyDown: (_, event) => latest.current.onKey(event),
      handleDOMEvents: { beforeinput: refuseStyles },
    });
    view.current = created;
    return () => created.destroy();
  }, [firstState, update]);

  const run = useCallback((command: Command) => {
    const { current } = view;
    if (current) command(current.state, current.dispatch, current);
  }, []);

  /** Starts anew with this text: there is nothing to undo. */
  const restart = useCallback((html?: string) => update(createState(html)), [update]);

  return { area, view, state, run, restart };
}

const HISTORY_KEYS = { 'Mod-z': undo, 'Mod-y': redo, 'Shift-Mod-z': redo };

function createState(html?: string) {
  const doc = readPostHtml(html);
  return EditorState.create({
    doc,
    selection: Selection.atEnd(doc),
    plugins: [history(), keymap(editorKeys), keymap(HISTORY_KEYS), keymap(baseKeymap)],
  });
}

/** Switches off the browser's own shortcuts and menus for styles. */
function refuseStyles(_: EditorView, event: InputEvent) {
  if (event.inputType.startsWith('format')) event.preventDefault();
}
