/*
 * Runs the given search after 800 ms without a change and returns its results. The searched text
 * is kept beside them: as long as it differs from the current text, the answer is still to come.
 */
import { useEffect, useState } from 'react';
import type { RecipientOption } from './recipientCalls';

const QUIET_MS = 800;
const NOTHING = { text: '', results: [] as RecipientOption[], hasFailed: false };

/** Searches once the text has stayed the same for a moment. Only the latest search counts. */
export function useSearchResults(text: string, search: (text: string) => Promise<RecipientOption[]>) {
  const [found, setFound] = useState(NOTHING);
  useEffect(() => {
    if (!text) {
      setFound(NOTHING);
      return;
    }
    let isOver = false;
    const timer = setTimeout(async () => {
      // Typing "Luis", "Lui" and "Luis" again within the wait leaves the old answer matching the
      // text. Clearing it makes isSearching true while the new request runs.
      setFound(NOTHING);
      const results = await search(text).catch(() => undefined);
      if (!isOver) setFound({ text, results: results ?? [], hasFailed: !results });
    }, QUIET_MS);
    return () => {
      // Clearing the timer stops a search that hasn't begun; the flag discards the answer of one
      // that has.
      isOver = true;
      clearTimeout(timer);
    };
  }, [text, search]);
  return { ...found, isSearching: text !== '' && text !== found.text };
}
