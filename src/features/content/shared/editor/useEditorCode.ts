import { type RefObject, useState } from 'react';
import { flushSync } from 'react-dom';
import { useKeepLoading } from '../../../../loading/useKeepLoading';

type EditorCode = typeof import('./MentionEditor');

let loadedCode: EditorCode | undefined;

/** Loads the editor before its field is drawn, on a screen that people open to write. */
export const preloadEditor = () => void loadCode().catch(() => undefined);

async function loadCode() {
  loadedCode ??= await import('./MentionEditor');
  return loadedCode;
}

/**
 * The code of the editor, once it `isNeeded`. While an input method puts a word together in the field, nothing
 * takes its place.
 */
export function useEditorCode(isNeeded: boolean, field: RefObject<HTMLElement | null>) {
  const [code, setCode] = useState(loadedCode);
  const loading = useKeepLoading(async () => {
    const loaded = await loadCode();
    await waitForWord(field.current);
    // React must not put this off: the next word may begin at any moment.
    flushSync(() => setCode(loaded));
  }, isNeeded && !code);
  return { code, ...loading };
}

async function waitForWord(field: HTMLElement | null) {
  while (field?.isConnected && field.matches('[data-composing]')) {
    await new Promise((resolve) => field.addEventListener('compositionend', resolve, { once: true }));
    // The input method may still have to finish the word.
    await new Promise((resolve) => setTimeout(resolve));
  }
}
