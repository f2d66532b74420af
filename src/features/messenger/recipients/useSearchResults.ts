import { useEffect, useState } from 'react';
import type { RecipientOption } from './recipientCalls';

const QUIET_MS = 800;
const NONE: RecipientOption[] = [];

/** Searches once the text has stayed the same for a moment. Only the latest search counts. */
export function useSearchResults(text: string, search: (text: string) => Promise<RecipientOption[]>) {
  const [results, setResults] = useState(NONE);
  const [isSearching, setIsSearching] = useState(false);
  useEffect(() => {
    if (!text) {
      setResults(NONE);
      return;
    }
    let isOver = false;
    const timer = setTimeout(async () => {
      setResults(NONE);
      setIsSearching(true);
      // The REST client reports a failure; there is nothing to choose from then.
      const found = await search(text).catch(() => NONE);
      if (!isOver) setResults(found);
      if (!isOver) setIsSearching(false);
    }, QUIET_MS);
    return () => {
      isOver = true;
      clearTimeout(timer);
      setIsSearching(false);
    };
  }, [text, search]);
  return { results, isSearching };
}
