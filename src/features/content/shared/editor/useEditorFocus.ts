import type { EditorView } from '@tiptap/pm/view';
import { type RefObject, useCallback, useEffect, useLayoutEffect } from 'react';

/** Any sooner, a button that was tapped, or a dialog that is fading in, would take the focus back. */
const DELAY_MS = 100;

/** Gives the function that focuses the editor soon. */
export function useEditorFocus(
  view: RefObject<EditorView | null>,
  { autofocus, takesFocus }: { autofocus?: boolean; takesFocus?: boolean },
) {
  // At once: a phone puts its keyboard away when no field has the focus.
  useLayoutEffect(() => {
    if (takesFocus) view.current?.focus();
  }, [view, takesFocus]);

  const focusSoon = useCallback(() => {
    const timer = setTimeout(() => view.current?.focus(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [view]);

  useEffect(() => (autofocus ? focusSoon() : undefined), [autofocus, focusSoon]);
  return focusSoon;
}
