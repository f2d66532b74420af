/*
 * Gives components the document's client width, and draws them again when a window resize has
 * changed it.
 */
import { useSyncExternalStore } from 'react';

/** In pixels, without the scroll bar. */
export const usePageWidth = () =>
  useSyncExternalStore(followResizing, () => document.documentElement.clientWidth);

function followResizing(notify: () => void) {
  window.addEventListener('resize', notify);
  return () => window.removeEventListener('resize', notify);
}
